// Legs wound in rags, and bare feet.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { thorn } from '../shared/details.ts';
import { foot, on_limb, piece, shin, thigh } from '../shared/greenskin.ts';
import { J } from './body.ts';
import { HIDE, LEATHER } from './colours.ts';

/**
 * Turns the three joints of a leg into functions that paint thigh, shin, foot and the armour that
 * goes over them. Thigh, shin and greave are drawn along the line between two joints, foot and
 * anklet at a point below the ankle. As in the arms, each function is given a leg first and a
 * layer later, and the near and the far leg differ only in joints and size.
 */
export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}

/**
 * The strip sags in the middle: with y 20 and half 11 it runs from -11,19 through 0,21.6 to 11,19.
 */
export const band = (layer: Layer, y: number, half: number, colour = LEATHER) =>
  paint_piece(layer, tube(`${-half},${y - 1},5 0,${y + 1.6},5.6 ${half},${y - 1},5`, 8, false), {
    material: 'leather',
    colour,
    roundness: 2.6,
    outline: 0.9,
    lip: WORN_LEATHER,
    shadow: 0.5,
  });

export const NEAR_LEG: Leg = { hip: J.near_hip, knee: J.near_knee, ankle: J.near_ankle, size: 1 };
export const FAR_LEG: Leg = { hip: J.far_hip, knee: J.far_knee, ankle: J.far_ankle, size: 0.94 };

export const thigh_of =
  ({ hip, knee, size }: Leg) =>
  (layer: Layer) =>
    on_limb(layer, hip, knee, size * 0.98, () => thigh(layer, HIDE));

export const shin_of =
  ({ knee, ankle, size }: Leg) =>
  (layer: Layer) =>
    on_limb(layer, knee, ankle, size, () => {
      shin(layer, HIDE);
      // Rags go over the bare shin and the two leather bands over the rags, the lower band
      // narrower because the leg tapers.
      piece(layer, '-12,14 0,16 10,13 8,40 0,42 -7.6,40', {
        material: 'cloth',
        colour: '#b89a70',
        roundness: 7,
        relief_height: 3,
        relief: (pen) => {
          for (const y of [18, 25, 32, 39]) fold(pen, `-11,${y - 2} 0,${y + 1} 10,${y - 3}`, 2.2);
        },
      });
      band(layer, 20, 11);
      band(layer, 33, 8.4);
    });

export const foot_of =
  ({ ankle: [x, y], size }: Leg) =>
  (layer: Layer) =>
    draw_within(layer, place(x, y + 18 * size, 0.04, size * 0.82), () => foot(layer, HIDE));

/** Armour over the rags: plates of bone at level 1, iron with thorns at level 2. */
export const greave =
  ({ knee, ankle, size }: Leg, level: 1 | 2) =>
  (layer: Layer) =>
    on_limb(layer, knee, ankle, size, () => {
      const metal = level === 2;
      // Comes before the plates, which then cover the roots of the thorns.
      if (metal) for (const y of [8, 22]) thorn(layer, `9,${y} 16,${y - 5} 21,${y - 13}`, 7, '#d8dce8');
      // The plates run from the ankle up to the knee, so each overlaps the one below: the plate at
      // 17 reaches down to 26, while the plate at 27 begins at 18.
      for (const [y, half] of [
        [27, 8],
        [17, 9.6],
        [7, 10.6],
      ])
        piece(
          layer,
          `${-half},${y - 6},1 0,${y - 9} ${half},${y - 6},1 ${half - 1},${y + 5},1 0,${y + 9},1 ${1 - half},${y + 5},1`,
          {
            material: metal ? 'metal' : 'bone',
            colour: metal ? '#6b7487' : '#e0d2a8',
            roundness: 5,
            lip: WORN_LEATHER,
            relief_height: 2.4,
            relief: (pen) => stroke(pen, `0,${y - 8} 1,${y} 0,${y + 8}`, 2.4, RAISED, 1, [1, 1]),
          },
        );
    });

/** A ring with a barb over the instep, which only the fastest orcs wear (level 2). */
export const anklet =
  ({ ankle: [x, y], size }: Leg) =>
  (layer: Layer) =>
    draw_within(layer, place(x, y + 4 * size, 0.04, size), () => {
      // The thorn goes first, so that the ring hides its root.
      thorn(layer, '5,-1 12,-4 19,-12', 7, '#d8dce8');
      piece(layer, '-8,-4,1 0,-2 8,-5,1 12,3 4,7 -9,4,1', {
        material: 'metal',
        colour: '#c89a50',
        roundness: 4,
        lip: WORN_LEATHER,
      });
    });
