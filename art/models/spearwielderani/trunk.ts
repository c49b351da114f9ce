// Quilted leather, a skirt, a sash, and a pelt on the shoulders.

import { fur, rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fold, SUNK, spot, stroke } from '../../tools/strokes.ts';

import { COPPER, copper, GOLD, LEATHER, PELT, TEAL, WORN } from './colours.ts';

/** The colours of quilting, skirt and hem by level. The better quilting shines like metal, and the best is golden. */
const COATS = [
  { leather: LEATHER, skirt: TEAL, hem: GOLD },
  { leather: '#5c6a86', skirt: '#8a2c3a', hem: '#e6eef6' },
  { leather: '#d8a040', skirt: '#4a2c86', hem: '#ffe9a0' },
];

export function trunk(layer: Layer, level: 0 | 1 | 2) {
  const { leather, skirt, hem } = COATS[level];
  // The skirt, with steps of gold along its hem.
  paint_piece(
    layer,
    outline(
      '-19,-62 24,-62 30,-46 32,-31,1 24,-28,1 22,-33,1 14,-26,1 10,-31,1 2,-25,1 -2,-30,1 -10,-26,1 -14,-31,1 -25,-30,1 -24,-46',
    ),
    {
      material: 'cloth',
      colour: skirt,
      roundness: 9,
      relief_height: 6,
      relief: (pen) => {
        fold(pen, '-12,-60 -16,-44 -18,-30', 4);
        fold(pen, '2,-60 2,-44 -2,-28', 4);
        fold(pen, '16,-60 20,-44 20,-30', 4);
      },
      paint: (pen) => stroke(pen, '-28,-36 0,-33 34,-38', 3.6, hem, 1, [1, 1]),
    },
  );
  paint_piece(
    layer,
    outline('-18,-58 -20,-76 -18,-94 -10,-108 6,-114 24,-110 33,-98 33,-82 27,-66 25,-57 4,-53'),
    {
      material: level ? 'metal' : 'leather',
      colour: leather,
      roundness: 15,
      relief_height: 4,
      outline: 1.2,
      lip: WORN,
      relief: (pen) => {
        // Quilted squares.
        for (const y of [-100, -88, -76, -64])
          stroke(
            pen,
            [
              [-22, y],
              [6, y + 6],
              [36, y],
            ],
            1.8,
            SUNK,
            0.9,
            [1, 1],
          );
        for (const x of [-10, 2, 14, 26])
          stroke(
            pen,
            [
              [x, -114],
              [x + (x > 8 ? 3 : -2), -84],
              [x, -54],
            ],
            1.8,
            SUNK,
            0.9,
            [1, 1],
          );
      },
      paint: (pen) => spot(pen, 22, -70, 16, 22, '#4a2420', 0.4),
    },
  );
  // The strap that carries the spears.
  paint_piece(layer, tube('-17,-102,7.6 2,-86,8 18,-72,8 29,-62,7', 8, false), {
    material: 'leather',
    colour: '#4a2c22',
    roundness: 3,
    lip: WORN,
  });
  for (const [x, y] of [
    [-8, -94],
    [3, -85],
    [14, -75.4],
  ] as const)
    rivet(layer, x, y, 1.8, GOLD);
  paint_piece(layer, tube('-21,-61,11 2,-55,11.6 28,-60,11', 8, false), {
    material: 'cloth',
    colour: COPPER,
    roundness: 4,
    outline: 1.1,
    relief_height: 2,
    relief: (pen) => stroke(pen, '-20,-60 2,-54 28,-59', 2, SUNK, 0.8, [1, 1]),
  });
  paint_piece(layer, tube('-12,-58,8 -18,-46,9 -26,-38,8 -30,-28,3'), {
    material: 'cloth',
    colour: COPPER,
    roundness: 4,
    relief_height: 2,
    relief: (pen) => fold(pen, '-14,-56 -20,-44 -27,-34', 2),
  });
  paint_piece(layer, outline('-17,-64,1 -7,-62,1 -8,-51,1 -18,-53,1'), { ...copper, colour: GOLD });
}

/** Paints the pelt on his shoulders. */
export function collar(layer: Layer) {
  fur(
    layer,
    [
      { line: '-18,-98 -4,-92 14,-92 32,-100', count: 9, length: 13, width: 10, from: 2.4, to: 0.8 },
      { line: '-12,-106 0,-101 14,-101 28,-107', count: 8, length: 12, width: 10, from: 2.6, to: 0.7 },
    ],
    PELT,
    5,
  );
}
