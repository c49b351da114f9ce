// For figures whose feet don't walk under the middle of the body. Either they are seen half from the front, so that
// their hips lie apart on the picture, or they have the legs of beasts.
import type { Foot } from './feet.ts';

/**
 * A foot that walks under its own hip. `x` is its distance from the middle of the body in pixels, positive towards the
 * front.
 */
export const below_its_hip = (foot: Foot, x: number): Foot => ({
  ...foot,
  ankle: [foot.ankle[0] - x, foot.ankle[1]],
});
