import { beforeEach, expect, test } from 'vitest';
import { add_stack, open_field } from '../army_fixture.ts';
import { assign_cells, count_text } from './cell_content.ts';

beforeEach(() => open_field(9, 8));

test.each([
  ['', { nownumber: 12 }, '12'],
  ['', { nownumber: 0 }, ''],
  ['demonic', { nownumber: -1, maxnumber: 8, effects: { sum: 2 } }, '8'],
  ['hero', {}, ''],
  ['warmachine', {}, ''],
  ['', { effects: { nnm: 1 } }, ''],
])('count of "%s" %j', (traits, changes, expected) => {
  expect(count_text(add_stack({ traits, ...changes }))).toBe(expected);
});

test('cells follow what they show: after a turn only one is drawn anew', () => {
  expect(assign_cells(['b', 'a', 'c', 'a'], ['a', 'b', 'a', 'd'])).toEqual([1, 0, 3, 2]);
});
