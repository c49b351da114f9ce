import { beforeEach, expect, test, vi } from 'vitest';

const dispelmagic = vi.hoisted(() => vi.fn());
vi.mock('./dispelmagic.ts', () => ({ dispelmagic }));
vi.mock('./effect_statistics.ts', () => ({ convertfromselfmagic: vi.fn() }));

import { battle } from '../battle/state.ts';
import { addself } from './addself.ts';

const running = { nowinit: 50, effect: 3 };

beforeEach(() => {
  vi.clearAllMocks();
  battle.magic = [];
  battle.magic[7] = { btr: running, brf: running };
});

test.each([
  { code: 'btr', time: 200, caster: 0, entry: { nowinit: 200, effect: 9 }, ended: [[7, 'btr', 3]] },
  { code: 'btr', time: 0, caster: 2, entry: 0, ended: [[7, 'btr', 3]] },
  { code: 'brf', time: 200, caster: 2, entry: { nowinit: 200, effect: 9, caster: 2 }, ended: [] },
  { code: 'new', time: 100000, caster: 0, entry: { nowinit: 100000, effect: 9 }, ended: [] },
])('$code for $time by $caster', ({ code, time, caster, entry, ended }) => {
  expect(addself(7, code, time, 9, caster)).toBeUndefined();
  expect(battle.magic[7][code]).toEqual(entry);
  expect(dispelmagic.mock.calls).toEqual(ended);
});

test('an object without effects can carry none', () => {
  expect(addself(8, 'btr', 100, 1)).toBe(false);
  expect(battle.magic[8]).toBeUndefined();
});
