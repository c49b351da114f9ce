// The spearman's spear, with ribbons below the blade.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';

import { copper, GOLD, TEAL } from './colours.ts';

interface SpearLook {
  blade: string;
  ribbon: string;
  shaft: string;
}
const SPEARS: readonly SpearLook[] = [
  { blade: '#c6d0de', ribbon: TEAL, shaft: '#8a5a32' },
  { blade: '#e6eef6', ribbon: '#c8323a', shaft: '#6a3420' },
  { blade: '#f2c65c', ribbon: '#7a3ac0', shaft: '#3a2c46' },
];

/** Paints a spear along the x axis, its point to the right; the near fist holds it at x -20, the far one at 55. */
function paint_spear(layer: Layer, { blade, ribbon, shaft }: SpearLook) {
  paint_piece(layer, tube('-52,0,4.8 -10,0,5.2 40,0,5 72,0,4.4', 8), {
    material: 'wood',
    colour: shaft,
    roundness: 2.6,
    outline: 1.1,
    relief_height: 1.4,
    relief: (pen) => stroke(pen, '-36,0.6 0,-0.6 60,0.6', 1, SUNK, 0.7),
  });
  paint_piece(layer, outline('-66,0,1 -52,-4.2,1 -48,-4.2,1 -48,4.2,1 -52,4.2,1'), copper);
  // Ribbons below the blade.
  for (const points of ['66,2,4 60,10,6 50,12,5 42,16,2', '67,2,4 64,12,6 56,16,5 52,19,2'])
    paint_piece(layer, tube(points), {
      material: 'cloth',
      colour: ribbon,
      roundness: 2,
      outline: 0.9,
      relief_height: 3,
      relief: (pen) => stroke(pen, '66,2 60,11 52,14 44,19', 1.6, SUNK, 0.8),
    });
  paint_piece(
    layer,
    outline('68,-4,1 74,-8 82,-9.4,1 84,-5,1 98,-5 112,0,1 98,5 84,5,1 82,9.4,1 74,8 68,4,1'),
    {
      material: 'metal',
      colour: blade,
      roundness: 5,
      bulge: 0.8,
      edge_softness: 0.06,
      outline: 1.2,
      lip: { width: 0.8, opacity: 0.7 },
      relief_height: 2.4,
      relief: (pen) => stroke(pen, '70,0 90,0 108,0', 2.4, RAISED, 1),
    },
  );
  for (const x of [61, 66])
    paint_piece(
      layer,
      tube(
        [
          [x, -3.4, 4],
          [x, 3.4, 4],
        ],
        4,
        false,
      ),
      { ...copper, colour: GOLD, roundness: 2 },
    );
}

/** How large the spears are in the battle. */
const SIZE = 0.725;

/** Paints a spear with its origin at a point. It points in the direction `angle`, in radians. */
export const spear =
  (level: 0 | 1 | 2, [x, y]: Point, angle: number) =>
  (layer: Layer) =>
    draw_within(layer, place(x, y, angle, SIZE), () => paint_spear(layer, SPEARS[level]));

/** Returns where to paint a spear so that it fills a picture whose middle is at a point. */
export function centred([x, y]: Point, angle: number): Point {
  const [along, beside] = [23 * SIZE, 4.6 * SIZE];
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [x - along * cos + beside * sin, y - along * sin - beside * cos];
}
