// The paws: bundles of toes without a heel.

import { darker, mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

/** Paints toes with claws on the ground. The origin lies below the wrist or the heel. */
export function paw(layer: Layer, x: number, y: number) {
  draw_within(layer, place(x, y, 0, 0.94), () => {
    const claw = (cx: number, cy: number) =>
      paint_piece(
        layer,
        outline([
          [cx - 2, cy - 4.6],
          [cx + 2, cy - 4.4],
          [cx + 5, cy + 0.4, 1],
          [cx + 1, cy - 0.6],
          [cx - 2, cy - 1],
        ]),
        {
          material: 'bone',
          colour: '#3c3440',
          roundness: 1.4,
          outline: 0.5,
          gloss: 0.5,
        },
      );
    const toe = (points: string, light: number) => {
      const colour = mix('#9b9497', '#dccbb2', light);
      paint_piece(layer, outline(points), {
        material: 'fur',
        colour,
        roundness: 4,
        outline: 0.8,
        shadow: 0.4,
        relief_height: 2.4,
        relief: (pen) => {
          for (const [x, y] of [
            [1, -10],
            [5, -11],
            [9, -11.5],
            [13, -10],
            [3, -6],
            [8, -7],
            [13, -6],
          ] as const) {
            stroke(
              pen,
              [
                [x, y],
                [x + 2.4, y + 1.6],
                [x + 4, y + 4.4],
              ],
              1.1,
              (x + y) % 2 ? SUNK : RAISED,
              0.6,
            );
          }
        },
        paint: (pen) => spot(pen, 0, -12, 9, 7, darker(colour, 0.3), 0.6),
      });
    };
    toe('-4,-13 4,-13.6 9,-9 8,-2 1,-0.4 -3,-4', 0.2);
    claw(20, -1);
    toe('8,-11 13,-12.4 18.6,-9 20.6,-4 18.6,-1.2 10,-1.6', 0);
    claw(16.6, 0.4);
    toe('4,-11.4 10,-12.8 15.4,-9 17.4,-3.6 14.6,0 6,0.2', 0.4);
    claw(11.4, 1);
    toe('-1.4,-9.4 4,-12 9.8,-8.6 12.4,-3 10,0.9 2,0.9 -1.8,-3.6', 0.8);
  });
}
