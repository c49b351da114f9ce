// The trapper's legs. He squats, with his knees higher than his hips and shins like stilts.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube } from '../../tools/shapes.ts';
import { fill, fold, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { foot, on_limb, piece, rows } from '../shared/greenskin.ts';
import { J } from './arms.ts';
import { HIDE, thin } from './poacher.ts';

interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}
export const NEAR_LEG: Leg = { hip: J.near_hip, knee: J.near_knee, ankle: J.near_ankle, size: 1 };

export const FAR_LEG: Leg = { hip: J.far_hip, knee: J.far_knee, ankle: J.far_ankle, size: 0.9 };

export const bare_foot =
  ({ ankle: [x, y], size }: Leg) =>
  (layer: Layer) =>
    draw_within(layer, place(x, y + 17 * size, 0.02, size * 0.86), () => foot(layer, HIDE, '#3c3440', 0.8));

export const shin =
  ({ knee, ankle, size }: Leg) =>
  (layer: Layer) => {
    thin(layer, knee, ankle, size * 0.98, { open_at: [[0, 45, 8]] });
    for (const t of [0.66, 0.78]) {
      const x = knee[0] + (ankle[0] - knee[0]) * t;
      const y = knee[1] + (ankle[1] - knee[1]) * t;
      paint_piece(layer, tube(`${x - 5.6},${y - 1},4 ${x},${y + 1},4.4 ${x + 5.6},${y - 1},4`, 6, false), {
        material: 'cloth',
        colour: '#c9ae84',
        roundness: 2,
        outline: 0.8,
      });
    }
  };

/** Paints a thigh in torn breeches. It comes towards the viewer, so it looks short. */
export const thigh =
  ({ hip, knee, size }: Leg) =>
  (layer: Layer) =>
    on_limb(layer, hip, knee, size * 0.9, () =>
      piece(layer, '-11,-10 0,-14 11,-9 13,6 11,28 10,42,1 5,37 1,46,1 -3,38 -8,44,1 -10,26 -13,6', {
        material: 'cloth',
        colour: '#8a4a30',
        roundness: 9,
        relief_height: 5,
        relief_blur: 0.7,
        outline: 1.1,
        lip: WORN_LEATHER,
        shadow: 0.5,
        relief: (pen) => {
          fold(pen, '-8,-10 -5,10 -7,34', 3);
          fold(pen, '4,-12 6,8 4,34', 3.4);
        },
        paint: (pen) => {
          fill(
            pen,
            [
              [-2, 8],
              [8, 6],
              [8, 20],
              [-1, 22],
            ],
            '#b8863c',
          );
          for (const [x, y] of rows('-2,10 3,8 8,12 8,18 2,21 -2,17'))
            stroke(pen, `${x - 1.4},${y - 1.6} ${x + 1.4},${y + 1.6}`, 0.9, '#f0dca0', 1, [1, 1]);
        },
      }),
    );
