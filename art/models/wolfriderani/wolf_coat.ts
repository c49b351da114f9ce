// The coat of the wolf: dark back, grey flank, pale legs, cream cheeks. These four tones can still be told apart at a
// distance.
import { mix } from '../../tools/colour.ts';
import { layered_noise } from '../../tools/random.ts';
import type { Lie } from '../shared/pelt.ts';

/** Width of the outlines on the head, which is drawn larger than it appears. */
export const LINE = 1.9;
export const DARK = '#2e354e';

export const GREY = '#7c879f';

export const PALE = '#c3bfbd';

export const CREAM = '#ead2aa';

/**
 * Returns the colour of the coat at a point, from the dark back over the grey flank to the pale belly. `top` and
 * `bottom` are heights of the trunk.
 */
export const coat = (top: number, bottom: number) => (x: number, y: number) => {
  const t = (y - top) / (bottom - top) + (layered_noise(x / 14 + 9, y / 14) - 0.5) * 0.5;
  if (t < 0.5) return mix(DARK, GREY, Math.max(0, t / 0.5) ** 1.6);
  return mix(GREY, PALE, Math.min(1, (t - 0.5) / 0.45));
};

export const leg_coat = (x: number, y: number) =>
  mix(
    mix(GREY, PALE, Math.min(1, Math.max(0, (y + 74) / 34))),
    CREAM,
    0.25 + 0.4 * (layered_noise(x / 8, y / 8) - 0.2),
  );

export const shifted = (lie: Lie, x: number): Lie => lie.map(([at, y, angle]) => [at + x, y, angle]);
