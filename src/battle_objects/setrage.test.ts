import { beforeEach, expect, test } from 'vitest';
import { status_values } from '../battle/battle_object.ts';
import { back_to_load_values } from '../battle/state.ts';
import { type Changes, test_object } from './object_fixture.ts';
import { setrage } from './setrage.ts';

beforeEach(back_to_load_values);

/** Makes a stack of ten creatures with 10 health each. */
const stack = (obj_index: number, changes: Changes) =>
  test_object({
    ...{ ...status_values(), obj_index, nownumber: 10, maxhealth: 10, nowhealth: 10, realhealth: 10 },
    ...changes,
  });

const levels = [0, 1, 2, 3];

test.each([
  [14, 'noretalation', [0, 0, 0, 2]],
  [329, 'treachery', [1, 1, 0, 0]],
  [332, 'spmult', [0, 0, 2, 2]],
  [860, 'spmult', [0, 2, 2, 2]],
  [700, 'noretalation', [1, 1, 1, 1]],
])('creature %d: %s by level', (id, ability, expected) => {
  const raging = stack(1, { id, traits: ability });
  const values = levels.map((level) => {
    setrage(1, level);
    return raging.traits[ability];
  });
  expect(values).toEqual(expected);
});

test('statistics add up, health moves by the difference', () => {
  const raging = stack(1, { id: 24, maxhealth: 30, nowhealth: 12, realhealth: 30 });
  const after = (level: number) => {
    setrage(1, level);
    const { maxhealth, nowhealth, realhealth, ragedefence, rageattack, ragedamage, rageinit } = raging;
    return [maxhealth, nowhealth, realhealth, ragedefence, rageattack, ragedamage, rageinit];
  };
  expect(after(1)).toEqual([40, 22, 40, 4, 0, 0, 0]);
  expect(after(3)).toEqual([40, 22, 40, 4, 1, 2, 1]);
  expect(after(0)).toEqual([30, 12, 30, 0, 0, 0, 0]);
});

test('a wounded creature survives the end of its rage, the dead keep their health', () => {
  const wounded = stack(1, { id: 30, nowhealth: 5, ragehp: 15 });
  setrage(1, 2);
  expect(wounded.nowhealth).toBe(1);
  const dead = stack(2, { id: 24, nownumber: 0 });
  setrage(2, 1);
  expect([dead.ragehp, dead.maxhealth]).toEqual([10, 10]);
});
