// The dancer's two crescent blades.

import { css } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, type Pen, SUNK, stroke, trace } from '../../tools/strokes.ts';
import { GOLD } from './colours.ts';

// Where each hand holds its blade, and how far the blade leans, in radians.
export const NEAR_GRIP: Point = [-23, -190];

export const FAR_GRIP: Point = [70, -137];
export const NEAR_LEAN = 1.28;
export const FAR_LEAN = 1.16;

export type Level = 0 | 1 | 2;
/** Levels 0 to 2: steel, steel with a golden back, moon silver that shines green. */
const METALS = [
  { steel: '#cfd9e4', hollow: '#8296a8', line: GOLD, gleam: '#ffffff' },
  { steel: '#e0e8f0', hollow: '#d8a040', line: '#ffd060', gleam: '#ffffff' },
  { steel: '#c8f4dc', hollow: '#3f9a78', line: '#f4ffd0', gleam: '#f0ffe0' },
] as const;

/** A crescent with the grip at the origin. Its point is up and bends to the right. */
function blade(layer: Layer, level: Level) {
  const { steel, hollow, line, gleam } = METALS[level];
  paint_piece(layer, outline('-4.4,-8,1 -10.4,-32 -11,-54 -4,-76 15,-96,1 5,-74 1,-54 1.6,-32 4.6,-8,1'), {
    material: 'metal',
    colour: steel,
    roundness: 6,
    edge_softness: 0.14,
    outline: 1.15,
    relief_height: 1.6,
    relief: (pen) => stroke(pen, '-2,-12 -6,-34 -6,-54 2,-76', 2.2, SUNK, 0.9, [1, 0.2]),
    paint: (pen) => {
      fill(pen, outline('1,-8,1 -2.6,-32 -2.6,-54 3,-76 15,-96,1 5,-74 1,-54 1.6,-32 4.6,-8,1'), hollow, 0.7);
      stroke(pen, '-4,-12 -7.4,-22 -6,-30 -9,-38', level ? 1.8 : 1.1, line, 0.95, [1, 0.2]);
    },
    glaze: (pen) => stroke(pen, '-8.6,-24 -10,-46 -7,-66 2,-82', 1.5, gleam, 0.9),
  });
  // A guard like two leaves.
  for (const side of [-1, 1]) {
    const leaf: Point[] = [
      [0, -5],
      [5 * side, -9],
      [11 * side, -9.4],
      [14 * side, -14],
      [12 * side, -5],
      [6 * side, -2.4],
    ];
    paint_piece(layer, outline(leaf), { material: 'metal', colour: GOLD, roundness: 2.4, outline: 0.9 });
  }
  paint_piece(layer, tube('0,10,4 0,-6,4.4'), {
    material: 'leather',
    colour: '#4a2420',
    roundness: 2.2,
    outline: 0.8,
  });
  paint_piece(layer, ellipse(0, 12, 3.2, 3.8), {
    material: 'metal',
    colour: GOLD,
    roundness: 3,
    outline: 0.9,
  });
}

const on_near_grip = (layer: Layer, draw: () => void) =>
  draw_within(layer, place(...NEAR_GRIP, NEAR_LEAN), draw);
/** The far blade is the near one mirrored. */
const on_far_grip = (layer: Layer, draw: () => void) =>
  draw_within(layer, place(...FAR_GRIP, FAR_LEAN), () => draw_within(layer, [-1, 0, 0, 1, 0, 0], draw));

export const near_blade = (layer: Layer, level: Level) => on_near_grip(layer, () => blade(layer, level));
export const far_blade = (layer: Layer, level: Level) => on_far_grip(layer, () => blade(layer, level));

/** A golden flower on the guard. */
function rosette(layer: Layer) {
  paint_piece(layer, ellipse(0, -5.4, 5.4, 5), {
    material: 'metal',
    colour: GOLD,
    roundness: 4,
    outline: 0.8,
    relief_height: 2,
    relief: (pen) => {
      for (let petal = 0; petal < 5; petal++) {
        const angle = (petal / 5) * Math.PI * 2;
        stroke(pen, `0,-5.4 ${Math.cos(angle) * 6},${-5.4 + Math.sin(angle) * 6}`, 1.4, SUNK, 0.9, [1, 1]);
      }
    },
  });
  rivet(layer, 0, -5.4, 1.7, '#3fe084');
}
export const near_rosette = (layer: Layer) => on_near_grip(layer, () => rosette(layer));
export const far_rosette = (layer: Layer) => on_far_grip(layer, () => rosette(layer));

/** A streak of light around the origin. It is brightest along its outer edge and fades to nothing at both ends. */
function streak(pen: Pen, radius: number, from: number, reach: number) {
  const light = (colour: string, opacity: number) => {
    const gradient = pen.createConicGradient(from, 0, 0);
    const length = reach / (2 * Math.PI);
    for (const share of [0, 0.25, 0.5, 0.75, 1])
      gradient.addColorStop(share * length, css(colour, opacity * Math.sin(Math.PI * share) ** 1.4));
    return gradient;
  };
  for (const [width, colour, opacity] of [
    [12, '#7f95ac', 0.55],
    [7, '#b4c4d4', 0.85],
    [2.6, '#ffffff', 0.95],
  ] as const) {
    const arc = Array.from({ length: 33 }, (_, step) => step / 32);
    const at = (share: number, inward: number): Point => {
      const angle = from + share * reach;
      return [Math.cos(angle) * (radius - inward), Math.sin(angle) * (radius - inward)];
    };
    const inner = arc.map((share) => at(share, width * Math.sin(Math.PI * share))).reverse();
    trace(pen, [...arc.map((share) => at(share, 0)), ...inner]);
    pen.fillStyle = light(colour, opacity);
    pen.fill();
  }
}

/** The blade itself, blurred. It points away from the hand and bends back against its motion. */
function blurred_blade(pen: Pen, angle: number, opacity: number) {
  pen.save();
  pen.rotate(angle);
  for (const [width, colour] of [
    [7, '#7f95ac'],
    [4, '#e6eef6'],
  ] as const) {
    trace(pen, tube(`3,0,${width * 0.7} 16,1,${width} 28,-1,${width * 0.8} 38,-6,0.6`));
    pen.fillStyle = css(colour, opacity);
    pen.fill();
  }
  pen.restore();
}

/** A whirling blade and the streaks of steel that it leaves. Two such pictures alternate. */
export const whirl = (layer: Layer, [x, y]: Point, turn: number) =>
  draw_on(layer, (pen) => {
    pen.translate(x, y);
    for (const start of [0, Math.PI]) streak(pen, 39, turn + start, 2.5);
    for (const [behind, opacity] of [
      [0.7, 0.16],
      [0.35, 0.3],
      [0, 0.85],
    ] as const)
      blurred_blade(pen, turn + 2 - behind, opacity);
  });
