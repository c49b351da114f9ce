// What stands where: the codes and the objects of the cells.
import type { BattleObject } from '../battle/battle_object.ts';
import { getside } from '../battle/rules/army_control.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, playable_cells, setmap, wall_object } from '../battle/rules/cell_maps.ts';
import { anchors_covering, covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { wall_kind } from '../field/ground/wall_shapes.ts';
import { is_open_gate } from './gate.ts';

/** Returns true when an object on the cell is in the way. An open gate isn't. */
export function is_occupied(cell: number): boolean {
  const code = battle.map[cell];
  const object = battle.mapobj[cell];
  return (code === cell_code.enemy || code === cell_code.other) && object > 0 && !is_open_gate(object);
}

/** Writes -1 into a map wherever the stack would cover a cell on which it cannot stand. */
export function close_cells(
  map: number[],
  stack: BattleObject,
  is_closed: (cell: number, wall: number) => boolean,
): void {
  for (const [x, y, cell] of playable_cells()) {
    if (!is_closed(cell, battle.walls[x][y])) continue;
    for (const anchor of anchors_covering(stack, { x, y })) map[cell_index(anchor.x, anchor.y)] = -1;
  }
}

/** Returns the living objects, in the order in which all rules go through them. */
export const living_objects = (): BattleObject[] =>
  battle.obj_array.map((number) => battle.obj[number]).filter(({ nownumber }) => nownumber > 0);

/** Gives all cells of an object a code. */
export function mark_object(object: BattleObject, code: number): void {
  for (const { x, y } of covered_cells(object)) setmap(x, y, code, object.obj_index);
}

/** Enters all living objects into the maps anew, none of them as an enemy. */
export function fill_mapobj(): void {
  battle.mapobj.fill(0);
  for (const object of living_objects()) mark_object(object, cell_code.other);
}

/** Enters walls and living objects into the maps anew. Enemies are those of the acting stack. */
export function mark_field(): void {
  battle.map.fill(cell_code.free);
  battle.mapobj.fill(0);
  for (const [x, y] of playable_cells()) {
    const wall = battle.walls[x][y];
    if (wall !== 0 && wall !== wall_kind.water) setmap(x, y, cell_code.other, wall_object);
  }
  const acting = battle.obj[battle.activeobj];
  for (const object of living_objects()) {
    mark_object(object, acting && can_be_attacked(object, acting) ? cell_code.enemy : cell_code.other);
  }
  if (acting) mark_object(acting, cell_code.own);
}

const can_be_attacked = ({ traits, side }: BattleObject, attacker: BattleObject): boolean =>
  !traits.hero && [1, -1, 20].includes(side) && side !== getside(attacker);
