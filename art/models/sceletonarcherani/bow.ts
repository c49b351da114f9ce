// Bow, strings and arrow of the skeleton bowman. His far forearm is one piece with the bow.
import { FACTIONS } from '../../tools/factions.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { bone, bone_fingers, bone_knob } from '../shared/bones.ts';
import { BRASS } from '../shared/palette.ts';
import { OLD_BONE, SIGN } from './body.ts';

const BONES = { colour: OLD_BONE };
const GLOW = FACTIONS.necromancer.glow;

/** Degrees by which the bow leans forward; in its own space it stands upright and is held at the origin. */
export const BOW_LEAN = 17;
export const GRIP: Point = [49, -104];
const BOW = place(...GRIP, (BOW_LEAN * Math.PI) / 180);
const in_bow = (x: number, y: number) => move_point(BOW, [x, y]);
/** From the grip to the string, and half the length of the string. */
const BRACE = 20;
const HALF = 73;
export const NOCK = in_bow(-BRACE, 0);
export const UPPER_TIP = in_bow(-BRACE, -HALF);
export const LOWER_TIP = in_bow(-BRACE, HALF);
export const FAR_ELBOW = in_bow(-25, 2);

interface BowStyle {
  stave: Partial<PieceStyle> & Pick<PieceStyle, 'material' | 'colour'>;
  grip: string;
  /** Paints the ornaments on the upper (-1) or the lower (1) half. */
  half?: (layer: Layer, side: -1 | 1) => void;
}

function bow(layer: Layer, { stave, grip, half }: BowStyle) {
  draw_within(layer, BOW, () => {
    bone(layer, [-24, 1.8], [-5, 0], 6, BONES);
    bone_knob(layer, [-25, 2], 4.4, BONES);
    for (const side of [1, -1] as const) {
      const spine = [
        [-19, 75, 2.2],
        [-21.6, 70, 3.6],
        [-17, 56, 5],
        [-9, 35, 6],
        [-2.4, 12, 6.8],
        [0, 0, 7],
      ].map(([x, y, width]) => [x, y * side, width] as const);
      paint_piece(layer, tube(spine, 8), { roundness: 3, outline: 1.15, ...stave });
      half?.(layer, side);
    }
    paint_piece(layer, tube('-0.6,-11,7.6 0,0,8 -0.6,11,7.6', 8, false), {
      material: 'leather',
      colour: grip,
      roundness: 3.6,
      outline: 1,
      relief_height: 2,
      relief_blur: 0.1,
      relief: (pen) => {
        for (let y = -11; y < 11; y += 3.2) stroke(pen, `-5,${y} 6,${y + 1}`, 0.7, SUNK, 0.9, [1, 1]);
      },
    });
    draw_within(layer, place(0, 0, 0, 0.86), () => bone_fingers(layer, OLD_BONE));
  });
}

/** Paints a bow of weathered wood, mended with string. */
export const old_bow = (layer: Layer) =>
  bow(layer, {
    grip: '#4c3326',
    stave: {
      material: 'wood',
      colour: '#7d5c3c',
      lip: { width: 0.9, opacity: 0.4, colour: '#ffd8a0' },
      relief_height: 2,
      relief: (pen) => stroke(pen, '-19,60 -8,30 -1,10 -8,-30 -19,-60', 1, SUNK, 0.9),
    },
    half: (target, side) => {
      for (const [x, y] of [
        [-13.6, 47],
        [-12.2, 43.4],
        [-10.8, 39.8],
      ]) {
        paint_piece(target, tube(`${x - 4},${(y - 1.6) * side},2.6 ${x + 4},${(y + 1.6) * side},2.6`, 4), {
          material: 'cloth',
          colour: '#b59a68',
          roundness: 1.2,
          outline: 0.7,
        });
      }
    },
  });

/** Paints a bow with tips of horn and brass rings. */
export const horn_bow = (layer: Layer) =>
  bow(layer, {
    grip: SIGN,
    stave: { material: 'wood', colour: '#5e3524', lip: { width: 0.9, opacity: 0.5, colour: '#ffd8a0' } },
    half: (target, side) => {
      paint_piece(target, tube(`-16,${77 * side},2 -22.4,${71 * side},5 -19,${60 * side},6.4`), {
        material: 'bone',
        colour: '#efe2bd',
        roundness: 3,
        outline: 1,
      });
      for (const [x, y] of [
        [-17.4, 57],
        [-7, 29],
      ]) {
        paint_piece(target, ellipse(x, y * side, 4.6, 2.6, 0.4 * side), {
          material: 'metal',
          colour: BRASS,
          roundness: 2,
          outline: 0.8,
        });
      }
    },
  });

/** Paints a bow made of the ribs of something large, with a fire in the marrow. */
export const bone_bow = (layer: Layer) =>
  bow(layer, {
    grip: '#2c3340',
    stave: {
      material: 'bone',
      colour: '#ece0bf',
      glaze: (pen) => {
        stroke(pen, '-20,64 -16,52 -9,34 -3,14', 2.6, GLOW, 0.95);
        stroke(pen, '-20,-64 -16,-52 -9,-34 -3,-14', 2.6, GLOW, 0.95);
      },
    },
    half: (target, side) => {
      for (const [x, y, out] of [
        [-13, 47, 9],
        [-7, 31, 9],
        [-3, 17, 8],
      ]) {
        paint_piece(
          target,
          tube([
            [x, y * side, 5],
            [x + out * 0.6, (y + 2) * side, 3.4],
            [x + out, (y + 5) * side, 0.6],
          ]),
          {
            material: 'bone',
            colour: '#efe2bd',
            roundness: 2.4,
            outline: 0.9,
          },
        );
      }
      paint_piece(target, ellipse(-14, 50 * side, 4, 2.6, 0.4 * side), {
        material: 'metal',
        colour: BRASS,
        roundness: 2,
        outline: 0.8,
      });
    },
  });

/** Draws a string. It is two pixels wide, so it has a light side and a dark one in place of an outline. */
function string(layer: Layer, tip: Point) {
  const length = Math.hypot(tip[0] - NOCK[0], tip[1] - NOCK[1]);
  const aside: Point = [(tip[1] - NOCK[1]) / length, (NOCK[0] - tip[0]) / length];
  const beside = ([x, y]: Point, away: number): Point => [x + aside[0] * away, y + aside[1] * away];
  draw_on(layer, (pen) => {
    fill(pen, [beside(NOCK, -0.9), beside(tip, -0.9), beside(tip, 0.9), beside(NOCK, 0.9)], '#5d5044');
    fill(pen, [beside(NOCK, -0.3), beside(tip, -0.3), beside(tip, 0.5), beside(NOCK, 0.5)], '#efe4ca');
  });
}
export const upper_string = (layer: Layer) => string(layer, in_bow(-BRACE, 1 - HALF));
export const lower_string = (layer: Layer) => string(layer, in_bow(-BRACE, HALF - 1));
/** Origins of the two strings. Their pictures lie to the right of the origin and begin a pixel behind it. */
export const UPPER_STRING_AT = in_bow(-BRACE + 1, 1);
export const LOWER_STRING_AT = in_bow(-BRACE - 1, -1);

/**
 * Degrees by which the waiting arrow leans from upright. The battle turns it towards its target and moves it by a point
 * behind its tip. For an arrow that is attached to the body the battle aims a little high, by about these degrees
 * at the usual distance.
 */
export const ARROW_LEAN = 7;
export const ARROW_FOOT: Point = [52, -72];
const ARROW = place(...ARROW_FOOT, (ARROW_LEAN * Math.PI) / 180);
export const ARROW_TIP = move_point(ARROW, [0, -64]);
export function arrow(layer: Layer) {
  draw_within(layer, ARROW, () => {
    paint_piece(layer, tube('0,0,2.4 0,-74,2.4'), {
      material: 'wood',
      colour: '#a5845a',
      roundness: 1,
      outline: 0.9,
    });
    paint_piece(layer, outline('-4,-71,1 0,-84,1 4,-71,1 0,-74,1'), {
      material: 'rust',
      colour: '#8d8a92',
      roundness: 2.4,
      outline: 0.9,
    });
    paint_piece(layer, outline('0,-2,1 -4,-5,1 -3.6,-15,1 0,-18,1 3.6,-15,1 4,-5,1'), {
      material: 'cloth',
      colour: SIGN,
      roundness: 2.4,
      outline: 0.9,
    });
  });
}
