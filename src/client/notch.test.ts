import { expect, test } from 'vitest';
import { notch_measures } from './notch.ts';

test.each([
  ['iPhone13,2', 47, 0],
  ['iPhone15,9', 66, 0], // known by its first eight characters
  ['iPhone12,8', 0, 20],
  ['iPhone10,1', 0, 20],
  ['iPhone19,1', 0, 20],
  ['iPhone9,1', 0, 20],
  ['iPod9,1', 0, 20],
  ['iPad13,4', 0, -20],
])('%s: width %i, top %i', (model, notch_width, notch_top) => {
  expect(notch_measures(model)).toEqual({ notch_width, notch_top });
});
