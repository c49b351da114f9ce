// The iron jaw.

import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { rows } from '../shared/greenskin.ts';
import { BRASS, plate, STEEL, wear } from '../shared/ironwork.ts';
import { LINE } from './colours.ts';

/** Paints the iron jaw: a hinge, saw teeth, two steel tusks. */
export function jaw(layer: Layer) {
  for (const [x, y, high] of rows('-1,28,9 9,31,8 27,32,8 35,31,8'))
    plate(layer, `${x - 4.4},${y + 4},1 ${x + 0.6},${y - high},1 ${x + 4.4},${y + 4},1`, {
      colour: STEEL,
      roundness: 3,
      outline: LINE * 0.6,
    });
  plate(
    layer,
    '-34,10,1 -22,4 -14,10 -10,22 2,29 20,32 38,30 54,23,1 59,34 57,50 45,62,1 20,66 -4,61,1 -24,48 -35,30',
    {
      colour: '#69728a',
      roundness: 11,
      outline: LINE,
      relief_height: 6,
      relief_blur: 0.5,
      lip: { width: 2, opacity: 0.6 },
      relief: (pen) => {
        stroke(pen, '-16,32 4,43 24,46 56,38', 4, RAISED, 0.9, [0.6, 0.8]);
        stroke(pen, '26,48 28,62', 4, RAISED, 0.8, [1, 1]);
        for (const x of [0, 10, 39, 47]) stroke(pen, `${x},50 ${x + 1},58`, 2.6, SUNK, 1, [0.8, 0.8]);
      },
      paint: (pen) => {
        wear(pen, [-26, 20, 54, 58], 16, 7);
        for (const x of [0, 10, 39, 47]) stroke(pen, `${x},49 ${x + 1},59`, 2.4, '#12131f', 0.95, [0.8, 0.8]);
        spot(pen, 46, 54, 14, 10, '#8a4e2c', 0.5);
      },
    },
  );
  for (const [x, y] of rows('-8,30 4,36.5 22,39 38,37')) rivet(layer, x, y, 2.3, STEEL);
  for (const [points, x] of [
    ['6,38,1 3,26 3,14 8,-1,1 15,13 18,26 18,39,1', 12],
    ['42,35,1 42,25 47,12 55,2,1 56,14 54,25 52,33,1', 47],
  ] as const) {
    plate(layer, outline(points), {
      colour: '#c6d0de',
      roundness: 5,
      outline: LINE * 0.8,
      edge_softness: 0.06,
    });
    plate(layer, tube(`${x - 7},34,5 ${x},37,5.4 ${x + 6},34,5`, 6), {
      colour: BRASS,
      roundness: 2.4,
      outline: LINE * 0.6,
    });
  }
  plate(layer, ellipse(-24, 15, 8.4), { colour: BRASS, roundness: 5, outline: LINE * 0.8 });
  rivet(layer, -24, 15, 3.4, STEEL);
}
