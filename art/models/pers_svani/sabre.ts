// A sabre with red horsehair at its pommel.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { tress } from '../shared/hair.ts';
import { SABRE } from './rig.ts';
import { bronze, DARK, hide, RED } from './stuff.ts';

export function weapon(layer: Layer) {
  draw_within(layer, SABRE, () => {
    // Red horsehair flies from the pommel.
    for (const [points, width] of [
      ['0,14 -10,22 -22,20 -34,30', 9],
      ['0,14 -7,26 -18,30 -24,42', 9],
    ] as const)
      tress(layer, points, width, RED, { light: '#f08048', dark: '#5c1418', outline: 1 });
    paint_piece(layer, outline('4.2,-9,1 7,-32 8.2,-56 6,-78 -4,-101,1 -3.4,-80 -1,-56 -1.6,-32 -4,-9,1'), {
      material: 'metal',
      colour: '#c6d2e2',
      roundness: 5,
      edge_softness: 0.06,
      outline: 1.2,
      lip: { width: 0.9, opacity: 0.6 },
      relief_height: 2,
      relief_blur: 0.2,
      relief: (pen) => stroke(pen, '-0.6,-12 1.4,-34 2,-56 0.4,-78', 2.2, SUNK, 0.9, [1, 0.2]),
    });
    paint_piece(layer, tube('0,-8,5 0,12,5', 6), { ...hide, colour: DARK, roundness: 2.4 });
    paint_piece(layer, outline('-13,-7 -6,-10.4 0,-9 7,-11 14,-15,1 13,-8 6,-5.6 -6,-5 -12,-2'), {
      ...bronze,
      colour: '#e0aa44',
    });
    paint_piece(layer, ellipse(0, 13, 4), { ...bronze, colour: '#e0aa44' });
  });
}
