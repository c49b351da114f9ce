// The bear's flat paws, with claws that he can't draw in.

import { mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { type Lie, pelt } from '../shared/pelt.ts';
import { HORN, UMBER } from './bear_coat.ts';

/** One claw, from root to tip. */
function claw(layer: Layer, x: number, y: number, size = 1) {
  draw_within(layer, place(x, y, 0, size), () =>
    paint_piece(layer, outline('-3,-4.4 1,-5.4 6,-3.6 10,1.4 10.6,5.4,1 6.4,2.6 1,0.8 -3,0.6'), {
      material: 'bone',
      colour: HORN,
      roundness: 2.4,
      outline: 0.9,
      outline_colour: '#2a1a20',
      shadow: 0.35,
      gloss: 0.5,
      paint: (pen) => spot(pen, -2, -2, 7, 5, '#5c4030', 0.75),
    }),
  );
}

/**
 * A broad paw on the ground: first the heel, then the toes from the far one to the near one. The origin lies below the
 * wrist.
 */
export function paw(layer: Layer, x: number, y: number, heel = 0) {
  draw_within(layer, place(x, y), () => {
    const hide = (points: string, light: number, seed: number) => {
      const colour = mix('#4a2c26', '#8a5836', light);
      const lie: Lie = [
        [0, -20, 50],
        [14, -12, 40],
        [-20, -8, 20],
      ];
      pelt(layer, outline(points), {
        lie,
        colour_at: (_, at) => mix(colour, UMBER, Math.min(0.6, Math.max(0, (at + 8) / 14))),
        lock: [7, 3.4],
        roundness: 6,
        outline: 1.1,
        shadow: 0.4,
        shag: 0.3,
        relief_height: 3,
        seed,
      });
    };
    hide(
      `${-13 - heel},-7 ${-12 - heel * 0.7},-15 -4,-24 8,-24 18,-16 20,-4 10,0.4 ${-10 - heel},0.4`,
      0.25,
      1,
    );
    for (const [tx, ty, light, size] of [
      [20, -5.6, 0, 0.82],
      [17.6, -3.6, 0.25, 0.92],
      [12.4, -1.8, 0.5, 1],
      [5, -0.4, 0.8, 1.02],
    ] as const) {
      claw(layer, tx + 6, ty - 1.4, size * 0.95);
      draw_within(layer, place(tx, ty, 0, size), () =>
        hide('-8,-6 -5,-12.6 1,-13.4 7,-10 8.6,-4 6,0.4 -3,1 -7.6,-1', light, Math.round(tx)),
      );
    }
  });
}
