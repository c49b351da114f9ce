/*
 * Packs two fixed and four free rectangles into a small atlas, then counts for each pixel how many
 * places cover it, so an overlap anywhere fails.
 */
import { expect, test } from 'vitest';
import { pack, type Rectangle } from './atlas_packer.ts';

test('fixed rectangles stay, the others find room without touching them', () => {
  const fixed = [
    { x: 30, y: 0, width: 20, height: 40 },
    { x: 0, y: 50, width: 40, height: 10 },
  ];
  // The third spans the full width, so it fits only below both fixed ones, at y 60, and reaches
  // down to 72.
  const free = [
    { width: 30, height: 50 },
    { width: 20, height: 8 },
    { width: 50, height: 12 },
    { width: 10, height: 10 },
  ];
  const { places, width, height } = pack([...fixed, ...free], 50, 80);
  expect(places.slice(0, 2)).toEqual(fixed);
  expect([width, height <= 80]).toEqual([50, true]);
  const covers = ({ x, y, width: across, height: down }: Rectangle, column: number, row: number) =>
    column >= x && column < x + across && row >= y && row < y + down;
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      expect(places.filter((place) => covers(place, column, row)).length).toBeLessThan(2);
    }
  }
});
