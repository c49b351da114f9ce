import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../battle/battle_object.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, getmap } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { add_stack, open_field, open_first_battle } from './army_fixture.ts';
import { show_current } from './move_zone.ts';

beforeEach(() => open_field(9, 8));

function zone_of(stack: BattleObject) {
  battle.activeobj = stack.obj_index;
  show_current();
  return {
    anchors: battle.wmap.filter((points) => points >= 0).length,
    cells: battle.map.filter((code) => code === cell_code.own || code === cell_code.zone).length,
  };
}

const points = (map: 'wmap' | 'wmap2' | 'wmap_a', ...cells: [x: number, y: number][]) =>
  cells.map(([x, y]) => battle[map][cell_index(x, y)]);

test('the first turn of the first battle', () => {
  open_first_battle();
  Object.assign(battle.obj[3], { x: 6, y: 5 });
  expect(zone_of(battle.obj[7])).toEqual({ anchors: 35, cells: 35 });
  expect(points('wmap', [2, 3], [6, 4], [5, 5], [5, 6], [5, 3], [1, 8])).toEqual([3.5, 0, 0.5, 0, 0.5, 1]);
  expect(points('wmap', [6, 3], [6, 6], [7, 4], [6, 5])).toEqual([-1, -1, -1, -1]);
  expect([getmap(6, 5), getmap(1, 2), getmap(1, 4)]).toEqual([210, 211, 200]);
  expect(points('wmap2', [1, 4], [2, 3])).toEqual([1, 3.5]);
});

test('a square stack covers four cells wherever it can stand', () => {
  expect(zone_of(add_stack({ x: 1, y: 1, big: 1 }))).toEqual({ anchors: 24, cells: 37 });
});
