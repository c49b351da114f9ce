// A neck as thick as the chest, with great locks that are lit from above.

import { lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { outline } from '../../tools/shapes.ts';
import { clump } from '../shared/clump.ts';
import { hairy, type Lie, pelt } from '../shared/pelt.ts';
import { CREAM, coat, DARK, GREY, PALE } from './wolf_coat.ts';

const NECK_LIE: Lie = [
  [96, -116, 190],
  [70, -124, 184],
  [40, -118, 176],
  [90, -90, 150],
  [80, -66, 125],
  [60, -54, 110],
  [50, -90, 150],
  [34, -74, 140],
  [24, -106, 172],
];

export function neck(layer: Layer) {
  const shape = outline('16,-108 34,-118 58,-122 80,-117 97,-102 95,-82 84,-66 70,-55 54,-52 42,-62 30,-82');
  pelt(layer, hairy(shape, NECK_LIE, 9, 9, 11, [[28, -86, 18]]), {
    lie: NECK_LIE,
    colour_at: coat(-118, -58),
    lock: [17, 7.5],
    roundness: 26,
    bulge: 0.75,
    shag: 0.5,
    relief_height: 9,
  });
  // The ruff: great locks, the lowest first, lit from above.
  const rows: [string, number, number][] = [
    ['62,-64 58,-58 52,-52 44,-48', 11, 0.7],
    ['72,-64 70,-56 64,-48 56,-44', 12, 0.85],
    ['82,-70 82,-60 77,-51 68,-45', 11, 0.95],
    ['46,-78 38,-70 32,-62 22,-58', 11, 0.5],
    ['56,-74 50,-64 42,-57 32,-52', 12, 0.62],
    ['66,-74 62,-64 55,-55 46,-50', 12, 0.72],
    ['78,-76 76,-66 70,-56 60,-50', 13, 0.85],
    ['90,-80 90,-68 85,-58 76,-52', 11, 0.95],
    ['44,-94 34,-88 25,-82 14,-80', 12, 0.25],
    ['52,-88 44,-80 36,-74 25,-71', 12, 0.4],
    ['64,-86 57,-77 49,-70 38,-66', 13, 0.55],
    ['76,-88 72,-77 64,-69 54,-64', 13, 0.7],
    ['88,-90 86,-80 80,-71 70,-65', 12, 0.85],
    ['46,-108 34,-104 22,-100 9,-99', 12, 0.02],
    ['54,-101 43,-96 33,-91 20,-89', 13, 0.15],
    ['68,-100 57,-93 47,-87 34,-84', 13, 0.3],
    ['78,-100 69,-91 60,-84 48,-80', 13, 0.5],
    ['60,-116 46,-114 32,-110 17,-109', 12, 0],
    ['74,-113 60,-108 47,-103 33,-101', 13, 0.08],
    ['86,-108 75,-101 65,-95 52,-91', 12, 0.3],
    ['82,-121 68,-121 54,-119 40,-119', 11, 0.05],
  ];
  for (const [points, width, t] of rows) {
    const colour = t < 0.45 ? mix(DARK, GREY, t / 0.45) : mix(GREY, PALE, (t - 0.45) / 0.55);
    clump(layer, points, width, colour, { tip: mix(lighter(colour, 0.22), CREAM, t * 0.35) });
  }
}
