// For figures whose feet do not walk below the middle of the body: they are seen half from the front, so that their
// hips lie apart on the picture, or their legs are those of beasts.
import type { Foot } from './feet.ts';

/** A foot that walks below its own hip, so many pixels before (or, below 0, behind) the middle of the body. */
export const below_its_hip = (foot: Foot, x: number): Foot => ({
  ...foot,
  ankle: [foot.ankle[0] - x, foot.ankle[1]],
});
