import { beforeEach, expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field, open_first_battle } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { choose_strike } from './strike.ts';

beforeEach(() => open_field(9, 8));

/** Returns where the acting stack strikes from when the pointer is at (x, y) in the defender's cell, each 0 to 1. */
function strike_at(x: number, y: number, only_from?: { x: number; y: number }) {
  const defender = battle.obj[3];
  const place = { x: defender.x - 1 + x, y: defender.y - 1 + y };
  const strike = choose_strike(battle.obj[battle.activeobj], defender, place, only_from);
  return strike && [strike.from.x, strike.from.y, Math.round(strike.angle)];
}

test.each([
  [0.1, 0.5, [5, 5, 180]],
  [0.1, 0.1, [5, 4, 225]],
  [0.9, 0.5, [6, 4, 270]], // the right side is out of reach
  [0.9, 0.9, [5, 6, 135]],
])('first battle, skeletons pointed at (%d, %d)', (x, y, expected) => {
  open_first_battle();
  Object.assign(battle.obj[3], { x: 6, y: 5 });
  battle.activeobj = 7;
  show_current();
  expect(strike_at(x, y)).toEqual(expected);
});

test('a touch that pointed to a place before strikes from there, or not at all', () => {
  open_first_battle();
  Object.assign(battle.obj[3], { x: 6, y: 5 });
  battle.activeobj = 7;
  show_current();
  expect(strike_at(0.1, 0.5, { x: 5, y: 6 })).toEqual([5, 6, 135]);
  expect(strike_at(0.1, 0.5, { x: 7, y: 6 })).toBeUndefined();
});

test('a square stack strikes a square one from the side of the cell that is nearest to the pointer', () => {
  add_stack({ x: 1, y: 3, big: 1 });
  add_stack({ x: 9, y: 8 });
  add_stack({ owner: 2, side: -1, x: 5, y: 3, big: 1 });
  battle.activeobj = 1;
  show_current();
  expect(strike_at(0.05, 0.3)).toEqual([3, 2, 198]);
  expect(strike_at(0.05, 0.7)).toEqual([3, 3, 162]);
  expect(strike_at(0.05, 1.9)).toEqual([3, 5, 135]);
});
