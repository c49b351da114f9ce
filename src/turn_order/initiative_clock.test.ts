import { beforeEach, expect, test } from 'vitest';
import type { EffectEntry } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import { add_stack, open_field, open_first_battle } from './army_fixture.ts';
import { run_clock } from './initiative_clock.ts';
import { pass_time } from './initiative_tick.ts';

beforeEach(() => open_field(9, 8));

const entry = (nowinit: number, effect = 1): EffectEntry => ({ nowinit, effect });
const counters = () => battle.obj_array.map((number) => battle.obj[number].nowinit);

test('the opening of the first battle: everybody acts once, then the player', () => {
  open_first_battle();
  const order: (number | undefined)[] = [];
  for (let turn = 1; turn <= 5; turn++) {
    const next = run_clock(-1)!;
    order.push(next);
    if (turn < 5) battle.obj[next].nowinit += 100;
  }
  expect(order).toEqual([2, 1, 5, 3, 7]);
  expect(counters()).toEqual([65, 59, 80, 28, 70, 13, -7]);
});

test.each([
  ['slowed and brave', {}, [43, 36, 29, 19, 9, -1]],
  ['water flows freely through it', { waterflowsfreely: 1 }, [40, 30, 20, 10, 0]],
])('counters while effects end: %s', (_, traits, expected) => {
  const stack = add_stack({ nowinit: 50 });
  stack.traits = traits;
  battle.magic[1] = { slw: entry(25, 30), bre: entry(30) };
  const passed = expected.map(() => {
    pass_time([stack]);
    return stack.nowinit;
  });
  expect(passed).toEqual(expected);
  expect(battle.magic[1]).toEqual({ slw: 0, bre: 0 });
});

test('fractions of initiative', () => {
  add_stack({ nowinit: 25 });
  add_stack({ nowinit: 30, maxinit: 12.5 });
  expect(run_clock(-1)).toBe(2);
  expect(counters()).toEqual([-5, -7.5]);
});

test('among equals the first acts, and no time passes when a stack is ready', () => {
  add_stack({ nowinit: 0 });
  add_stack({ nowinit: 0 });
  battle.magic[1] = { fst: entry(20, 50) };
  expect([run_clock(-1), battle.init_was_changed]).toEqual([1, false]);
  expect(battle.magic[1]).toEqual({ fst: entry(20, 50) });
});

test('a frozen stack thaws while the others go on', () => {
  add_stack({ nowinit: 0 });
  add_stack({ nowinit: 50 });
  battle.magic[1] = { cld: entry(30) };
  expect(run_clock(-1)).toBe(1);
  expect([...counters(), battle.magic[1].cld]).toEqual([0, 20, 0]);
});

test.each([
  ['nobody is fast enough', { slw: entry(100_000, 100) }, {}],
  ['one is too slow, the other is held for good', { slw: entry(100_000, 100) }, { sta: entry(100_000) }],
  ['everybody is held for good', { par: entry(100_000) }, { sta: entry(100_000) }],
])('the clock stops when time changes nothing: %s', (_, first, second) => {
  add_stack();
  if (Object.keys(second).length) add_stack();
  battle.magic[1] = first;
  battle.magic[2] = second;
  expect(run_clock(-1)).toBe(0);
});

test('a stack that was slowed to a halt goes on when that ends', () => {
  add_stack({ nowinit: 20 });
  battle.magic[1] = { slw: entry(30, 100) };
  expect(run_clock(-1)).toBe(1);
  expect(battle.obj[1].nowinit).toBe(0);
});

test('stances end with the turn of their stack', () => {
  add_stack({ nowinit: 0 });
  battle.magic[1] = { bsr: entry(500), def: entry(500, 30) };
  run_clock(0);
  expect(battle.magic[1]).toEqual({ bsr: entry(500), def: 0 });
  run_clock(-1);
  expect(battle.magic[1]).toEqual({ bsr: 0, def: 0 });
});

test('hypnosis ends: the hypnotist goes free with the next tick', () => {
  add_stack({ nowinit: 30 });
  add_stack({ nowinit: 40, maxinit: 30 });
  battle.magic[1] = { hyp: entry(10, 50), hy3: entry(100_000, 2) };
  battle.magic[2] = { hy2: entry(100_000) };
  expect(run_clock(-1)).toBe(2);
  expect(battle.magic).toEqual([undefined, { hyp: 0, hy3: 0 }, { hy2: 0 }]);
});

test.each([
  ['leaders spur those beside them, once', 'commandingpresence', {}, { initaddon2: 1, initmod2: 1 }],
  ['the song of enemies slows, once', 'songtimes', { side: -1 }, { initaddon2: 0, initmod2: 0.8 }],
  ['eclipses of two kinds', 'eclipse', { id: 5 }, { initaddon2: 2, initmod2: 1 }],
])('%s', (_, ability, changes, expected) => {
  Object.assign(battle, { commandingpresence: true, songtimes: true });
  add_stack({ x: 3, y: 4, big: 1, id: 4, traits: 'eclipse' });
  add_stack({ x: 5, y: 6, traits: ability, ...changes });
  add_stack({ x: 2, y: 3, traits: ability, ...changes });
  run_clock(-1);
  expect(battle.obj[1]).toMatchObject(expected);
});
