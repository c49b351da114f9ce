// Neck, breast and belly, with a mane and a string of teeth.
import { draw_on, type Layer } from '../../tools/painting.ts';
import type { Point } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { furrow, muscle, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { HAIR, HIDE, PAINT } from './colours.ts';

/**
 * Paints from the skin outwards: the trunk, the mane over it, then the cord and its teeth. Each
 * layer hides the roots or edges of the one before, so the order matters.
 */
export function chest(layer: Layer) {
  // Neck and hump of the shoulders, breast, belly.
  piece(
    layer,
    '-17,-131 -14,-144 -4,-151 10,-154 24,-151 34,-144 39,-133 38,-120 33,-108 29,-96 27,-87 6,-85 -12,-87 -13,-98 -17,-114',
    {
      ...skin(HIDE),
      roundness: 16,
      relief_height: 7,
      relief_blur: 1.2,
      relief: (pen) => {
        muscle(pen, '-2,-131 10,-127 21,-130', 19, 0.9);
        muscle(pen, '28,-130 34,-128 40,-131', 14, 0.8);
        furrow(pen, '25,-146 24,-132 24,-119', 2.6, 0.9);
        furrow(pen, '-8,-121 4,-116 16,-117 24,-120 34,-117 40,-121', 3, 1);
        furrow(pen, '23,-116 22,-100 20,-84', 2.4, 0.8);
        // Each row is two furrows that meet at x 22, beside the long furrow down the belly, with a
        // swelling 4 above each. For y -99 the left one runs from 10,-100 through 16,-97.6 to
        // 22,-99. The right half is smaller.
        for (const y of [-108, -99, -90]) {
          furrow(pen, [`10,${y - 1}`, `16,${y + 1.4}`, `22,${y}`].join(' '), 1.8, 0.7);
          furrow(pen, [`22,${y}`, `27,${y + 1.2}`, `32,${y - 1}`].join(' '), 1.8, 0.6);
          spot(pen, 16, y - 4, 6, 4, RAISED, 0.7);
          spot(pen, 27, y - 4, 4.4, 4, RAISED, 0.6);
        }
        for (const y of [-114, -107, -100]) furrow(pen, `-9,${y - 3} -2,${y + 1} 5,${y + 5}`, 2, 0.5);
        muscle(pen, '-16,-126 -15,-112 -10,-98', 8, 0.7);
        muscle(pen, '-12,-146 2,-150 14,-146', 9, 0.6);
      },
      paint: (pen) => {
        spot(pen, 2, -136, 18, 9, HIDE.light, 0.6);
        spot(pen, 34, -134, 8, 8, HIDE.light, 0.5);
        // Darkens the skin where the locks of the mane begin, so that no bright green shows
        // between their roots.
        spot(pen, 28, -150, 18, 9, '#3c4a22', 0.8);
        weather(pen, [-14, -140, 36, -86], HIDE, 34, 2);
        // Each entry gives x, top and bottom of a stripe. The first goes from 1,-134 through
        // 4,-123 to 3,-112: the shift of 3 and then 2 bends it over the breast.
        for (const [x, from, to] of rows('1,-134,-112 8,-136,-108 15,-135,-110'))
          stroke(pen, `${x},${from} ${x + 3},${(from + to) / 2} ${x + 2},${to}`, 3, PAINT, 0.8, [0.8, 0.2]);
      },
    },
  );
  // The outer lock comes first and each later one starts a little further right, overlapping its
  // neighbour. Their ends lie at different heights, from -120 to -110, which keeps the edge
  // ragged.
  for (const [points, width] of [
    ['24,-152 4,-156 -9,-144 -13,-118', 10],
    ['26,-150 6,-153 -5,-140 -8,-110', 10],
    ['27,-148 10,-150 0,-138 -4,-116', 9],
    ['28,-146 14,-147 5,-136 2,-112', 9],
    ['29,-144 18,-143 10,-134 8,-120', 8],
  ] as const)
    clump(layer, points, width, HAIR, {
      tip: '#6a5a68',
      root: '#1f1a28',
      outline: 0.7,
      fade: undefined,
      shadow: 0.5,
    });
  // A string of teeth.
  const string = [
    [6, -143],
    [12, -137],
    [19, -133.6],
    [26, -133],
    [33, -135.4],
    [38, -140],
  ] as const;
  // The pairs are read-only through `as const`, so a new Point is made from each. The cord goes
  // down before the teeth, which then hang over it.
  draw_on(layer, (pen) =>
    stroke(
      pen,
      string.map(([x, y]): Point => [x, y]),
      1.6,
      '#3a1d14',
      1,
      [1, 1],
    ),
  );
  // The teeth are alternately 6 and 8.6 long, and start 1 above the cord. The slice takes six
  // points, so a seventh would lengthen the cord but get no tooth.
  string.slice(0, 6).forEach(([x, y], index) => {
    const long = 6 + (index % 2) * 2.6;
    piece(
      layer,
      `${x - 2},${y - 1} ${x + 2},${y - 1} ${x + 1.6},${y + long * 0.6} ${x + 0.6},${y + long},1 ${x - 1.4},${y + long * 0.55}`,
      {
        material: 'bone',
        colour: '#f0e4b8',
        roundness: 1.6,
        outline: 0.7,
        shadow: 0.5,
        shadow_blur: 0.8,
      },
    );
  });
}
