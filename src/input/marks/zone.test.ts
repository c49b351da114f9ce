import { expect, test, vi } from 'vitest';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { clearpole2 } from './zone.ts';

const { point_at_stacks } = vi.hoisted(() => ({ point_at_stacks: vi.fn() }));
vi.mock('../../playback/hint_arrows/hint_arrows.ts', () => ({ point_at_stacks }));

test('a beginner is shown whom to raise, but no longer while the raising plays', () => {
  open_field(12, 10);
  const stack = { traits: 'alive', maxhealth: 10, nowhealth: 10, maxnumber: 5 };
  add_stack({ ...stack, x: 2, y: 2, nownumber: 5 });
  const wounded = add_stack({ ...stack, x: 6, y: 5, nownumber: 3 });
  Object.assign(battle, { activeobj: 1, magicuse: 'resurrection', magic_book_hints: true });
  for (const completed of [true, false]) {
    battle.completed = completed;
    clearpole2();
  }
  expect(point_at_stacks.mock.calls).toEqual([[[wounded]]]);
});
