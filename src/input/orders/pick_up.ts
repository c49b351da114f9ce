// The first click of teleport and carry picks a stack; the second one is the order.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index, playable_cells } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { cell_shade, show_cell_shades } from '../../field/cell_marks.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { clearshado, light_footprint } from '../marks/outlines.ts';
import { hidepole } from '../marks/zone.ts';
import { can_land, carries, find_carried } from '../spells/carried.ts';
import type { Cell } from '../targets/cells.ts';

/** False when the click picks nobody. */
export function pick_up(cell: Cell): boolean {
  const { carryo, magicuse, activeobj } = battle;
  if (carryo !== -1 || !carries(magicuse)) return false;
  const caster = battle.obj[activeobj];
  const stack = find_carried(cell, caster);
  if (!stack) return false;
  battle.carryo = stack.obj_index;
  set_cursor(cursor.cast);
  light_footprint(stack, cell_index(stack.x, stack.y), true);
  if (magicuse === 'teleport') show_landing_places(stack, caster);
  return true;
}

function show_landing_places(stack: BattleObject, caster: BattleObject): void {
  hidepole();
  show_cell_shades(true);
  for (const [x, y] of playable_cells())
    if (can_land(stack, { x, y }, caster)) set_visible(cell_shade(x, y), true);
}

/** The order is out. */
export function put_down(): void {
  if (battle.magicuse === 'teleport') hidepole();
  battle.carryo = -1;
  battle.lastshad = -2;
  clearshado();
}
