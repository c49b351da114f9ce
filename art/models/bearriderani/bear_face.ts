// The bear's face, with a step between the brow and the short pale muzzle.

import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { layered_noise } from '../../tools/random.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { BROWN, CREAM, HONEY, LINE, UMBER } from './bear_coat.ts';

const HEAD_LIE: Lie = [
  [66, -8, 180],
  [44, -14, 182],
  [44, 6, 170],
  [26, -26, 215],
  [12, -42, 205],
  [14, -4, 175],
  [0, 14, 140],
  [-14, -40, 190],
  [-30, -20, 175],
  [-24, 24, 125],
  [-44, 8, 150],
];

export function skull(layer: Layer) {
  const shape = outline(
    '66,-19 75,-12 78,0 75,11 67,15.4 57,13 48,8 38,9.6 27,15 16,25 4,38 -14,48 -34,44 -50,28 -56,4 -52,-22 -38,-42 -18,-52 2,-52 18,-45 28,-34 34,-26 46,-22 58,-21',
  );
  pelt(layer, hairy(shape, HEAD_LIE, 10, 8, 13, [[54, -4, 40]]), {
    lie: HEAD_LIE,
    colour_at: (x, y) => {
      const n = (layered_noise(x / 12, y / 12) - 0.5) * 14;
      const face = mix(mix(BROWN, HONEY, 0.5), BROWN, Math.min(1, Math.max(0, (n - x) / 40)));
      if (x > 26) return mix(face, CREAM, Math.min(1, Math.max(0.1, (x + n - 26) / 14)));
      return mix(face, HONEY, Math.min(0.7, Math.max(0, (y + n - 2) / 26)));
    },
    lock: (x) => (x > 28 ? [7, 3.2] : x > -8 ? [10, 5] : [16, 7]),
    roundness: 20,
    outline: LINE,
    relief_height: 9,
    shag: 0.65,
    form: (pen) => {
      bulge(pen, 14, -26, 20, 7, 0.75, 0.5); // brow
      bulge(pen, 22, -12, 9, 7, -0.75, 0.3); // socket
      bulge(pen, 2, 8, 20, 12, 0.55, -0.5); // cheekbone
      bulge(pen, 52, -15, 22, 5, 0.45, 0.05); // bridge of the nose
      bulge(pen, 44, 2, 16, 5, -0.35, -0.15);
      bulge(pen, 60, 4, 11, 7, 0.55); // lip over the fang
    },
    paint: (pen) => {
      stroke(pen, '75,10 67,14.4 57,12 48,7.6 38,9.4 27,14.8 15,25', 4, '#2c1420', 0.95, [0.7, 0.6]);
      spot(pen, 50, -12, 22, 8, '#ffd9a0', 0.8);
      spot(pen, 60, 4, 13, 8, '#ffd9a0', 0.7);
      spot(pen, 21, -12, 14, 9, '#22121c', 0.85, 0.35);
    },
  });
}

/** The muzzle: short smooth hair, pale against the dark cheeks. */
export function muzzle(layer: Layer) {
  const shape = outline(
    '28,-27 46,-22.6 58,-21.6 66,-19.6 75,-12 78,0 75,11 67,15.4 57,13 48,8.6 38,10 26,15 16,4 20,-14',
  );
  pelt(layer, shape, {
    lie: HEAD_LIE,
    colour_at: (_, y) => mix('#f0c48a', '#b0703e', Math.min(1, Math.max(0, (y + 12) / 26))),
    lock: [6, 2.6],
    roundness: 13,
    outline: 0,
    shadow: 0,
    shag: 0.16,
    relief_height: 6,
    fade: { from: [40, -4], to: [24, -8] },
    form: (pen) => {
      bulge(pen, 54, -16, 22, 5, 0.5, 0.05);
      bulge(pen, 60, 4, 13, 7, 0.5);
    },
    relief: (pen) => {
      for (const [points, width] of [
        ['36,-20 42,-13 44,-2', 2.8],
        ['44,-19 50,-12 52,-3', 2.8],
        ['52,-18 57,-12 58,-5', 2.2],
      ] as const)
        stroke(pen, points, width, SUNK, 1);
    },
    paint: (pen) => {
      stroke(pen, '76,11 67,15.4 57,13 48,8.6 38,10.4 27,15.6', 4, '#2c1420', 0.95, [0.7, 0.6]);
      stroke(pen, '36,-20 42,-13 44,-2', 1.4, '#6a3a26', 0.7);
      stroke(pen, '44,-19 50,-12 52,-3', 1.4, '#6a3a26', 0.7);
      for (let dot = 0; dot < 8; dot++)
        spot(pen, 54 + (dot % 4) * 4.6, 0 + Math.floor(dot / 4) * 3.8, 1.2, 1.2, '#5a3020', 0.9);
    },
  });
}

export function nose(layer: Layer) {
  paint_piece(layer, outline('60,-21.6 69,-23 78,-18 82,-9 79,-1 72,0 66,-6 61,-14'), {
    material: 'leather',
    colour: '#2b1f2a',
    roundness: 6,
    outline: 1.3,
    gloss: 1,
    relief_height: 3.4,
    relief: (pen) => stroke(pen, '71.6,-9.4 75.6,-6 80,-9', 3.4, SUNK, 1),
  });
}

export function eye(layer: Layer) {
  draw_on(layer, (pen) => {
    spot(pen, 22, -11, 11, 8, '#ff9a30', 0.35);
    fill(pen, outline('14,-14.4,1 19.4,-14.8 25,-11.6 28.4,-6.4,1 22,-4.8 16.4,-7.8'), '#ffb43a');
    fill(pen, ellipse(22, -9.8, 3.2, 3.5), '#b8501a');
    fill(pen, ellipse(22.4, -9.8, 1.9, 2.3), '#160a10');
    fill(pen, ellipse(20.8, -11.6, 1.2), '#ffffff', 0.95);
    stroke(pen, '12,-16 18,-16.4 25,-13 30,-6', 4, '#180c14', 1, [0.4, 0.6]);
    stroke(pen, '13.4,-13 16.4,-7 22,-4 29,-5.6', 2, '#180c14', 0.95, [0.4, 0.8]);
  });
  clump(layer, '33,-17 24,-22 14,-24 0,-24', 9, mix(BROWN, UMBER, 0.3), { tip: HONEY, outline: 1.1 });
}
