import { beforeEach, expect, test } from 'vitest';
import { init_combat_data } from '../battle/start/init_combat_data.ts';
import { battle } from '../battle/state.ts';
import { checkwall, checkwall2, line_cells } from './line_of_fire.ts';
import { empty_field, stack } from './stack_fixture.ts';

beforeEach(empty_field);

test.each([
  [
    [1, 1, 4, 2],
    [
      [2, 1],
      [3, 2],
      [4, 2],
    ],
  ],
  [
    [1, 1, 3, 2],
    [
      [2, 2],
      [3, 2],
    ],
  ],
  [
    [3, 2, 1, 1],
    [
      [2, 2],
      [1, 1],
    ],
  ],
  [
    [2, 1, 3, 5],
    [
      [2, 2],
      [3, 3],
      [3, 4],
      [3, 5],
    ],
  ],
  [[2, 1, 2, 1], []],
])('the line %j', ([x1, y1, x2, y2], cells) => {
  expect([...line_cells(x1, y1, x2, y2)]).toEqual(cells);
});

test('walls stand in the way, other blocked cells do not', () => {
  battle.walls[3][1] = 1;
  battle.walls[3][2] = 2;
  expect([checkwall(1, 1, 3, 1), checkwall(1, 2, 4, 2), checkwall(3, 1, 5, 1)]).toEqual([true, false, false]);
});

test('stones block to the right of the shooter, and everywhere across the diagonal', () => {
  stack(1, 5, 5);
  for (const [i, x] of [3, 5, 8].entries()) stack(2 + i, x, 3 + i, { traits: 'stone' });
  stack(6, 8, 7, { traits: 'stone crystal' });
  const blocked = () => [
    checkwall2(5, 5, 3, 3, 1),
    checkwall2(5, 5, 5, 3, 1),
    checkwall2(5, 5, 8, 5, 1),
    checkwall2(5, 5, 8, 7, 1),
  ];
  expect(blocked()).toEqual([false, false, true, false]);
  battle.btype = 118;
  battle.lastturn++;
  expect(blocked()).toEqual([true, true, true, false]);
});

test('a second battle asks anew', () => {
  const asked = () => {
    stack(1, 5, 5);
    stack(2, 8, 5, { traits: battle.warid ? '' : 'stone' });
    return checkwall2(5, 5, 8, 5, 1);
  };
  expect(asked()).toBe(true);
  init_combat_data('');
  battle.warid = 1;
  expect(asked()).toBe(false);
});
