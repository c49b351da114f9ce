// A corset of leaves over linen, and a skirt that is longer at the back.

import { darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { CREAM, cloth, DEEP, gem, gilt } from '../shared/elf_hero/stuff.ts';
import { chest_form, leaf_mail, leather_belt, skirt } from '../shared/elf_hero/tunic.ts';
import { limb } from '../shared/limbs.ts';
import { BLUSH, LINE, SKIN } from './head.ts';

export function tors(layer: Layer) {
  const skin = { material: 'skin', colour: SKIN, outline_colour: LINE, roundness: 7, grain: 0.02 } as const;
  paint_piece(layer, limb('12,-178,5.6,5.6 10,-168,5.8,6 8,-160,9,9'), {
    ...skin,
    colour: darker(SKIN, 0.14, BLUSH),
  });
  // A blouse of linen under the corset, open at the neck.
  paint_piece(
    layer,
    outline('-15,-153 -10,-161 0,-164 11,-151,1 19,-159 26,-155 31,-146 25,-136 0,-134 -15,-140'),
    {
      ...cloth,
      colour: CREAM,
      roundness: 9,
      relief: (pen) => {
        for (const line of ['-8,-160 -4,-150 -6,-140', '2,-158 5,-148 4,-138', '22,-158 19,-150 20,-142'])
          stroke(pen, line, 2.4, SUNK, 0.8);
      },
    },
  );
  const corset = outline(
    '-15,-144 -6,-150 4,-149 11,-144,1 19,-150 27,-150 34,-145 35,-138 30,-130 23,-120 21,-112 24,-102 4,-98 -13,-102 -9,-115 -12,-128',
  );
  paint_piece(layer, corset, { ...cloth, colour: DEEP, roundness: 13 });
  leaf_mail(
    layer,
    8,
    (row) => [
      [10, 10.4, 9.6, 8, 6.6, 5.8, 5.6, 5.6][row],
      -138 + row * 5.3,
      [21, 20.6, 17.6, 15, 13.4, 13, 13.8, 15.4][row],
    ],
    0.88,
  );
  chest_form(layer, [
    [5, -127, 18, 6, -0.6, 0.1],
    [27, -128, 9, 8, -0.7, -0.5],
    [12.6, -137, 3.4, 9, -0.5],
    [26, -108, 10, 20, -0.6],
    [1, -140, 10, 8, 0.3],
    [23, -142, 7, 6, 0.22],
    [-3, -114, 8, 10, 0.16],
  ]);
  // The golden edge of the corset, in two curves.
  for (const edge of [
    '-15,-143.4,2.6 -6,-149.6,3.4 4,-148.6,3.6 11,-144,2.8',
    '11,-144,2.8 19,-149.8,3.4 27,-149.6,3.4 33,-145.6,2',
  ])
    paint_piece(layer, tube(edge, 8), gilt);
  gem(layer, 11.4, -143.6, 2.6);
  // The cloak lies around the shoulders.
  paint_piece(layer, tube('-13,-157,9 -6,-164,8 4,-168,5', 8), { ...cloth, colour: '#1f7a50', roundness: 4 });
}

/** The skirt, short in front and long at the back, where its last points fly with the cloak. */
export function belt(layer: Layer) {
  const silk = outline(
    '-16,-104 -4,-100 -10,-80 -24,-62 -40,-50,1 -44,-58 -60,-44,1 -60,-58 -78,-54,1 -52,-74 -34,-92',
  );
  paint_piece(layer, silk, {
    ...cloth,
    colour: CREAM,
    relief: (pen) => {
      for (const line of ['-14,-98 -28,-76 -54,-50', '-9,-96 -20,-74 -40,-54']) {
        stroke(pen, line, 5, SUNK, 0.9, [0.2, 0.8]);
      }
    },
  });
  const shape = outline(
    '-13,-109 24,-109 31,-97 36,-91 43,-82,1 33,-87 29,-75,1 20,-86 13,-71,1 4,-84 -6,-66,1 -13,-82 -30,-60,1 -31,-78 -54,-64,1 -39,-86 -22,-100',
  );
  skirt(
    layer,
    shape,
    '43,-83 33,-88.2 29,-76.6 20,-87.2 13,-72.6 4,-85.4 -6,-67.8 -13,-83.4 -30,-61.8 -31,-79.4 -54,-65.2',
    ['-10,-106 -24,-90 -44,-72', '-4,-106 -13,-88 -24,-68', '5,-106 4,-88 -3,-70', '14,-106 18,-90 26,-78'],
  );
  leather_belt(layer, [-12.6, 23.8], -107.6, 13, 0.88);
}
