import { expect, test, vi } from 'vitest';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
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

test('a large stack can leap to a cell that it otherwise only covers at the edge of its move zone', () => {
  open_field(12, 10);
  add_stack({ x: 2, y: 5, speed: 4, big: 1, traits: 'leap' });
  add_stack({ x: 6, y: 5, owner: 2, side: -1 });
  Object.assign(battle, { activeobj: 1, magicuse: 'leap', completed: true });
  show_current();
  const corner = cell_index(6, 6);
  expect(battle.wmap_a[corner]).toBe(-1);
  clearpole2();
  expect(battle.wmap_a[corner]).toBe(0);
});
