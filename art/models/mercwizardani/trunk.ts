// A long coat over a linen robe, the sash of the lord who pays the wizard, and a cloak with stars.

import { lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, read_points, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fold, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { folds } from '../shared/cloth.ts';
import { book } from './book.ts';
import { BLUE, BLUE_CLOTH, CRIMSON_CLOTH, DUSK, GOLD, LEATHER, LINEN, SASH_LIP, star } from './cloth.ts';

export function cloak(layer: Layer) {
  const shape = outline(
    '20,-147 0,-148 -16,-136 -26,-110 -40,-78 -62,-50 -82,-38,1 -68,-33 -72,-18,1 -56,-24 -52,-8,1 -38,-18 -28,-6,1 -18,-18 -4,-10,1 4,-40 12,-90',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: DUSK,
    roundness: 13,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.2,
    lip: { width: 1.2, opacity: 0.35, colour: '#b0b8f0' },
    relief: (pen) =>
      folds(
        pen,
        [
          '-10,-138 -30,-88 -72,-40',
          '-4,-132 -20,-76 -56,-26',
          '2,-126 -10,-66 -34,-16',
          '8,-120 2,-60 -10,-18',
        ],
        ['-7,-135 -25,-82 -66,-32', '0,-128 -16,-70 -46,-18', '5,-122 -4,-62 -22,-14'],
        8,
      ),
    paint: (pen) => {
      spot(pen, 0, -70, 30, 66, '#181434', 0.75);
      for (const [x, y, size] of read_points<SpinePoint>(
        '-30,-84,4 -50,-50,4.6 -36,-40,3.4 -60,-32,3 -24,-24,4.4 -22,-108,3 -40,-66,2.6',
      ))
        star(pen, x, y, size, '#f0c860', 0.95);
    },
  });
}

export function coat(layer: Layer) {
  // The linen robe in the middle, then the long red coat, open in front.
  paint_piece(layer, outline('2,-96 22,-96 27,-74 33,-50 36,-38,1 24,-41 12,-37,1 6,-60'), {
    material: 'cloth',
    colour: LINEN,
    roundness: 8,
    relief_height: 6,
    relief_blur: 0.8,
    relief: (pen) =>
      folds(pen, ['12,-92 16,-66 18,-40', '19,-92 25,-66 30,-41'], ['15,-92 20,-66 24,-41'], 4.6),
    paint: (pen) => {
      stroke(pen, '8,-46 22,-50 36,-47', 3.4, BLUE, 1, [1, 1]);
      for (const [x, y] of [
        [15, -56],
        [23, -57.4],
        [30, -57],
      ] as const)
        star(pen, x, y, 2.8, GOLD);
      spot(pen, 12, -88, 20, 16, '#4a2a3c', 0.6);
    },
  });
  const coat = outline(
    '-16,-100 6,-100 10,-80 12,-60 15,-40 18,-27,1 4,-31 -8,-25,1 -20,-31 -34,-26 -44,-29,1 -34,-54 -25,-78',
  );
  paint_piece(layer, coat, {
    ...CRIMSON_CLOTH,
    roundness: 11,
    relief_height: 9,
    relief: (pen) =>
      folds(
        pen,
        ['-12,-94 -20,-62 -33,-30', '-4,-94 -9,-60 -16,-30', '3,-94 4,-60 6,-32'],
        ['-8,-94 -15,-60 -24,-30', '0,-94 -2,-60 -5,-30'],
        7,
      ),
    paint: (pen) => {
      spot(pen, -6, -88, 26, 18, '#4a0c28', 0.6);
      stroke(pen, '-43,-33.4 -32,-30.4 -20,-35 -8,-29.4 4,-35 17,-31', 3.4, GOLD, 1, [1, 1]);
      stroke(pen, '7,-98 9.6,-80 12,-58 16.4,-30', 3, GOLD, 1, [1, 1]);
    },
  });
  paint_piece(
    layer,
    outline('-15,-138 4,-144 22,-140 31,-127 29,-110 22,-93 2,-90 -17,-93 -15,-108 -20,-124'),
    {
      ...CRIMSON_CLOTH,
      roundness: 15,
      relief_height: 7,
      relief: (pen) =>
        folds(
          pen,
          ['-12,-124 -10,-108 -13,-94', '-2,-124 -2,-108 -3,-92', '24,-124 22,-108 18,-94'],
          ['-7,-122 -6,-107 -8,-93', '6,-116 6,-106 5,-92'],
          4.6,
        ),
      paint: (pen) => {
        spot(pen, 16, -112, 16, 20, '#4a0c28', 0.5);
        stroke(pen, '17,-142 18,-120 14,-92', 3, GOLD, 1, [1, 1]);
      },
    },
  );
  paint_piece(layer, tube('-16,-128,5.6 4,-110,5.8 21,-97,5.4', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 2.6,
    outline: 0.9,
    lip: WORN_LEATHER,
  });
  // The sash in the colour of the lord who pays him.
  paint_piece(layer, outline('13,-92 20,-92 24,-78 25,-62 29,-50,1 22,-53 17,-48,1 15,-64'), {
    ...BLUE_CLOTH,
    roundness: 5,
    relief_height: 5,
    relief: (pen) => folds(pen, ['16,-90 19,-70 20,-52'], ['19,-88 23,-70 25,-54'], 3.4),
    paint: (pen) => stroke(pen, '15,-56 22,-59 29,-56', 2.2, GOLD, 1, [1, 1]),
  });
  paint_piece(layer, outline('-17,-104 2,-100 22,-104 24,-96 23,-89 2,-84.6 -19,-89 -20,-96'), {
    ...BLUE_CLOTH,
    roundness: 6,
    outline: 1.1,
    relief_height: 4,
    relief: (pen) => {
      for (const line of [
        '-18,-99 -4,-97 14,-93',
        '-19,-93 0,-91 14,-91',
        '-14,-102 4,-98 15,-95',
        '-12,-88 2,-87 14,-90',
      ])
        fold(pen, line, 2, 0.8);
    },
  });
  paint_piece(layer, ellipse(17, -94.4, 5.6, 6.4, 0.2), {
    material: 'cloth',
    colour: lighter(BLUE, 0.08),
    roundness: 5,
    outline: 1,
    relief_height: 3,
    lip: SASH_LIP,
    relief: (pen) => fold(pen, '13,-98 17,-94 18,-89', 2),
  });
  book(layer);
}
