import { expect, test } from 'vitest';
import { type Ground, own_rows, start_zone } from './start_zone.ts';

const plain: Ground = {
  ...{ btype: 21, winter: '', columns: 12, rows: 12, army: 1, armies: 1 },
  ...{ tactics: 0, camp_mirror: 0, fullinsert: 0, is_built_up: (x, y) => x === 1 && y === 1 },
};

/**
 * Describes a zone as "columns by rows: number of cells". Fewer cells than columns times rows mean that it has gaps.
 */
function extent(changes: Partial<Ground>): string {
  const ground = { ...plain, ...changes };
  const zone = start_zone(ground);
  const cells: [number, number][] = [];
  for (let x = 1; x <= ground.columns; x++) {
    for (let y = 1; y <= ground.rows; y++) if (zone(x, y)) cells.push([x, y]);
  }
  if (!cells.length) return 'none';
  const range = (axis: 0 | 1) => {
    const places = cells.map((cell) => cell[axis]);
    return `${Math.min(...places)}-${Math.max(...places)}`;
  };
  return `${range(0)} by ${range(1)}: ${cells.length}`;
}

const wide = { tactics: 1 } as const;

test.each<[string, Partial<Ground>, string]>([
  ['at the left edge', {}, '1-2 by 1-12: 24'],
  ['at the right edge', { army: 2, ...wide }, '10-12 by 1-12: 36'],
  ['sides exchanged', { camp_mirror: 1 }, '11-12 by 1-12: 24'],
  ['the second army of a side', { army: 3, armies: 2, rows: 10 }, '1-2 by 6-10: 10'],
  ['all rows for it', { army: 3, armies: 2, fullinsert: 1 }, '1-2 by 1-12: 24'],
  ['in a corner', { btype: 1, army: 2 }, '9-12 by 9-12: 16'],
  ['in a wide corner', { btype: 17, army: 4, ...wide }, '8-12 by 1-5: 25'],
  ['above a castle', { btype: 24, army: 3, ...wide }, '5-8 by 1-5: 20'],
  ['right of a castle', { btype: 24, army: 2 }, '9-12 by 9-12: 16'],
  ['around survivors', { btype: 4 }, '1-12 by 1-12: 48'],
  ['survivors', { btype: 4, army: 4 }, '5-8 by 9-12: 16'],
  ['around a caravan', { btype: 26 }, '1-12 by 1-12: 56'],
  ['widely around a caravan', { btype: 26, ...wide }, '1-12 by 1-12: 80'],
  ['a caravan', { btype: 26, army: 2 }, '5-8 by 5-8: 16'],
  ['a wide caravan', { btype: 26, army: 2, ...wide }, '4-9 by 4-9: 36'],
  ['an upper half around a caravan', { btype: 26, armies: 2 }, '1-12 by 1-7: 28'],
  ['an adventure on a field of 18 by 18', { btype: 142, columns: 18, rows: 18, army: 2 }, '8-11 by 8-11: 16'],
  ['an adventure elsewhere', { btype: 142 }, '1-2 by 1-12: 24'],
  ['pirates', { btype: 115, army: 3 }, '11-12 by 1-12: 24'],
  ['an army without a place among pirates', { btype: 115, army: 2 }, 'none'],
  ['a village, but not its houses', { btype: 119 }, '1-5 by 1-12: 59'],
  ['an arena', { winter: 'arena8', army: 3, rows: 16 }, '7-12 by 11-16: 36'],
  ['a fifth army in the arena', { winter: 'arena8', army: 5 }, 'none'],
])('%s', (_, changes, expected) => expect(extent(changes)).toBe(expected));

test('armies of a side share the rows', () => {
  expect([1, 3, 5].map((army) => own_rows({ army, armies: 3, rows: 10 }))).toEqual([
    [1, 3],
    [4, 6],
    [7, 10],
  ]);
});
