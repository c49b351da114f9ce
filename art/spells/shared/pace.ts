// How far something has come on its way, and how fast it goes there.
import { between } from './light.ts';

/** 0 in frame `from`, 1 in frame `to`, straight on between them. */
export const way = (frame: number, from: number, to: number) => between((frame - from) / (to - from));
/** Fast at first, then slow. */
export const landing = (share: number) => 1 - (1 - share) ** 2;
/** Slow at first, then fast. */
export const falling = (share: number) => share * share;
export const from_to = (from: number, to: number, share: number) => from + (to - from) * share;
/** 1 in frame `top`, 0 a few frames before and after it; a larger `breadth` takes longer. */
export const swell = (frame: number, top: number, breadth: number) =>
  Math.exp(-((frame - top) ** 2) / breadth);

/** After the hit nobody waits for a blessing or a curse: it takes its time, to be read at the fast speeds, too. */
export const LINGERING = 0.65;
