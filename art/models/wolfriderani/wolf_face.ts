// A long straight muzzle; the lip lifts only over the fang, and a heavy brow cuts the eye.

import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { layered_noise } from '../../tools/random.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { CREAM, DARK, GREY, LINE, PALE } from './wolf_coat.ts';

const HEAD_LIE: Lie = [
  [60, 0, 180],
  [40, -14, 180],
  [40, 6, 170],
  [20, -18, 190],
  [10, 10, 160],
  [0, -28, 190],
  [-20, -28, 180],
  [-10, 20, 140],
  [-36, 20, 140],
  [-44, -6, 165],
];

export function skull(layer: Layer) {
  const shape = outline(
    '62,-18.6 71,-13 74,-4 72,6 66,10.6 58,8 50,2.4 41,2.6 31,5.4 21,10 11,17 3,28 -8,40 -24,43 -42,35 -52,14 -52,-8 -42,-27 -20,-35 0,-33 13,-29 23,-24 35,-21.4 50,-20',
  );
  pelt(layer, hairy(shape, HEAD_LIE, 11, 9, 13, [[46, -4, 46]]), {
    lie: HEAD_LIE,
    colour_at: (x, y) => {
      const n = (layered_noise(x / 12, y / 12) - 0.5) * 14;
      const crown = mix(DARK, GREY, Math.min(1, Math.max(0, (y + n + 34) / 26)));
      if (x < -24) return mix(crown, PALE, Math.min(0.7, Math.max(0, (y + n - 8) / 26)));
      if (x > 16)
        return mix(
          mix(DARK, GREY, 0.35 + (y + 18) * 0.03),
          CREAM,
          Math.min(1, Math.max(0, (y + 7 + n * 0.3) / 10)),
        );
      return mix(crown, CREAM, Math.min(1, Math.max(0, (y + n - 6 - (x < -20 ? 2 : 0)) / 20)));
    },
    lock: (x) => (x > 14 ? [7, 3] : x > -10 ? [10, 4.5] : [15, 6.5]),
    roundness: 17,
    runs_into: [outline('70,0 66,24 40,36 10,36 4,20 20,0')],
    outline: LINE,
    relief_height: 9,
    shag: 0.75,
    form: (pen) => {
      bulge(pen, 6, -18, 17, 6, 0.75, 0.35); // brow
      bulge(pen, 13, -6, 9, 6, -0.7, 0.3); // socket
      bulge(pen, 2, 9, 16, 9, 0.5, -0.3); // cheekbone
      bulge(pen, 42, -17, 24, 4, 0.4, 0.05); // bridge of the nose
      bulge(pen, 34, -1, 18, 4, -0.3, -0.15);
      bulge(pen, 52, 1, 10, 6, 0.5); // root of the fang
    },
    relief: (pen) => {
      for (const [points, width] of [
        ['24,-15 30,-10 33,0', 2.6],
        ['31,-16 37,-10 40,-1', 2.6],
        ['38,-16 44,-10 46,-2', 2.4],
        ['46,-15 50,-10 51,-4', 2],
      ] as const) {
        stroke(pen, points, width, SUNK, 0.85);
      }
      stroke(pen, '27.5,-15 34,-10 37,0', 2.4, RAISED, 0.7);
      stroke(pen, '35,-16 41,-10 43.5,-1', 2.4, RAISED, 0.7);
      stroke(pen, '42.5,-15 47.5,-10 49,-3', 2, RAISED, 0.7);
    },
    paint: (pen) => {
      stroke(pen, '72,8 66,10.4 58,8 50,2.2 41,2.4 31,5.2 21,9.8 10,18', 3.6, '#2c1624', 0.95, [0.7, 0.5]);
      spot(pen, 7, -17, 11, 4.5, '#e6dccc', 0.75, 0.3);
      spot(pen, -6, 10, 16, 8, CREAM, 0.55, 0.3);
      spot(pen, 12, -5, 13, 8, '#1d1a30', 0.85, 0.3);
      stroke(pen, '0,-8 -14,-6 -28,2', 5, DARK, 0.7);
      stroke(pen, '14,-5 24,1 28,4', 3, '#23203a', 0.6);
      for (let dot = 0; dot < 8; dot++)
        spot(pen, 48 + (dot % 4) * 4.4, -2 + Math.floor(dot / 4) * 3, 1.1, 1.1, '#3a3040', 0.8);
    },
  });
}

export function nose(layer: Layer) {
  paint_piece(layer, outline('59,-20 67,-19.4 74,-14 76,-7 72.4,-1.6 67,-3 62.6,-9'), {
    material: 'leather',
    colour: '#2b2434',
    roundness: 5,
    outline: 1.2,
    gloss: 0.9,
    relief_height: 3,
    relief: (pen) => stroke(pen, '67,-8.4 70,-5.8 74,-8.4', 2.6, SUNK, 1),
  });
}

export function eye(layer: Layer) {
  draw_on(layer, (pen) => {
    spot(pen, 12, -6, 11, 8, '#ffb030', 0.4);
    fill(pen, outline('4,-8.6,1 9,-8.4 15,-5.4 19,-1,1 13,-0.6 7,-3'), '#ffc93c');
    fill(pen, ellipse(12.4, -4.4, 3, 3.2), '#f08a1c');
    fill(pen, ellipse(12.8, -4.4, 1.5, 2.4), '#160d14');
    fill(pen, ellipse(11, -6, 1.1), '#ffffff', 0.95);
    stroke(pen, '2,-9.6 9,-10 16,-6.4 21,-0.4', 3.4, '#140f1c', 1, [0.4, 0.6]);
    stroke(pen, '4,-7.6 9,-2.4 14,0.2 20,-0.4', 1.7, '#140f1c', 0.95, [0.4, 0.8]);
  });
  // The brow that hangs over the eye.
  clump(layer, '22,-10 14,-14 6,-16 -6,-17', 8, '#5b657f', { tip: '#aab4c8', outline: 1.1 });
}
