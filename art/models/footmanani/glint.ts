// A flash that runs along the blade: a spark at the guard, a star in the middle, a burst, and its last gleam.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { outline } from '../../tools/shapes.ts';
import { fill, spot } from '../../tools/strokes.ts';
import { HAND, SWORD_LEAN } from './arms.ts';

/** For each step: the distance from the hand, and half the width and height of the star. */
const STEPS = [
  [30, 9, 10],
  [62, 31, 28],
  [88, 57, 49],
  [100, 36, 31],
] as const;

export function glint(layer: Layer, step: 0 | 1 | 2 | 3) {
  const [away, width, height] = STEPS[step];
  draw_on(layer, (pen) => {
    pen.translate(HAND[0] + Math.sin(SWORD_LEAN) * away, HAND[1] - Math.cos(SWORD_LEAN) * away);
    // The rays lie across and along the blade.
    pen.rotate((-140 * Math.PI) / 180);
    spot(pen, 0, 0, width * 0.6, height * 0.6, '#bcd8ff', 0.8);
    const star = outline([
      [0, -height, 1],
      [width * 0.08, -height * 0.08],
      [width, 0, 1],
      [width * 0.08, height * 0.08],
      [0, height, 1],
      [-width * 0.08, height * 0.08],
      [-width, 0, 1],
      [-width * 0.08, -height * 0.08],
    ]);
    fill(pen, star, '#ffffff', 0.95);
    spot(pen, 0, 0, width * 0.22, height * 0.22, '#ffffff', 1);
  });
}
