import { beforeEach, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../battle/state.ts';
import type { SpellSprite } from '../engine/figures/figure.ts';
import { get_obj_z } from './depth_key.ts';
import { type Changes, test_object } from './object_fixture.ts';

beforeEach(back_to_load_values);

/** What an object's number and column add. They only separate objects that would otherwise have the same depth. */
const small_parts = 7 / 1_000_000 + (14 - 3) / 50_000;

test.each<[string, number, Changes, number?]>([
  ['a stack', 40.5, {}],
  ['two rows high', 50.5, { big: 1 }],
  ['a building', 45.5, { big: 1, traits: 'building' }],
  ['the dead lie lower', 40 + 0.0002, { nownumber: 0 }],
  ['the big dead too', 40.25 + 0.0002, { nownumber: 0, big: 1 }],
  ['unless they act', 50.5, { nownumber: 0, big: 1, active: true }],
  ['behind the whole field', 40.5 - 140 + 0.0002, { nownumber: 0 }, 20],
  ['still objects', 40.501, { traits: 'statix' }],
  ['a fallen gate', 35 + 0.0002, { nownumber: 0, traits: 'gate' }],
  ['flying', 40.9, { traits: 'flyer', doing: 'walk2' }],
  ['a pit', -100, { traits: 'yama' }],
  ['on top', 150, { ontop: 1, traits: 'yama' }],
])('%s: %d', (_, expected, object, btype = 0) => {
  battle.btype = btype;
  const made = test_object(object);
  expect(get_obj_z(made, 4)).toBeCloseTo(expected + small_parts, 8);
  expect(made.z).toBeCloseTo(expected + small_parts, 8);
});

test('a query with `not_top` leaves the depth of an object on top as it is', () => {
  const object = test_object({ ontop: 1, z: 150 });
  expect(get_obj_z(object, 4, 1)).toBeCloseTo(40.5 + small_parts, 8);
  expect(object.z).toBe(150);
});

test('later dead lie above earlier ones, and stay there', () => {
  const first = test_object({ nownumber: 0 });
  const second = test_object({ obj_index: 8, nownumber: 0 });
  get_obj_z(first, 4, 1);
  get_obj_z(second, 4);
  get_obj_z(first, 4);
  expect([first.die_number, second.die_number, battle.die_number]).toEqual([1, 2, 2]);
});

test('spells lie before their row, demon gates behind it', () => {
  const depth = (spellname: string) => get_obj_z({ magic_spell: true, spellname } as SpellSprite, 4);
  expect(depth('fireball')).toBeCloseTo(40.7);
  expect(depth('demongate')).toBeCloseTo(40.3);
});
