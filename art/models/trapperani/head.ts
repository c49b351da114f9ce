// The trapper's head: a mouth from ear to ear, and ears almost three times as wide as his shoulders.

import { darker, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { eyes } from './eyes.ts';
import { HIDE, LINE } from './poacher.ts';

export function head(layer: Layer) {
  ear(
    layer,
    '30,-24 46,-44 70,-58 104,-56,1 96,-36 90,-30,1 80,-18 58,-2 40,4',
    '42,-16 64,-32 94,-50',
    0.22,
  );
  piece(layer, '-28,-18 -14,-38 8,-42 28,-36 41,-20 43,-4 42,10 36,23 27,35 17,42 4,40 -11,31 -24,18 -31,2', {
    ...skin(HIDE),
    roundness: 18,
    outline: LINE,
    relief_height: 10,
    relief_blur: 0.9,
    relief: (pen) => {
      spot(pen, 4, -4, 15, 13, SUNK, 0.8);
      spot(pen, 33, -6, 9, 11, SUNK, 0.7);
      spot(pen, -12, 14, 12, 8, RAISED, 1, 0.4);
      spot(pen, 39, 13, 6, 6, RAISED, 0.8);
      spot(pen, 15, 38, 9, 5, RAISED, 0.8);
      furrow(pen, '-18,10 -14,20 -6,28', 2.4, 0.7);
      furrow(pen, '-6,14 6,15 14,10', 1.8, 0.6);
    },
    paint: (pen) => {
      spot(pen, -14, 10, 12, 8, HIDE.flush, 0.4);
      spot(pen, 4, -4, 17, 15, '#28404a', 0.85);
      spot(pen, 33, -6, 11, 13, '#28404a', 0.85);
      weather(pen, [-24, 6, 0, 32], HIDE, 12, 3);
      spot(pen, 14, 40, 20, 8, HIDE.light, 0.4);
    },
  });
  eyes(layer);
  // A nose of two slits, and a thin mouth from ear to ear.
  piece(layer, '19,3 25,-1 31,4 34,11 29,15 24,13 18,14 16,10', {
    ...skin(HIDE, { colour: mix(HIDE.colour, HIDE.flush, 0.35) }),
    roundness: 5,
    outline: LINE * 0.6,
    open_at: [[25, -1, 7]],
    relief_height: 3,
    shadow: 0.4,
    glaze: (pen) => {
      stroke(pen, '20,8 22,12', 2.4, '#241822', 1, [0.4, 0.6]);
      stroke(pen, '30,8 29.6,12', 2.2, '#241822', 1, [0.4, 0.6]);
    },
  });
  draw_on(layer, (pen) => {
    fill(pen, outline('-20,10,1 -8,19 8,23 24,23 36,18 44,8,1 39,24 27,32 10,33 -8,26'), '#2a0e1a');
    for (let tooth = 0; tooth < 11; tooth++) {
      const x = -11 + tooth * 4.8;
      const y = 18 + Math.sin(((x + 16) / 58) * Math.PI) * 5.2;
      fill(
        pen,
        [
          [x - 1.9, y - 1],
          [x + 1.9, y - 1],
          [x + (tooth % 2 ? 0.6 : -0.4), y + 4.6 + (tooth % 3) * 1.4],
        ],
        '#f6ecc4',
      );
      if (tooth > 1 && tooth < 10 && tooth % 2)
        fill(
          pen,
          [
            [x - 1, y + 9.4],
            [x + 2.8, y + 9],
            [x + 1, y + 3.6],
          ],
          '#d8cc98',
        );
    }
    stroke(pen, '-23,7 -8,18 8,22 24,22 37,17 46,5', 2.2, '#1c2c30', 1, [0.3, 0.3]);
  });
  ear(
    layer,
    '-22,-22 -40,-42 -68,-56 -100,-56,1 -92,-40 -90,-28,1 -78,-30 -74,-18,1 -62,-4 -44,8 -30,12 -20,6',
    '-24,-8 -52,-28 -92,-50',
    0,
  );
  for (const [x, y] of rows('-66,-4 -56,3'))
    paint_piece(layer, ellipse(x, y, 5), {
      material: 'metal',
      colour: '#dda94a',
      roundness: 2,
      holes: [ellipse(x, y, 2.4)],
      outline: 1.3,
    });
}

function ear(layer: Layer, points: string, hollow: string, dark: number) {
  piece(layer, points, {
    ...skin(HIDE, { colour: darker(HIDE.colour, dark) }),
    roundness: 6,
    outline: LINE,
    relief_height: 8,
    shadow: 0.5,
    relief: (pen) => {
      stroke(pen, hollow, 25, SUNK, 0.9, [0.5, 0]);
      stroke(pen, hollow, 3, RAISED, 0.5);
    },
    paint: (pen) => {
      stroke(pen, hollow, 27, darker(HIDE.flush, dark), 0.85, [0.5, 0]);
      stroke(pen, hollow, 12, darker('#6a2c48', dark), 0.6, [0.8, 0]);
    },
  });
}
