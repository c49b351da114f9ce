// A beard in two plaits, and a mane that flies behind the helmet.

import { tress } from '../../people/hair/tress.ts';
import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { place } from '../../tools/shapes.ts';
import { dwarf_head } from '../shared/dwarf_head.ts';
import { plait } from '../shared/plait.ts';
import { GOLD } from '../shared/war_gear.ts';
import { HAIR } from './colours.ts';
import { helmet } from './helmet.ts';

/** A mane that flies behind the helmet. */
function mane(layer: Layer) {
  // Painted in the order listed, so the first tresses lie deepest, and light rises from -0.35 to
  // 0.08 to keep the deep ones dark. A negative light goes to darker with its sign turned round,
  // so -0.35 darkens by 0.35; zero takes the lighter branch.
  for (const [points, width, light] of [
    ['-10,-20 -38,0 -54,30 -84,48', 30, -0.35],
    ['-14,0 -34,20 -44,52 -70,78', 30, -0.3],
    ['-14,-30 -46,-16 -66,8 -98,18', 24, -0.12],
    ['-16,-10 -44,8 -62,36 -92,62', 22, 0],
    ['-16,10 -38,28 -46,58 -62,92', 20, 0.08],
  ] as const)
    tress(layer, points, width, {
      colour: light < 0 ? darker(HAIR.middle, -light) : lighter(HAIR.middle, light, '#f6b060'),
      base: HAIR.dark,
    });
}

export function head(layer: Layer) {
  // The head is drawn in its own frame at half size, so 20 units here make 10 in the figure.
  draw_within(layer, place(17, -122, 0.04, 0.5), () => {
    mane(layer);
    dwarf_head(layer, {
      skin: '#e2a074',
      hair: HAIR,
      iris: ['#1c5a5a', '#58c0b8'],
      nose: '17,-6 23,-7 29,3 39,10 46,19 42,27 33,28 24,27 16,23 14,15 17,4',
      beard: '-30,2 -14,14 0,24 14,28 30,28 43,18 52,30 55,50 50,70 38,86 14,90 -10,86 -28,72 -38,48 -38,22',
      lie: [
        [-30, 20, 104],
        [10, 30, 92],
        [46, 34, 78],
        [-28, 66, 96],
        [10, 80, 90],
        [46, 66, 86],
      ],
      locks: [
        ['-26,26 -38,44 -36,64 -24,84', 17, 0.4],
        ['42,36 50,50 49,66 40,84', 15, 0.4],
      ],
      mouth: 'grit',
      moustache: [
        ['28,26 42,28 54,40 66,42', 14, 0.6],
        ['19,26 4,30 -10,46 -26,50', 17, 0.9],
      ],
      brows: [
        ['25,0 33,-10 43,-13 56,-12', 10, 0.6],
        ['17,2 7,-9 -8,-12 -26,-8', 12, 0.9],
      ],
      // Passed as a callback because dwarf_head picks the moment at which the helmet, and the nose
      // that comes with it, is painted.
      helmet: () => helmet(layer),
    });
    // The plait begins at y 62, inside a beard that reaches down to 90, and is painted after it,
    // so it seems to grow out of the beard.
    plait(
      layer,
      HAIR,
      [
        [-8, 62, 19],
        [-9, 80, 20],
        [-6, 98, 18],
        [-8, 114, 15],
      ],
      GOLD,
    );
    // Each row lies 2 lower than in the first plait and 30 to 36 further right, so the pair is not
    // an exact copy.
    plait(
      layer,
      HAIR,
      [
        [26, 64, 18],
        [27, 82, 19],
        [24, 100, 17],
        [27, 116, 14],
      ],
      GOLD,
    );
  });
}
