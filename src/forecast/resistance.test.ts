import { beforeEach, expect, test } from 'vitest';
import { battle } from '../battle/state.ts';
import type { Changes } from '../battle_objects/object_fixture.ts';
import { getattackimmune, magicmod } from './resistance.ts';
import { empty_field, stack } from './stack_fixture.ts';

beforeEach(empty_field);

test.each<[element: string, strength: number, percent: number, target: Changes, hero?: Changes['effects']]>([
  ['fire', 1, 0, { traits: 'ifire' }],
  ['fire', 0.1, 90, { traits: 'ifire' }],
  ['cold', 1, 100, { traits: 'ifire' }],
  ['air', 1, 30, { effects: { ant: 40, rn0: 1 } }],
  ['neutral', 1, 100, { traits: 'immunity', effects: { ant: 40 } }],
  ['other', 0.1, 90, { traits: 'immunity' }],
  ['earth', 1, 0, { traits: 'immunity' }],
  ['air', 0.1, 72, {}, { _da: 20, air: 100, _dw: 50 }], // the ward counts fully
  ['water', 1, 70, { traits: 'auraofres' }],
])('%s at strength %d: %d percent', (element, strength, percent, target, hero = {}) => {
  stack(1, 5, 5);
  stack(2, 6, 5, { owner: 2, ...target });
  stack(12, 0, 1, { owner: 2, traits: 'hero', effects: hero });
  expect(getattackimmune(1, 2, element, '', strength)).toBeCloseTo(percent);
});

test('lightning, perks and elemental shares', () => {
  stack(1, 5, 5);
  stack(2, 6, 5, { owner: 2, traits: 'ilighting' });
  expect(getattackimmune(1, 2, 'air', 'lighting')).toBe(0);
  expect([magicmod(1, 2, 0, 0, 0, 0, 0.1), magicmod(1, 2, 0.1, 0, 0, 0, 0.1)]).toEqual([1, 1.1]);
  battle.perks[2] = [2 ** 23, 2 ** 3, 0, 2 ** 6 + 2 ** 24, 0, 0, 0, 0]; // protection, magic proof, sapped magic, bless
  expect(getattackimmune(1, 2, 'air', '')).toBeCloseTo(0.8 ** 3 * 96);
});
