// The magic of the elves: leaves of light that whirl around a green flame, rise, and spread over the ground.
import type { Point } from '../../../tools/shapes.ts';
import { outline } from '../../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../../tools/strokes.ts';
import { type DrawLight, light_run, orb, rays, ring, type Size, sparks, wake } from '../glow.ts';
import { star } from '../robes/cloth.ts';

const SIZES: readonly Size[] = [
  [167, 61],
  [135, 50],
  [104, 167],
  [72, 135],
  [105, 104],
  [84, 81],
  [63, 60],
  [54, 54],
  [56, 56],
  [56, 56],
  [56, 56],
  [56, 55],
];
const LIGHT = { glow: '#5fe070', body: '#c8ff7a', heart: '#fffff0' };
const GOLDEN = '#ffe68a';

/** Draws a leaf of light with its tip to the right. */
function leaf(pen: Pen, size: number) {
  const blade = (length: number, width: number) =>
    outline([
      [-size * length, 0, 1],
      [-size * 0.2, -size * width],
      [size * length * 1.15, 0, 1],
      [-size * 0.2, size * width],
    ]);
  spot(pen, 0, 0, size * 2, size * 1.4, LIGHT.body, 0.7);
  fill(pen, blade(1.5, 0.72), '#1f8a4a', 0.95);
  fill(pen, blade(1.25, 0.46), '#8cf06a', 0.95);
  stroke(
    pen,
    [[-size * 1.4, 0] as const, [size * 1.3, 0] as const],
    size * 0.24,
    '#fffff0',
    0.95,
    [0.6, 0.1],
  );
}

/** Draws leaves that whirl outwards, each with its wake. */
function leaves(pen: Pen, half_width: number, half_height: number, count: number, turn: number) {
  const largest = Math.min(half_width, half_height) * 0.17 + 1;
  for (let index = 0; index < count; index++) {
    const angle = turn + (index / count) * Math.PI * 2;
    const away = [0.84, 0.5, 0.7][index % 3];
    const size = largest * (0.55 + away * 0.5);
    const at = (back: number): Point => [
      Math.cos(angle - back) * half_width * away * (1 - back * 0.45),
      Math.sin(angle - back) * half_height * away * (1 - back * 0.45),
    ];
    const [x, y] = at(0);
    const [behind_x, behind_y] = at(0.1);
    const way = [at(1), at(0.66), at(0.33), at(0)];
    stroke(pen, way, size * 0.5, index % 2 ? GOLDEN : LIGHT.body, 0.5, [0, 0.6]);
    stroke(pen, way, size * 0.16, '#ffffff', 0.7, [0, 0.6]);
    pen.save();
    pen.translate(x, y);
    pen.rotate(Math.atan2(y - behind_y, x - behind_x));
    leaf(pen, size);
    pen.restore();
  }
}

/** Draws the green flame in the middle, around which the leaves whirl. */
function seed(pen: Pen, half_width: number, half_height: number, turn: number) {
  spot(pen, 0, 0, half_width, half_height, LIGHT.glow, 0.85);
  rays(pen, half_width * 0.9, half_height * 0.9, 14, turn, LIGHT.body, 0.4);
  rays(pen, half_width * 0.6, half_height * 0.6, 10, -turn, GOLDEN, 0.5);
  orb(pen, half_width * 0.46, half_height * 0.46, LIGHT);
  star(pen, 0, 0, Math.min(half_width, half_height) * 0.62, '#ffffff', 4, 0.13);
}

/** Draws the wreath that spreads over the ground at the end. */
function wreath(pen: Pen, half_width: number, half_height: number, step: number) {
  spot(pen, 0, 0, half_width, half_height, LIGHT.glow, 0.4);
  rays(pen, half_width * 0.9, half_height * 0.9, 20, step * 0.2, LIGHT.body, 0.35);
  ring(pen, half_width, half_height, 8 - step * 2, LIGHT.glow, 0.9);
  ring(pen, half_width * 0.66, half_height * 0.66, 4, GOLDEN, 0.8);
  leaves(pen, half_width, half_height, 12, step * 0.3);
}

const draw: DrawLight = (pen, half_width, half_height, _, step) => {
  if (step < 2) wreath(pen, half_width, half_height, step);
  else {
    // In tall pictures the light rises above the hand, so that his face stays clear.
    const tall = half_height > half_width * 1.2;
    const height = tall ? half_height * 0.64 : half_height;
    pen.save();
    pen.translate(0, height - half_height);
    seed(pen, half_width, height, step * 0.3);
    leaves(pen, half_width, height, step < 7 ? 9 : 6, step * 0.5);
    pen.restore();
  }
  sparks(pen, half_width, half_height, 14, step / 5, GOLDEN);
};

export const elf_light = (at: Point) => light_run(34, SIZES, 'magia', at, draw);

/** Draws the light around a flying arrow: two threads that wind around its shaft, and a glint at its head. */
export function arrow_light(pen: Pen, half_width: number, half_height: number) {
  wake(pen, half_width, half_height, LIGHT.glow, 0.85);
  for (const [side, colour] of [
    [1, GOLDEN],
    [-1, LIGHT.body],
  ] as const) {
    const thread = Array.from({ length: 13 }, (_, step): Point => {
      const share = step / 12;
      return [
        half_width * (share * 1.7 - 0.92),
        side * half_height * 0.62 * Math.sin(share * 9) * (1.1 - share),
      ];
    });
    stroke(pen, thread, 3.4, colour, 0.8, [0, 0.3]);
    stroke(pen, thread, 1.2, '#ffffff', 0.9, [0, 0.3]);
  }
  const tip = half_width * 0.72;
  spot(pen, tip, 0, half_width * 0.26, half_height * 0.9, LIGHT.body, 0.9);
  star(pen, tip, 0, half_height * 0.8, '#ffffff', 4, 0.13);
}
