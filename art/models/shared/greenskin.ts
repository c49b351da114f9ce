// Muscles, hands and bare feet of orcs and goblins. Heads are never shared: each figure has its own.

import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type Matrix, outline, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

/** The three colours of skin: its own, a warm light one where the sun falls, and a flush at joints and knuckles. */
export interface Hide {
  colour: Colour;
  light: Colour;
  flush: Colour;
}

/** Reads the numbers of a short list, row by row: `'1,2,3 4,5,6'`. */
export const rows = (list: string) => list.split(' ').map((row) => row.split(',').map(Number));

/** Paints a piece; its outline may be given as text. */
export const piece = (layer: Layer, shape: string | Polygon, style: PieceStyle) =>
  paint_piece(layer, typeof shape === 'string' ? outline(shape) : shape, style);

export const skin = (hide: Hide, wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'skin',
  colour: hide.colour,
  gloss: 0.26,
  exposure: 0.06,
  relief_blur: 1,
  ...wishes,
});

/** Draws age spots and pores, so that the skin doesn't look as clean as plastic. */
export function weather(
  pen: Pen,
  [left, top, right, bottom]: readonly [number, number, number, number],
  hide: Hide,
  count: number,
  seed: number,
) {
  const random = seeded_random(seed * 71 + 3);
  for (let each = 0; each < count; each++) {
    const x = left + random() * (right - left);
    const y = top + random() * (bottom - top);
    const size = 0.6 + random() * 1.5;
    spot(pen, x, y, size * 1.4, size, each % 3 ? darker(hide.colour, 0.5) : hide.light, 0.5, random() * 3);
  }
}

/** Returns the space of a limb: its upper joint at (0, 0), the lower one at (0, 40), the front of the body at x > 0. */
function limb_space([ax, ay]: Point, [bx, by]: Point, girth = 1, flipped = false): Matrix {
  const length = Math.hypot(bx - ax, by - ay);
  const x = (bx - ax) / length;
  const y = (by - ay) / length;
  const across = flipped ? -girth : girth;
  return [y * across, -x * across, (x * length) / 40, (y * length) / 40, ax, ay];
}

/** Draws one muscle in the relief: a raised spindle with soft edges. */
export function muscle(pen: Pen, points: string, width: number, strength = 0.7) {
  stroke(pen, points, width * 1.25, RAISED, strength * 0.45, [0.1, 0.1]);
  stroke(pen, points, width * 0.7, RAISED, strength * 0.6, [0.1, 0.1]);
}

export const furrow = (pen: Pen, points: string, width = 1.8, strength = 0.75) =>
  stroke(pen, points, width, SUNK, strength, [0.1, 0.1]);

const UPPER_ARM =
  '-13,-4 -10,-13 0,-16 10,-13 14.4,-3 13,7 14.4,17 12.4,29 8.6,41 0,45 -8,42 -10.6,32 -14,20 -12.4,8';

const FOREARM = '-8.6,-3 -1,-8 8,-5 12.6,5 12,15 8.8,27 6.4,38 6,44 -6,44 -6.2,36 -8.6,22 -11,9';

const THIGH = '-13,-6 0,-10 12,-6 16,6 15,20 10.4,33 9.4,43 0,47 -9,43 -10,31 -14,14';

const SHIN = '-8.4,-2 0,-6 8.6,-3 10,7 8,22 6.4,35 6.6,42 -6,42 -6.2,34 -10,21 -12,8';

/** Paints an upper arm with deltoid, biceps and triceps. */
export function upper_arm(layer: Layer, hide: Hide, style: Partial<PieceStyle> = {}) {
  paint_piece(layer, outline(UPPER_ARM), {
    ...skin(hide),
    roundness: 11,
    relief_height: 6,
    relief: (pen) => {
      spot(pen, 1, -5, 12, 12, RAISED, 0.6);
      muscle(pen, '7,11 9,21 6,33', 11);
      muscle(pen, '-7,12 -8.4,22 -5,34', 9, 0.6);
      furrow(pen, '-13,4 -6,9 0,14 6,8 14,2', 2.4);
      furrow(pen, '0,13 0.6,24 1,36', 2.2);
      furrow(pen, '-3,-12 -2,-3 0,8', 1.4, 0.4);
      stroke(pen, '10,12 8,20 10,27 7,34', 0.8, RAISED, 0.7);
    },
    paint: (pen) => {
      spot(pen, -2, -8, 14, 9, hide.light, 0.65);
      spot(pen, 0, 41, 12, 8, hide.flush, 0.5);
      weather(pen, [-12, -12, 12, 36], hide, 12, 4);
    },
    ...style,
  });
}

/** Paints a forearm from elbow to wrist. The fist or a cuff covers its end. */
export function forearm(layer: Layer, hide: Hide, style: Partial<PieceStyle> = {}) {
  paint_piece(layer, outline(FOREARM), {
    ...skin(hide),
    roundness: 9,
    relief_height: 5,
    open_at: [[9, -3, 8]],
    relief: (pen) => {
      muscle(pen, '7,-2 8.4,10 5,25', 8);
      muscle(pen, '-5,0 -6.4,12 -4,28', 7, 0.6);
      furrow(pen, '1,-1 2,13 1,30', 2);
      stroke(pen, '-1,12 -3,22 -1,32', 0.8, RAISED, 0.8);
    },
    paint: (pen) => {
      spot(pen, 0, 14, 10, 16, hide.light, 0.3);
      spot(pen, 0, -4, 9, 6, hide.flush, 0.4);
      weather(pen, [-9, 0, 9, 36], hide, 9, 9);
    },
    ...style,
  });
}

export function thigh(layer: Layer, hide: Hide, style: Partial<PieceStyle> = {}) {
  paint_piece(layer, outline(THIGH), {
    ...skin(hide),
    roundness: 12,
    relief_height: 6,
    relief: (pen) => {
      muscle(pen, '4,-6 6,14 4,32', 12);
      muscle(pen, '12,2 12,16 8,30', 6, 0.6);
      muscle(pen, '-9,2 -9,16 -6,34', 7, 0.6);
      furrow(pen, '-3,-4 -3,14 -2,32', 2.2);
      furrow(pen, '-8,36 0,33 8,36', 2, 0.7);
    },
    paint: (pen) => {
      spot(pen, 0, 2, 14, 16, hide.light, 0.35);
      weather(pen, [-12, 0, 13, 40], hide, 12, 6);
    },
    ...style,
  });
}

/** Paints a lower leg: knee cap, shin bone, and the calf at the back. */
export function shin(layer: Layer, hide: Hide, style: Partial<PieceStyle> = {}) {
  paint_piece(layer, outline(SHIN), {
    ...skin(hide),
    roundness: 9,
    relief_height: 5,
    open_at: [
      [0, -5, 8],
      [0, 42, 8],
    ],
    relief: (pen) => {
      spot(pen, 2.4, -1, 6.4, 6, RAISED, 0.9);
      stroke(pen, '4.6,6 4,20 3,38', 3, RAISED, 0.7, [0.4, 0.6]);
      muscle(pen, '-7,4 -8,14 -4,28', 9);
      furrow(pen, '-1.6,5 -1.6,18 -1,34', 2, 0.7);
      furrow(pen, '-4,5.6 2,7 8,5', 1.6, 0.7);
    },
    paint: (pen) => {
      spot(pen, 3, -1, 7, 6, hide.flush, 0.5);
      weather(pen, [-10, 4, 8, 38], hide, 9, 12);
    },
    ...style,
  });
}

/** Paints a fist around a grip that stands upright at the origin, seen from the back of the hand. */
export function fist(layer: Layer, hide: Hide) {
  for (let finger = 0; finger < 4; finger++) {
    const y = 6.6 - finger * 4.3;
    paint_piece(layer, tube(`1,${y},5 5.6,${y - 0.4},5.8 9,${y + 0.5},5 9.6,${y + 1.6},3.6`, 6), {
      ...skin(hide, { colour: mix(hide.colour, hide.flush, 0.2) }),
      roundness: 2.8,
      outline: 0.8,
      shadow: 0.4,
      shadow_blur: 0.5,
      paint: (pen) => {
        spot(pen, 5, y - 1.4, 3.4, 2, hide.light, 0.9);
        spot(pen, 11, y + 1.4, 4, 4, darker(hide.colour, 0.55), 0.8);
      },
    });
  }
  paint_piece(
    layer,
    outline(
      '-9.4,7 -10.6,-4 -7,-9 0,-9.6 3.6,-8 4.6,-5.6 3.4,-3.8 4.8,-1.4 3.4,0.6 4.8,2.8 3.6,4.8 4,7.4 1,9.4 -5,9.2',
      6,
    ),
    {
      ...skin(hide),
      roundness: 5.4,
      outline: 0.9,
      shadow: 0.4,
      shadow_blur: 0.6,
      relief_height: 3.4,
      relief_blur: 0.5,
      relief: (pen) => {
        for (const y of [-6.2, -2, 2.2, 6.4]) {
          stroke(pen, `-8,${y * 0.6} 2.4,${y}`, 1.6, RAISED, 0.7, [0.2, 0.8]);
          spot(pen, 2.2, y, 2.4, 2, RAISED, 0.9);
        }
      },
      paint: (pen) => {
        for (const y of [-6.2, -2, 2.2, 6.4]) spot(pen, 2.6, y, 2.6, 1.8, hide.flush, 0.5);
        spot(pen, -5, -4, 5, 4, hide.light, 0.5);
      },
    },
  );
  paint_piece(layer, tube('-8.6,-4,6 -4,-9.8,5.8 3.4,-11,4.8 7,-10,3.4', 6), {
    ...skin(hide, { colour: lighter(hide.colour, 0.06) }),
    roundness: 2.8,
    outline: 0.8,
    paint: (pen) => spot(pen, 7, -10.6, 2.6, 1.8, '#e0d2a0', 1),
  });
}

/**
 * Paints a bare foot that points to the right; the origin lies on the ground below the ankle. An `ankle` below 1 is
 * thinner.
 */
export function foot(layer: Layer, hide: Hide, claw: Colour = '#d8c890', ankle = 1) {
  const toe = (points: string, tip: Point, size: number) => {
    paint_piece(layer, tube(points, 6), {
      ...skin(hide, { colour: mix(hide.colour, hide.flush, 0.14) }),
      roundness: 3,
      outline: 0.9,
      shadow: 0.4,
      shadow_blur: 0.7,
      paint: (pen) => spot(pen, tip[0] - 4, tip[1] - 3, 3, 2, hide.light, 0.7),
    });
    const nail: Polygon = outline(
      `${tip[0] - 2.4 * size},${tip[1] - 2 * size} ${tip[0] + 1.4 * size},${tip[1] - 1.4 * size} ${tip[0] + 4 * size},${tip[1] + 1.6},1 ${tip[0]},${tip[1] + 1.4} ${tip[0] - 2 * size},${tip[1] + 0.4}`,
    );
    paint_piece(layer, nail, { material: 'bone', colour: claw, roundness: 1.4, outline: 0.6, shadow: 0.3 });
  };
  toe('17,-8,7 24,-6.4,7.4 30,-4,5.6', [32.4, -4.4], 1);
  piece(
    layer,
    `${-1 - 6.4 * ankle},-21 ${-1 + 6.6 * ankle},-21 ${1 + 7.6 * ankle},-15 14,-11.4 21,-8 25,-4 23,0 11,0.4 3,-1.4 -8,0.4 -11,-4 ${-1 - 8.4 * ankle},-12`,
    {
      ...skin(hide),
      roundness: 7,
      relief_height: 3.4,
      open_at: [[-1, -21, 9]],
      relief: (pen) => {
        spot(pen, -1, -14, 4, 4, RAISED, 0.9);
        for (const y of [0, 3.4, 6.4])
          stroke(pen, `7,${-13 + y} 15,${-8.6 + y} 22,${-5.4 + y * 0.6}`, 1.5, RAISED, 0.7);
        furrow(pen, '5,-17 9,-12 9,-7', 1.6, 0.6);
      },
      paint: (pen) => {
        spot(pen, 2, 0, 16, 4, darker(hide.colour, 0.5), 0.6);
        spot(pen, -9, -4, 5, 5, hide.flush, 0.6);
      },
    },
  );
  toe('15,-5.6,6.6 23,-4,7 28,-2.4,5.4', [30, -2.8], 0.95);
  toe('10,-3.6,5.6 17,-2.6,6 22,-1.6,4.8', [24, -2], 0.85);
}

/** Paints a tusk or a tooth with a pale point and a brown root. */
export function tusk(layer: Layer, points: string, root: Point, line = 1.6, colour: Colour = '#f0e4b8') {
  piece(layer, points, {
    material: 'bone',
    colour,
    roundness: 3.4,
    outline: line,
    shadow: 0.4,
    paint: (pen) => spot(pen, root[0], root[1], 7, 7, '#8a5a34', 0.75),
  });
}

/** Draws a limb between two joints. */
export const on_limb = (
  layer: Layer,
  from: Point,
  to: Point,
  girth: number,
  draw: () => void,
  flipped = false,
) => draw_within(layer, limb_space(from, to, girth, flipped), draw);
