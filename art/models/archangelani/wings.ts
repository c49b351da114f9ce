// The archangel's wings.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { line_through, outline, place } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import type { Wing } from '../shared/feathers.ts';
import { gem, INNER } from './colours.ts';

/**
 * Each entry of `fan` is a feather's direction in degrees and its length. With y growing
 * downwards, 229 points up and to the left, and 104 almost straight down. The order matters:
 * `wing_plates` puts metal tips on the first four, which are the ones at the wing tip.
 */
export const NEAR_WING: Wing = {
  shoulder: [-6, -154],
  elbow: [-44, -178],
  wrist: [-66, -238],
  tip: [-100, -264],
  fan: [
    [229, 84],
    [219, 106],
    [209, 120],
    [199, 124],
    [188, 118],
    [176, 108],
    [163, 98],
    [149, 90],
    [135, 84],
    [120, 76],
    [104, 62],
  ],
  side: 1,
  size: 1,
};

/**
 * Opens to the other side, so its degrees rise from -52, up and to the right, to 70, down and to
 * the right. The first feather is again the one nearest the tip.
 */
export const FAR_WING: Wing = {
  shoulder: [24, -160],
  elbow: [44, -184],
  wrist: [57, -240],
  tip: [80, -266],
  fan: [
    [-52, 78],
    [-41, 94],
    [-30, 104],
    [-18, 104],
    [-6, 94],
    [5, 78],
    [16, 62],
    [28, 50],
    [40, 44],
    [54, 46],
    [70, 40],
  ],
  side: -1,
  size: 0.88,
};

/**
 * Metal plates along the arm of a wing, and metal tips on its first four feathers. The better ones are golden and carry
 * stones.
 */
export function wing_plates(
  layer: Layer,
  { shoulder, elbow, wrist, tip, size, fan }: Wing,
  jewelled: boolean,
) {
  const metal = jewelled ? '#f4c85a' : '#c4d0e4';
  const arm = line_through([shoulder, elbow, wrist, tip], 6);
  arm.forEach(([x, y], index) => {
    // The last point has no next one. The index is held at the end of the line so that the lookup
    // still finds a point.
    const [next_x, next_y] = arm[Math.min(arm.length - 1, index + 1)];
    const turn = index === arm.length - 1 ? 0 : Math.atan2(next_y - y, next_x - x);
    // The first five points, next to the shoulder, stay bare. The last has no direction of its own
    // and gets no plate either.
    if (index < 5 || index === arm.length - 1) return;
    draw_within(layer, place(x, y, turn, size), () => {
      paint_piece(layer, outline('-7,-8,1 6,-7 14,0,1 6,7 -7,8,1 -3,0'), {
        ...INNER,
        colour: metal,
        roundness: 6,
        relief_height: 2,
        relief: (pen) => stroke(pen, '-4,0 12,0', 2, RAISED, 1, [1, 0.2]),
      });
      // The plates start at index 5, so the stones sit at 6, 9, 12 and so on.
      if (jewelled && index % 3 === 0) gem(layer, 2, 0, 3.6);
    });
  });
  for (const [index, [degrees, length]] of fan.slice(0, 4).entries()) {
    const angle = (degrees * Math.PI) / 180;
    // The first feather grows from the very end of the arm and each further one from a point
    // closer to the shoulder.
    const [x, y] = arm[Math.max(0, arm.length - 1 - index)];
    // Sits at four fifths of the feather's length. For the first near feather, 84 long, that is
    // 67.2 from its root; the plate reaches 16 further, to 83.2, just short of the feather's end.
    draw_within(
      layer,
      place(x + Math.cos(angle) * length * 0.8, y + Math.sin(angle) * length * 0.8, angle, size),
      () =>
        paint_piece(layer, outline('-8,-6,1 6,-6 16,0,1 6,6 -8,6,1 -4,0'), {
          ...INNER,
          colour: metal,
          roundness: 5,
        }),
    );
  }
}
