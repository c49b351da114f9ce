// The bear's hump and flank, and a tail that hardly shows.
import type { Layer } from '../../tools/painting.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { BROWN, coat } from './bear_coat.ts';

export const TRUNK_LIE: Lie = [
  [80, -110, 170],
  [70, -70, 130],
  [48, -126, 178],
  [40, -90, 150],
  [20, -112, 180],
  [10, -80, 160],
  [10, -46, 150],
  [-30, -110, 178],
  [-30, -74, 160],
  [-30, -46, 150],
  [-70, -110, 165],
  [-86, -80, 110],
];

export function trunk(layer: Layer) {
  const shape = outline(
    '102,-90 94,-113 64,-130 34,-134 8,-121 -20,-117 -50,-123 -76,-118 -92,-102 -97,-80 -90,-60 -70,-50 -42,-46 -12,-42 18,-41 46,-45 70,-54 86,-70',
  );
  pelt(layer, hairy(shape, TRUNK_LIE, 9, 8, 2), {
    lie: TRUNK_LIE,
    colour_at: coat,
    lock: (_, y) => (y < -96 ? [17, 8] : [20, 9]),
    roundness: 40,
    bulge: 0.8,
    shag: 0.3,
    outline: 1.4,
    form: (pen) => {
      bulge(pen, 42, -112, 34, 18, 0.55, -0.1);
      bulge(pen, -8, -70, 32, 24, 0.45, 0.05);
      bulge(pen, 18, -80, 9, 34, -0.45, 0.2);
      bulge(pen, -38, -86, 10, 30, -0.4, 0.2);
    },
  });
}

export function tail(layer: Layer) {
  const lie: Lie = [[-96, -96, 130]];
  pelt(layer, hairy(tube('-86,-102,14 -97,-94,15 -103,-83,7'), lie, 6, 5, 4), {
    lie,
    colour_at: () => BROWN,
    lock: [10, 5],
    roundness: 7,
  });
}
