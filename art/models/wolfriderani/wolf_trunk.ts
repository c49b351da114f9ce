// A belly that rises to the flank, and a tail that hangs as low as the hocks.

import { mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { coat, DARK, GREY } from './wolf_coat.ts';

const TRUNK_LIE: Lie = [
  [60, -100, 190],
  [60, -60, 130],
  [20, -108, 178],
  [20, -80, 165],
  [20, -52, 160],
  [-20, -102, 178],
  [-20, -80, 170],
  [-20, -60, 165],
  [-55, -100, 170],
  [-70, -80, 110],
];

export function trunk(layer: Layer) {
  const shape = outline(
    '64,-80 60,-102 38,-114 18,-108 -4,-104 -28,-105 -50,-103 -66,-94 -73,-78 -69,-64 -46,-64 -26,-70 -6,-64 16,-54 40,-51 58,-60',
  );
  pelt(layer, hairy(shape, TRUNK_LIE, 7, 6, 2), {
    lie: TRUNK_LIE,
    colour_at: coat(-108, -48),
    lock: (_, y) => (y < -85 ? [15, 7] : [17, 8]),
    roundness: 29,
    bulge: 0.85,
    shag: 0.3,
    form: (pen) => {
      bulge(pen, 0, -76, 26, 20, 0.5, 0.1);
      bulge(pen, -30, -84, 12, 26, -0.35, 0.3);
      bulge(pen, 24, -70, 10, 24, -0.4, 0.2);
    },
  });
}

export function tail(layer: Layer) {
  const lie: Lie = [
    [-62, -95, 160],
    [-80, -84, 120],
    [-92, -60, 100],
    [-94, -30, 84],
  ];
  const shape = tube('-58,-94,13 -75,-89,19 -89,-70,25 -94,-48,23 -91,-27,5');
  pelt(layer, hairy(shape, lie, 9, 6, 4), {
    lie,
    colour_at: (x, y) =>
      mix(mix(DARK, GREY, 0.55 + (x + 90) * 0.012), y > -44 ? '#2a2c40' : GREY, y > -44 ? 0.6 : 0.2),
    lock: [15, 6],
    roundness: 12,
    bulge: 0.8,
  });
}
