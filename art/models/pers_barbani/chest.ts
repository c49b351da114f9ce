// The bare chest between fur and belt.

import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import type { Muscle } from '../shared/hide.ts';
import { FUR } from '../shared/palette.ts';
import { dusk, muscled_skin, WARM_LIP } from '../shared/war_gear.ts';
import { IRON, LEATHER, SKIN } from './colours.ts';
import { hide } from './hide.ts';

/**
 * Each entry is a path, a width and a strength. The wide ones, 5 to 16, are positive and form the
 * muscles; the narrow ones, up to 3.4, are negative and form the grooves between them. The groove
 * near x 20, for example, parts the two columns of the belly at about x 12 and 25.
 */
const CHEST: readonly Muscle[] = [
  ['-8,-134 4,-127 16,-127', 16, 0.9],
  ['26,-127 34,-128 40,-134', 13, 0.9],
  ['-14,-124 0,-116 18,-117', 3.4, -1],
  ['24,-117 34,-117 41,-123', 3.2, -0.9],
  ['21,-142 21,-126 21,-116', 3.2, -0.9],
  ['20,-114 19,-102 17,-90', 2.6, -0.9],
  ['12,-111 12,-108 12,-104', 9, 0.8],
  ['26,-111 26,-108 25,-104', 8, 0.8],
  ['11,-101 11,-98 11,-94', 9, 0.8],
  ['24,-101 24,-98 22,-94', 8, 0.8],
  ['4,-106 14,-104 30,-106', 2, -0.7],
  ['4,-114 1,-102 4,-92', 2.6, -0.8],
  ['-16,-114 -8,-110 -1,-104', 5, 0.7],
  ['-13,-106 -6,-102 0,-97', 5, 0.6],
  ['-14,-111 -7,-106 0,-101', 1.8, -0.7],
];

/**
 * The order is the depth: the hide lies behind the body, strap and claws lie on the skin, and the
 * collar comes last to cover the strap's upper end at the shoulder.
 */
export function tors(layer: Layer) {
  hide(layer);
  muscled_skin(
    layer,
    '-27,-138 -10,-149 20,-151 38,-145 48,-130 43,-112 33,-100 29,-88 -8,-86 -14,-100 -24,-114 -31,-126',
    SKIN,
    CHEST,
    {
      roundness: 15,
      relief_height: 7,
      // Three shadows: under the head, down the near flank and just above the belt.
      paint: (pen) => {
        dusk(pen, 18, -148, 26, 10, 0.6);
        dusk(pen, -22, -104, 14, 24, 0.45);
        dusk(pen, 10, -88, 30, 6, 0.5);
      },
    },
  );
  // A strap over the chest, and the claws of the bear on a cord.
  paint_piece(layer, tube('40,-140,6.4 18,-118,6.4 -8,-94,6.4', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 2.8,
    outline: 1,
    lip: WARM_LIP,
  });
  // Both points lie within a pixel of the strap's middle line, so they have to follow when the
  // strap moves.
  for (const [x, y] of [
    [30, -130.6],
    [6, -107.4],
  ] as const)
    rivet(layer, x, y, 1.7, IRON);
  // The claws hang in a shallow arc, lowest in the middle at y -130. The turn runs from 0.5 to
  // -0.5 radians, so the tips spread outwards and the middle claw hangs straight.
  for (const [x, y, turn] of [
    [4, -136, 0.5],
    [11, -132, 0.2],
    [19, -130, 0],
    [27, -132, -0.24],
    [33, -136, -0.5],
  ] as const)
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, outline('-2.6,-3 2.6,-3 3,4 -1.4,11,1 -1,3'), {
        material: 'bone',
        colour: '#ecdcb8',
        roundness: 2.4,
        outline: 0.9,
        gloss: 0.3,
      }),
    );
  collar(layer);
}

/** Fur around the neck and over the far shoulder. */
function collar(layer: Layer) {
  // Shared values come first in each row, so that a row can replace them, as the last one does
  // with length 13. From left to right the direction falls from `from` to `to`, which fans the
  // tufts out around the neck.
  const row = { length: 15, width: 10 };
  fur(
    layer,
    [
      { ...row, line: '28,-136 38,-132 50,-130', count: 7, from: 1.4, to: 0.5 },
      { ...row, line: '-22,-138 -10,-140 2,-140', count: 6, from: 2.2, to: 1.4 },
      { ...row, line: '24,-142 36,-142 48,-138', count: 7, from: 1.5, to: 0.3 },
      { ...row, line: '-20,-146 -4,-143 14,-141 30,-145 42,-148', count: 13, from: 2.5, to: 0.5 },
      { ...row, line: '-14,-152 0,-148 14,-146 30,-150 38,-153', count: 11, from: 2.6, to: 0.4, length: 13 },
    ],
    FUR,
    9,
  );
}
