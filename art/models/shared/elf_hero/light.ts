// The magic of the elves: leaves of light that whirl around a green flame, rise, and spread over the ground.
import type { Point } from '../../../tools/shapes.ts';
import { outline } from '../../../tools/shapes.ts';
import { fill, type Pen } from '../../../tools/strokes.ts';
import { type DrawLight, light_run, orb, ring, type Size, sparks } from '../glow.ts';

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
const LIGHT = { glow: '#6fe06a', body: '#c8ff7a', heart: '#fffff0' };

function leaves(pen: Pen, half_width: number, half_height: number, count: number, turn: number) {
  for (let index = 0; index < count; index++) {
    const angle = turn + (index / count) * Math.PI * 2;
    const away = index % 2 ? 0.62 : 0.82;
    pen.save();
    pen.translate(Math.cos(angle) * half_width * away, Math.sin(angle) * half_height * away);
    pen.rotate(angle + 1.9);
    const size = Math.min(half_width, half_height) * 0.17 + 1;
    fill(
      pen,
      outline([
        [-size * 1.6, 0, 1],
        [0, -size * 0.7],
        [size * 1.6, 0, 1],
        [0, size * 0.7],
      ]),
      '#3f9a3e',
      0.95,
    );
    fill(
      pen,
      outline([
        [-size * 1.4, 0, 1],
        [0, -size * 0.4],
        [size * 1.4, 0, 1],
      ]),
      '#e8ffb0',
      0.95,
    );
    pen.restore();
  }
}

const draw: DrawLight = (pen, half_width, half_height, _, step) => {
  if (step < 2) {
    ring(pen, half_width, half_height, 9 - step * 2, LIGHT.glow, 0.9);
    ring(pen, half_width * 0.68, half_height * 0.68, 5, LIGHT.body, 0.7);
    leaves(pen, half_width, half_height, 14, step);
    return;
  }
  orb(pen, half_width * (step < 4 ? 0.95 : 0.8), half_height * (step < 4 ? 0.95 : 0.8), LIGHT);
  sparks(pen, half_width, half_height, 12, step / 5, LIGHT.glow);
  leaves(pen, half_width, half_height, step < 7 ? 12 : 6, step * 0.5);
};

export const elf_light = (at: Point) => light_run(34, SIZES, 'magia', at, draw);
