// The move zone of the acting stack: all cells that it would cover in any of the places where it can go.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { cell_code } from '../battle/rules/cell_codes.ts';
import { cell_index, playable_cells } from '../battle/rules/cell_maps.ts';
import { covered_cells, is_playable } from '../battle/rules/cells.ts';
import { get_unit_speed } from '../battle/rules/unit_speed.ts';
import { battle } from '../battle/state.ts';
import { close_cells, living_objects, mark_field } from './occupancy.ts';
import { getposway } from './path_search.ts';

/** Updates all maps of the field when a turn has been played, and shades the zone. */
export function show_current(): void {
  const { activeobj, gateobj, wmap, wmap2 } = battle;
  mark_field();
  wmap.fill(-1);
  const stack = battle.obj[activeobj];
  if (!stack) return;
  const { x, y } = stack;
  getposway(x, y, get_unit_speed(activeobj), activeobj);
  close_cells(wmap, stack, (_, wall) => wall !== 0);
  Object.assign(wmap2, wmap);
  // `mapobj` can't tell: on the cells of an open gate it may name the gate even when a stack stands there
  const others = living_objects().filter(({ obj_index }) => obj_index !== activeobj && obj_index !== gateobj);
  const cells = others.flatMap((other) => covered_cells(other)).filter(is_playable);
  const taken = new Set(cells.map((cell) => cell_index(cell.x, cell.y)));
  close_cells(wmap2, stack, (cell) => taken.has(cell));
  wmap2[cell_index(x, y)] = 1;
  mark_zone(stack, battle.map);
  operations.createpole2?.(0);
}

/** Marks in `codes` the free cells that a stack would cover in the places where `wmap` lets it stand. */
export function mark_zone(stack: BattleObject, codes: number[]): void {
  const { wmap } = battle;
  const is_taken = (cell: number) => codes[cell] === cell_code.enemy || codes[cell] === cell_code.other;
  for (const [x, y, anchor] of playable_cells()) {
    if (wmap[anchor] < 0) continue;
    const cells = covered_cells(stack, { x, y });
    const covered = cells.map((cell) => cell_index(cell.x, cell.y));
    if (!cells.every(is_playable) || covered.some(is_taken)) continue;
    for (const cell of covered) if (codes[cell] === cell_code.free) codes[cell] = cell_code.zone;
  }
}
