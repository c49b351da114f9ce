import { beforeEach, expect, test } from 'vitest';
import { cell_index } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { empty_field, stack } from '../forecast/stack_fixture.ts';
import { check_possible_attack, checkthrower } from './turn_options.ts';

beforeEach(() => {
  empty_field();
  battle.activeobj = 1;
});

test('a thrower throws the cowards beside it', () => {
  const thrower = stack(1, 5, 5, { traits: 'goblinthrower' });
  stack(2, 6, 5, { traits: 'cowardice', nownumber: 12 });
  stack(3, 4, 4, { traits: 'cowardice', nownumber: 7 });
  stack(4, 4, 5, { traits: 'cowardice', id: 777 });
  checkthrower(1);
  expect([thrower.shots, thrower.traits.shooter]).toEqual([19, 3]);
  battle.mapobj.fill(0);
  checkthrower(1);
  expect([thrower.shots, thrower.traits.shooter]).toEqual([0, 0]);
});

test('a shooter may strike whom it can reach, unless an enemy holds it', () => {
  stack(1, 5, 5);
  stack(2, 6, 5, { owner: 2, traits: 'warmachine' });
  stack(3, 9, 5, { owner: 2 });
  battle.wmap_a[cell_index(8, 4)] = 0;
  expect(check_possible_attack()).toBe(true);
  const held_by = stack(4, 5, 6, { owner: 2 });
  expect(check_possible_attack()).toBe(false);
  held_by.traits.building = 1;
  expect(check_possible_attack()).toBe(true);
  battle.wmap_a = [];
  expect(check_possible_attack()).toBe(false);
});
