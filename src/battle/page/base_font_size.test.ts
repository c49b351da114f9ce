import { expect, test } from 'vitest';
import { base_font_size } from './base_font_size.ts';

test.each([
  { window: [800, 360], pixel_ratio: 3, touch: true, size: 15 },
  { window: [800, 200], pixel_ratio: 3, touch: true, size: 10 },
  { window: [844, 390], pixel_ratio: 3, touch: false, size: 16 },
  { window: [640, 360], pixel_ratio: 1, touch: false, size: 12 },
])('$window at ratio $pixel_ratio, touch $touch: $size px', ({ window, pixel_ratio, touch, size }) => {
  const sides = window as [number, number];
  expect(base_font_size({ inner: sides, outer: sides, pixel_ratio, touch })).toBe(size);
});
