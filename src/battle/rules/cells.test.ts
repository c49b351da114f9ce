/*
 * Checks the covered cells and the possible anchors of four shapes, as joined text, so their order
 * counts too.
 */
import { expect, test } from 'vitest';
import { anchors_covering, covered_cells } from './cells.ts';

const text = (cells: { x: number; y: number }[]) => cells.map(({ x, y }) => `${x},${y}`).join(' ');

test.each([
  ['one cell', { big: 0, bigx: 0, bigy: 0 }, '4,4', '4,4'],
  ['a square', { big: 1, bigx: 0, bigy: 0 }, '4,4 4,5 5,4 5,5', '3,3 3,4 4,3 4,4'],
  ['two cells wide', { big: 0, bigx: 1, bigy: 0 }, '4,4 5,4', '3,4 4,4'],
  ['a building', { big: 0, bigx: 2, bigy: 1 }, '4,4 4,5 5,4 5,5 6,4 6,5', '2,3 2,4 3,3 3,4 4,3 4,4'],
])('%s', (_, shape, covered, anchors) => {
  const stack = { x: 4, y: 4, ...shape };
  expect(text(covered_cells(stack))).toBe(covered);
  // The stack doubles as the target cell 4,4: with `bigx` 2, anchor columns run from 2 to 4.
  expect(text(anchors_covering(stack, stack))).toBe(anchors);
});
