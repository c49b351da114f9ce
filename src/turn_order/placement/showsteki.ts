// Puts the stacks of the army on the cells that their slots name.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { def_pos } from '../../engine/figures/def_pos.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { all_slots, is_filled, is_on_field, read_slot } from './placement_slots.ts';

export function showsteki(): void {
  for (const slot of all_slots()) {
    const object = battle.obj[slot];
    const stack = read_slot(slot);
    if (!object) continue;
    if (is_filled(stack) && is_on_field(stack)) stand(object, stack.x, stack.y);
    else hide(object);
  }
  battle.need_sort = true;
}

function stand(object: BattleObject, x: number, y: number): void {
  const { l_x, l_y, l_nownumber, nownumber, mvisible } = object;
  if (mvisible && x === l_x && y === l_y && nownumber === l_nownumber) return;
  Object.assign(object, { x, y, l_x: x, l_y: y, l_nownumber: nownumber, mvisible: true, need_refresh: 2 });
  if (!object.inited_show) return; // it will be shown when its files have loaded
  def_pos(object);
  set_pole_pos(object, x, y);
  set_number(object);
}

function hide(object: BattleObject): void {
  object.mvisible = false;
  if (!object.inited_show) return;
  set_visible(object.number?.layer, false);
  show_obj(object);
}
