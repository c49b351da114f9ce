// The zone of the stack under the pointer: where it could go if it acted now.
import { operations } from '../battle/operations.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, playable_cells, setmap2 } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { get_unit_speed } from '../battle/rules/unit_speed.ts';
import { battle } from '../battle/state.ts';
import { wall_kind } from '../field/ground/wall_shapes.ts';
import { mark_zone } from './move_zone.ts';
import { living_objects } from './occupancy.ts';
import { getposway } from './path_search.ts';

/**
 * Finds the zone of a stack and, unless `showit` is set, shades it over the acting stack's zone. Afterwards `wmap`
 * holds the move points of this stack; `wmap_a` and `wmap2` still belong to the acting stack.
 */
export function showposway(number: number, showit = false): void {
  if (battle.lastpole === number) return;
  const { map, mapobj, mapzz, wmap } = battle;
  const stack = battle.obj[number];
  const own_cells = covered_cells(stack);
  mark_obstacles(Boolean(stack.traits.amphibian));
  for (const { x, y } of own_cells) setmap2(x, y, cell_code.own);

  wmap.fill(-1);
  battle.map = mapzz; // in this search all other objects are in the way
  battle.mapobj = [...mapobj]; // a copy: the search may open the gate, and thereby takes it off the map
  getposway(stack.x, stack.y, get_unit_speed(number), number);
  Object.assign(battle, { map, mapobj });
  mark_zone(stack, mapzz);
  if (showit) return;

  // The stack's own cells are shaded as part of both zones, whatever `map` says about them
  const cells = own_cells.map(({ x, y }) => cell_index(x, y));
  const codes = cells.map((cell) => map[cell]);
  for (const cell of cells) map[cell] = cell_code.own;
  operations.createpole2?.(number);
  cells.forEach((cell, i) => {
    map[cell] = codes[i];
  });
}

function mark_obstacles(crosses_water: boolean): void {
  battle.mapzz.fill(cell_code.free);
  for (const [x, y] of playable_cells()) {
    const wall = battle.walls[x][y];
    if (wall !== 0 && !(crosses_water && wall === wall_kind.water)) setmap2(x, y, cell_code.enemy);
  }
  for (const object of living_objects()) {
    for (const { x, y } of covered_cells(object)) setmap2(x, y, cell_code.enemy);
  }
}
