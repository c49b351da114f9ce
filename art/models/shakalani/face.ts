// The face of a jackal; the eye is painted like the eye of a god.

import { type Colour, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { ellipse, outline, read_points, type SpinePoint } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { plate } from '../shared/desert.ts';
import { bulge, type Lie, pelt } from '../shared/pelt.ts';
import { GLOW, GOLD, LINE, NIGHT, PALE, TAN } from './colours.ts';

/** The hair lies down the neck, back over the cheeks and away from the nose. */
const LIE: Lie = [
  [90, 0, 185],
  [60, 0, 182],
  [30, -20, 215],
  [0, -36, 200],
  [-20, -20, 170],
  [10, 16, 150],
  [-10, 30, 130],
  [40, 16, 170],
];

function coat(x: number, y: number): Colour {
  const side = Math.min(1, Math.max(0, (y + 6 + (x - 20) * 0.02) / 22));
  const front = Math.min(1, Math.max(0, (x - 62) / 30));
  return mix(mix(NIGHT, TAN, side * 0.85), NIGHT, front * 0.8);
}

export function jaw(layer: Layer) {
  pelt(layer, outline('4,30 30,24 50,18 70,15 86,13.4 90,17 85,23 70,26 50,30 34,37 18,44 2,42'), {
    lie: [[50, 20, 170]],
    colour_at: (x) => mix(PALE, TAN, Math.max(0, (20 - x) / 30)),
    lock: [9, 3],
    shag: 0.3,
    roundness: 7,
    outline: LINE,
  });
}

export function muzzle(layer: Layer) {
  const shape = outline(
    '-40,4 -40,-16 -28,-33 -8,-41 12,-39 27,-29 37,-20 50,-16 68,-13.6 86,-12 97,-7 100,0 97,7 88,10.6 72,11.6 56,13.6 42,18 30,25 16,34 -4,39 -26,31',
  );
  pelt(layer, shape, {
    lie: LIE,
    colour_at: coat,
    lock: (x) => (x > 40 ? [7, 2.4] : [12, 4]),
    shag: 0.35,
    roundness: 17,
    outline: LINE,
    relief_height: 9,
    form: (pen) => {
      bulge(pen, 66, -9, 34, 5, 0.5, 0.06);
      bulge(pen, 24, -22, 15, 7, 0.7, 0.5);
      bulge(pen, 6, 14, 22, 14, 0.6, -0.4);
      bulge(pen, 32, -4, 12, 7, -0.7, 0.2);
      bulge(pen, 62, 2, 28, 5, -0.4, -0.02);
      bulge(pen, 78, 7, 18, 4, 0.5, 0);
    },
  });
}

export function face(layer: Layer) {
  draw_on(layer, (pen) => {
    // The line of the mouth: long, and a little cruel at its corner.
    stroke(pen, '26,21 34,22 46,16.6 62,12.8 80,11.4 94,9', 2.8, '#1a0f1c', 1, [0.5, 0.7]);
    for (const [x, y, long] of read_points<SpinePoint>('84,10.4,8 74,11.4,4 66,12,3.6 58,13.4,3.4'))
      fill(
        pen,
        outline(`${x - long * 0.24 - 0.8},${y},1 ${x + long * 0.24 + 0.8},${y},1 ${x},${y + long},1`),
        '#f6ecd0',
      );
    // The eye, painted like the eye of a god: a dark rim, a tail towards the ear, a drop below.
    spot(pen, 30, -9, 17, 11, GLOW, 0.45);
    fill(pen, outline('14,-13,1 24,-18 34,-15 43,-5,1 34,-3 24,-6'), '#120b16');
    fill(pen, outline('19,-12,1 26,-15 33,-12.6 39.6,-6.6,1 32,-5.6 25,-7.6'), GLOW);
    fill(pen, ellipse(30.6, -10, 2, 4), '#0c2a30');
    fill(pen, ellipse(27.6, -12, 1.3), '#ffffff');
    stroke(pen, '20,-12 8,-12 -4,-9', 3, GOLD, 1, [0.8, 0.2]);
    stroke(pen, '27,-4 26,5 21,13', 3, GOLD, 1, [0.8, 0.2]);
    stroke(pen, '34,-3 27,8 16,10 13,5', 2.4, GOLD, 1, [0.7, 0.5]);
  });
  clump(layer, '40,-10 32,-18 22,-23 8,-24', 8, NIGHT, { outline: 1, fade: undefined });
  plate(layer, '88,-13 96,-12 103,-7 104,0 98,4 92,1 90,-5', 'leather', '#2a2030', 6, {
    gloss: 0.9,
    outline: 1.8,
    paint: (pen) => spot(pen, 99, -1, 4, 2.4, '#08040c', 1),
  });
}
