// Steel with keels on the chest.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, read_points, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { metal } from '../shared/bright_metal.ts';
import { glowing, PINK_LIP, PLUM, SILVER, SKIN, VIOLET_STEEL } from './colours.ts';

const TRUNK = outline(
  '-14,-104 -17,-120 -20,-138 -15,-154 0,-162 20,-163 35,-156 42,-142 38,-128 29,-114 27,-103 8,-98',
);

export function tors(layer: Layer) {
  paint_piece(layer, tube('10,-156,20 20,-164,16 26,-174,15'), {
    material: 'cloth',
    colour: darker(SKIN, 0.2, '#3a1c50'),
    roundness: 8,
  });
  metal(layer, TRUNK, '#5c4c80', 15, {
    relief_height: 4,
    open_at: [[20, -162, 10]],
    relief: (pen) => spot(pen, 24, -140, 14, 12, RAISED, 0.8),
  });
  // Lames that meet in a keel, lowest first; each upper one covers the one below.
  for (const [x, y, size] of read_points<readonly number[]>('8,-108,0.84 9,-118,0.9 11,-128,1'))
    draw_within(layer, place(x, y, -0.06, size), () =>
      metal(
        layer,
        outline('-28,-9,1 -10,-4 10,0 22,-4 30,-10,1 27,1 20,6 11,11,1 -4,8 -19,3'),
        VIOLET_STEEL,
        5,
        {
          edge_softness: 0.1,
          shadow: 0.55,
          relief_height: 2,
          relief: (pen) => stroke(pen, '10,-1 10.6,4 11,11', 2, RAISED, 1, [1, 1]),
          glaze: (pen) =>
            stroke(pen, '-27,-7 -19,1.6 -4,6.6 11,9.4 20,4.6 29,-8', 1.8, '#dcdff2', 0.95, [0.6, 0.6]),
        },
      ),
    );
  metal(
    layer,
    outline(
      '-20,-140 -15,-154,1 -2,-150 12,-146 24,-149 34,-156,1 42,-143 38,-131 28,-126 19,-119,1 4,-122 -12,-126',
    ),
    lighter(VIOLET_STEEL, 0.12),
    9,
    {
      edge_softness: 0.1,
      shadow: 0.55,
      relief_height: 3.4,
      relief: (pen) => {
        stroke(pen, '14,-146 18,-134 19,-120', 2.6, RAISED, 1, [0.8, 0.8]);
        for (const line of ['-10,-150 0,-138 14,-124', '-17,-144 -8,-134 6,-123', '30,-153 30,-140 24,-124'])
          stroke(pen, line, 1.8, SUNK, 0.8);
      },
      glaze: (pen) => {
        stroke(
          pen,
          '-19,-140 -12,-127.6 4,-123.6 19,-120.8 28,-127.4 37.4,-132',
          2,
          '#dcdff2',
          0.95,
          [0.6, 0.6],
        );
        glowing(pen, '-13,-151 -2,-146 13,-141 25,-145 34,-152', 1.8);
      },
    },
  );
  // A high collar with points.
  paint_piece(
    layer,
    outline('-8,-155 -6,-168 -14,-182,1 3,-175 9,-164 19,-158 31,-160 36,-173,1 40,-158 31,-149 14,-147'),
    {
      material: 'cloth',
      colour: darker(PLUM, 0.12),
      roundness: 5,
      bulge: 0.4,
      lip: PINK_LIP,
      relief_height: 4,
      relief: (pen) => {
        for (const line of ['4,-172 6,-160 8,-148', '16,-160 17,-154 16,-146', '30,-160 30,-154 27,-148'])
          fold(pen, line, 2.4, 0.7);
      },
      paint: (pen) => stroke(pen, '-13,-181 3,-174 9,-163 19,-157 31,-159 36,-172', 3.2, SILVER, 1, [1, 1]),
    },
  );
}
