// A pleated kilt, and what hangs from the belt.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { band, GOLDEN, hanging_cloth } from '../shared/robes/cloth.ts';
import { BLUE, LINEN, TURQUOISE } from './colours.ts';

function pleats(pen: Pen, from: readonly [number, number], to: readonly (readonly [number, number])[]) {
  for (const [index, [x, y]] of to.entries()) {
    const line = `${from[0]},${from[1]} ${(from[0] + x) / 2 + 1},${(from[1] + y) / 2 - 2} ${x},${y}`;
    stroke(pen, line, index % 2 ? 1.6 : 2.8, index % 2 ? SUNK : RAISED, 0.6, [0.4, 1]);
  }
}

/** Kilt, apron, belt, and the tail of a bull. */
export function belt(layer: Layer) {
  for (const [shape, ridge, valley, hem, edge] of [
    [
      '-8,-98 -22,-97 -38,-89 -54,-88 -70,-78,1 -66,-70 -68,-62,1 -52,-72 -36,-76 -20,-86 -8,-90',
      '-10,-94 -36,-83 -66,-74',
      '-12,-91 -34,-79 -62,-68',
      '-70,-76 -66,-69 -68,-63',
      '-8,-96.6 -22,-95.6 -38,-87.6 -54,-86.6 -69,-77',
    ],
    [
      '-8,-96 -20,-92 -32,-78 -46,-68 -58,-52,1 -51,-47 -50,-38,1 -38,-54 -26,-64 -14,-82 -6,-90',
      '-10,-92 -30,-72 -53,-50',
      '-10,-88 -28,-66 -48,-46',
      '-58,-50 -51,-46 -50,-39',
      '-8,-94.6 -20,-90.6 -32,-76.6 -46,-66.6 -57,-52',
    ],
  ] as const)
    hanging_cloth(
      layer,
      shape,
      '#2a6cb0',
      { ridges: [ridge], valleys: [valley], width: 4 },
      {
        roundness: 4,
        relief_height: 5,
        paint: (pen) => {
          band(pen, hem, 4.4);
          stroke(pen, edge, 1.8, GOLD, 1, [1, 1]);
        },
      },
    );
  hanging_cloth(
    layer,
    '-13,-98 23,-98 34,-85 43,-73 44,-62,1 34,-58 22,-61 10,-57 -4,-51 -18,-48 -35,-53,1 -31,-64 -23,-80',
    LINEN,
    {},
    {
      roundness: 11,
      relief_height: 5,
      relief_blur: 0.6,
      relief: (pen) => {
        pleats(
          pen,
          [4, -100],
          [
            [-34, -56],
            [-30, -52],
            [-26, -50],
            [-21, -48],
            [-16, -48],
            [-11, -49],
            [-6, -50],
            [-1, -52],
            [4, -54],
            [9, -57],
          ],
        );
        pleats(
          pen,
          [18, -100],
          [
            [24, -61],
            [29, -59],
            [33, -58],
            [37, -59],
            [41, -61],
            [44, -64],
          ],
        );
      },
      paint: (pen) => {
        spot(pen, 4, -94, 30, 16, '#8a6a5c', 0.5);
        band(pen, '-36,-55 -18,-50 -4,-53 10,-59 22,-63 34,-60 45,-64', 3.6);
      },
    },
  );
  hanging_cloth(
    layer,
    '5,-97 20,-97 24,-78 26,-60 28,-49,1 20,-41,1 10,-47,1 9.4,-62 8,-80',
    BLUE,
    {
      ridges: ['12,-94 16,-66 20,-38'],
      valleys: ['8,-92 12,-66 15,-40', '17,-92 22,-66 26,-42'],
      width: 3.6,
    },
    {
      roundness: 5,
      relief_height: 4,
      paint: (pen) => {
        stroke(
          pen,
          '6,-97 9.4,-78 10.8,-62 11.6,-48 20,-42.8 26.6,-49.6 24.6,-62 19,-97',
          2.4,
          GOLD,
          1,
          [1, 1],
        );
        for (const y of [-84, -75, -66, -57])
          stroke(pen, `${9 - (y + 84) * -0.08},${y} ${23 + (y + 84) * 0.1},${y - 1}`, 1.6, GOLD, 0.9, [1, 1]);
      },
    },
  );
  paint_piece(layer, tube('-12.6,-97.6,6.6 -4,-95,8.8 8,-93.4,9.4 18,-95,8.8 23.6,-98,6.6', 8), {
    ...GOLDEN,
    roundness: 4,
    outline: 1,
  });
  for (const x of [-9, -3, 18])
    paint_piece(layer, ellipse(x, -94.6, 2.2, 2.6), {
      material: 'leather',
      colour: TURQUOISE,
      roundness: 2,
      outline: 0.6,
      gloss: 0.8,
    });
  // A beetle holds the belt.
  draw_within(layer, place(11, -94, 0), () => {
    plain(layer, outline('-6,-6 0,-8 6,-6 7,2 0,8,1 -7,2'), 'metal', GOLD, 3, 0.9);
    paint_piece(layer, outline('-4.2,-4 0,-6 4.2,-4 4.6,1.6 0,5.6 -4.6,1.6'), {
      material: 'leather',
      colour: '#2fa8c0',
      roundness: 4,
      outline: 0.7,
      gloss: 1,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-4,-2 4,-2', 1, SUNK, 1, [1, 1]);
        stroke(pen, '0,-2 0,5', 1, SUNK, 1, [1, 1]);
      },
    });
  });
}
