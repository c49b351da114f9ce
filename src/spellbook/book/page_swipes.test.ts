import { expect, test } from 'vitest';
import { turns_page } from './page_swipes.ts';

const frame = 16; // ms

let start = 0;

/** A swipe on a touchpad, in steps of a wheel: it grows while the finger moves, and then fades for almost a second. */
const rise = [0.02, 0.08, 0.2, 0.5, 0.8, 1, 1];
const swipe = [...rise, ...Array.from({ length: 50 }, (_, i) => 0.93 ** i)];
const joined = swipe.map((steps, i) => (i % 5 ? steps : steps * 2)); // by a browser that draws slowly

test.each([
  ['five quick steps of a mouse wheel', [1, 1, 1, 1, 1], 5],
  ['a swipe', swipe, 1],
  ['a swipe on a busy page', joined, 1],
  ['a slow stroke', Array.from({ length: 60 }, (_, i) => [0.02, 0.08, 0.16][i % 3]), 1],
  ['a second swipe while the first still fades', [...swipe.slice(0, 30), ...swipe], 2],
  ['a swipe forward and one back', [...swipe, ...swipe.map((steps) => -steps)], 2],
])('%s: the book turns as many pages as are meant', (_name, turns, pages) => {
  start += 10_000; // long after the last case
  expect(turns.filter((steps, i) => turns_page(steps, start + i * frame))).toHaveLength(pages);
});
