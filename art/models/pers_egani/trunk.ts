// A broad collar on a bare chest.

import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { line_through, outline, type Point } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { flesh } from '../shared/flesh.ts';
import { skin, TURQUOISE } from './colours.ts';

export function tors(layer: Layer) {
  flesh(
    layer,
    outline(
      '-10,-138 2,-147 18,-149 30,-144 37,-133 34,-118 28,-106 24,-92 2,-88 -11,-93 -9,-106 -13,-120 -15,-130',
    ),
    {
      ...skin,
      roundness: 13,
      relief_height: 7,
      brawn: 0.75,
      muscles: [
        '-10,-130,8 3,-124,20 15,-121,8',
        '18,-121,8 26,-124,17 33,-129,6',
        '9,-112,6 10,-108,9 11,-104,6',
        '19,-112,6 20,-108,8 20,-104,6',
        '8,-102,6 9,-98,9 10,-94,6',
        '18,-102,6 19,-98,8 19,-94,6',
        '-12,-116,4 -6,-107,12 -4,-96,5',
      ],
      furrows: [['15,-120 15,-106 14,-92', 1.6]],
    },
  );
  // The broad collar: rows of gold, blue and turquoise.
  const rows: readonly (readonly [string, Colour])[] = [
    ['-14,-138 -8,-126 6,-118 20,-117 32,-123 38,-136', GOLD],
    ['-12,-140 -6,-130 7,-122.6 20,-121.6 31,-127 36,-138', '#2a74b8'],
    ['-9,-142 -4,-133.4 8,-127 20,-126 29,-131 33,-140', GOLD],
    ['-6,-144 -1,-137 9,-131.4 20,-130.4 27,-135 30,-143', TURQUOISE],
    ['-3,-146 2,-140.6 10,-136 19,-135 25,-139 27,-146', GOLD],
  ];
  for (const [line, colour] of rows) {
    const middle = line_through(line, 8);
    const top: Point[] = [
      [24, -152],
      [4, -152],
    ];
    paint_piece(layer, [...middle, ...top], {
      material: colour === GOLD ? 'metal' : 'leather',
      colour,
      roundness: 3,
      outline: 0.8,
      gloss: 0.6,
      shadow: 0.4,
      relief_height: 1.6,
      relief_blur: 0.1,
      relief: (pen) => {
        for (let bead = 2; bead < middle.length - 1; bead += 2) {
          const [x, y] = middle[bead];
          stroke(pen, `${x},${y} ${x + (14 - x) * 0.2},${y - 5}`, 0.9, SUNK, 1, [1, 1]);
        }
      },
    });
  }
}
