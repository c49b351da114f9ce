import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, getmap } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { add_stack, open_field, open_first_battle } from './army_fixture.ts';
import { showposway } from './hovered_zone.ts';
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

/** Seven cells of the first row. */
const row = (map: number[]) => map.slice(cell_index(1, 1), cell_index(8, 1));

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

test('the zone of a stack under the pointer lies over that of the acting one', () => {
  const acting = add_stack({ x: 1, y: 1, speed: 2 });
  const hovered = add_stack({ x: 4, y: 1, speed: 2, side: -1 });
  zone_of(acting);
  const before = structuredClone([battle.map, battle.wmap_a, battle.wmap2]);
  const shown: number[][] = [];
  operations.createpole2 = () => shown.push(row(battle.map), row(battle.mapzz));
  showposway(hovered.obj_index);
  expect(shown).toEqual([
    [200, 250, 250, 200, 0, 0, 0],
    [210, 250, 250, 200, 250, 250, 0],
  ]);
  expect([battle.map, battle.wmap_a, battle.wmap2]).toEqual(before);
  expect(row(battle.wmap)).toEqual([-1, 0, 1, 2, 1, 0, -1]);
});
