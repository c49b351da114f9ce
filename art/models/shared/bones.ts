// Bare bones: long bones with their knuckles, feet, hands, joints, and the trunk of a skeleton.
import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point, type SpinePoint, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BONE, BONE_HOLLOWS } from './palette.ts';

export interface BoneStyle extends Partial<PieceStyle> {
  /** How thick the ends are, in widths of the shaft. */
  knuckles?: number;
  /** How far the middle of the shaft is bent aside, in pixels. */
  bow?: number;
}

const bony = (wishes: Partial<PieceStyle>): PieceStyle => ({ material: 'bone', colour: BONE, ...wishes });

/** Paints a bone in one outline: a shaft with two knuckles at each end. */
export function bone(layer: Layer, from: Point, to: Point, width: number, style: BoneStyle = {}) {
  const { knuckles = 1.55, bow = 0, ...piece } = style;
  const x = to[0] - from[0];
  const y = to[1] - from[1];
  const length = Math.hypot(x, y);
  const at = (along: number, beside: number): Point => [
    from[0] + x * along - (y / length) * beside,
    from[1] + y * along + (x / length) * beside,
  ];
  const half = width / 2;
  const thick = half * knuckles;
  // A knuckle is as long as it is thick, however long the bone.
  const end = (thick * 0.9) / length;
  const side = (sign: 1 | -1): Point[] => [
    at(-end * 0.35, thick * 0.62 * sign),
    at(end * 0.45, thick * sign),
    at(end * 1.7, half * 0.92 * sign),
    at(0.5, half * 0.8 * sign + bow),
    at(1 - end * 1.7, half * 0.92 * sign),
    at(1 - end * 0.45, thick * sign),
    at(1 + end * 0.35, thick * 0.62 * sign),
  ];
  const shape = outline([at(end * 0.1, 0), ...side(-1), at(1 - end * 0.1, 0), ...side(1).reverse()]);
  paint_piece(layer, shape, {
    ...bony({ roundness: width * 0.7, relief_height: 2 }),
    relief: (pen) => stroke(pen, [at(0.2, 0), at(0.5, bow), at(0.8, 0)], width * 0.2, SUNK, 0.5),
    paint: (pen) => {
      for (const tip of [from, to]) spot(pen, ...tip, width * 1.1, width * 1.1, BONE_HOLLOWS, 0.5);
    },
    ...piece,
  });
}

/** Paints a knee cap, an elbow, or any round end that covers a joint. */
export const bone_knob = (layer: Layer, [x, y]: Point, radius: number, style: Partial<PieceStyle> = {}) =>
  paint_piece(
    layer,
    ellipse(x, y, radius, radius * 0.95),
    bony({
      roundness: radius * 0.85,
      paint: (pen) => spot(pen, x + radius * 0.5, y + radius * 0.6, radius, radius, BONE_HOLLOWS, 0.5),
      ...style,
    }),
  );

const small_bone = (layer: Layer, spine: string, style: Partial<PieceStyle> = {}) =>
  paint_piece(
    layer,
    tube(spine, 7),
    bony({ roundness: 2.6, outline: 0.95, shadow: 0.4, shadow_blur: 0.7, ...style }),
  );

/** Paints a foot that points to the right; the origin lies on the ground below the ankle. */
export function bone_foot(layer: Layer, colour: Colour = BONE) {
  const heel = outline('-9,-10 0,-15 8,-12 12,-7 6,-2 -6,1 -11,-3');
  paint_piece(layer, heel, bony({ roundness: 5, colour }));
  small_bone(layer, '7,-9,5 15,-6.4,4 21,-4.6,4.8 27,-3.4,3', { colour });
  small_bone(layer, '6,-6.4,5 13,-3.6,4 19,-2,4.8 25,-0.6,3', { colour });
  small_bone(layer, '4,-4,5 10,-1,4.2 15,0.6,5 21,1.6,3.2', { colour });
}

/** Paints four fingers around a grip that stands upright at the origin. */
export function bone_fingers(layer: Layer, colour: Colour = BONE) {
  for (let finger = 0; finger < 4; finger++) {
    const y = 5.2 - finger * 3.5;
    small_bone(layer, `-6,${y},3.6 1,${y + 1},4 6.4,${y - 1},3.4`, {
      colour,
      roundness: 2,
      outline: 0.85,
      shadow: 0.3,
      shadow_blur: 0.5,
    });
  }
}

export interface TrunkStyle {
  colour?: Colour;
  /** Number of pairs of ribs, from the neck down. */
  ribs?: number;
  /** Single ribs that are broken off, counted from above. */
  broken?: readonly number[];
  /** Number of vertebrae in the neck. */
  neck?: number;
}

/**
 * Paints pelvis, spine, rib cage and neck, seen from the right in three-quarter view. The origin lies midway between
 * the hips, the neck ends at (21, -64), and the shoulders sit at (-4, -53) and (22, -51).
 */
export function bone_trunk(
  layer: Layer,
  { colour = BONE, ribs = 5, broken = [], neck = 3 }: TrunkStyle = {},
) {
  const piece = (shape: Point[], style: Partial<PieceStyle>) =>
    paint_piece(layer, shape, bony({ colour, ...style }));
  for (let vertebra = 0; vertebra < 4; vertebra++) {
    const x = -3 + vertebra * 0.6;
    const y = -6 - vertebra * 5.6;
    const shape: CurvePoint[] = [
      [x - 6.5, y - 2.4],
      [x + 4, y - 3],
      [x + 6, y],
      [x + 4, y + 2.6],
      [x - 6, y + 2.6],
      [x - 10, y + 1],
    ];
    piece(outline(shape), {
      roundness: 3,
      outline: 1,
      paint: (pen) => spot(pen, x - 6, y + 2, 6, 4, BONE_HOLLOWS, 0.7),
    });
  }
  piece(outline('-17,-10 -8,-7 0,-2 8,-6 16,-8 16,3 9,11 3,7 -3,12 -13,6'), {
    roundness: 7,
    relief_height: 4,
    relief: (pen) => {
      spot(pen, -8, -1, 6, 5, SUNK, 0.8);
      spot(pen, 10, -2, 5, 5, SUNK, 0.8);
    },
  });
  // The dark inside of the chest, then the ribs from the spine to the breastbone, the lowest first.
  paint_piece(layer, outline('-9,-55 8,-61 23,-55 30,-39 25,-27 14,-25 0,-23 -10,-28 -15,-41'), {
    material: 'cloth',
    colour: '#22162b',
    roundness: 8,
    outline: 1,
    rim: 0,
    grain: 0,
  });
  for (let rib = ribs - 1; rib >= 0; rib--) {
    const y = -54 + (rib * 36.5) / ribs;
    const belly = Math.sin(((rib + 0.6) / ribs) * 2.7) * 5;
    const back = -9 - belly;
    const is_broken = broken.includes(rib);
    const front = is_broken ? 8 : 23 + belly * 0.8 - (rib === ribs - 1 ? 7 : 0);
    const spine: SpinePoint[] = [
      [back + 5, y - 3, 3],
      [back, y + 1.5, 4.2],
      [back + 6, y + 7.4, 4.6],
      [(back + front) / 2 + 4, y + 8.2, 4.4],
      [front - 2, y + (is_broken ? 7.6 : 4), is_broken ? 3.6 : 4],
      [front + 1, y + (is_broken ? 7 : -1), is_broken ? 1.4 : 3.4],
    ];
    piece(tube(spine, 9), {
      roundness: 2.6,
      outline: 0.9,
      shadow: 0.5,
      paint: (pen) => {
        spot(pen, back, y + 2, 9, 6, BONE_HOLLOWS, 0.6);
        spot(pen, front, y + 2, 7, 6, BONE_HOLLOWS, 0.5);
      },
    });
  }
  piece(tube('19,-56,6 25.5,-42,6.6 25,-28,4'), { roundness: 3.4, outline: 1 });
  piece(tube('19,-55,4.6 8,-58,4.4 -6,-54,5.4'), { roundness: 2.6, outline: 1 });
  for (let vertebra = 0; vertebra < neck; vertebra++) {
    const shape = ellipse(13 + vertebra * 4, -57.5 - vertebra * 3.3, 4.8, 3.5, -0.5);
    piece(shape, { roundness: 3, outline: 1, colour: darker(colour, 0.12, '#7a5a50') });
  }
}
