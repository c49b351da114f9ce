// How far a movement has come, and how its speed changes on the way.
import { between } from './light.ts';

/** 0 up to frame `from`, 1 from frame `to` on, with an even rise between them. */
export const way = (frame: number, from: number, to: number) => between((frame - from) / (to - from));
/** Fast at first, then slow. */
export const landing = (share: number) => 1 - (1 - share) ** 2;
/** Slow at first, then fast. */
export const falling = (share: number) => share * share;
export const from_to = (from: number, to: number, share: number) => from + (to - from) * share;
/** 1 in frame `top`, near 0 a few frames before and after it. A larger `breadth` makes the swell last longer. */
export const swell = (frame: number, top: number, breadth: number) =>
  Math.exp(-((frame - top) ** 2) / breadth);

/**
 * The speed of blessings and curses after the hit, as a share of the normal one. Nothing in the battle waits for them
 * then, so they take their time and can be read even when the battle runs fast.
 */
export const LINGERING = 0.65;
