// Advances all battle objects by one tick: their sequences, floating numbers and idle animations.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { animate_continue } from '../../engine/figures/animate_continue.ts';
import { def_pos } from '../../engine/figures/def_pos.ts';
import { set_data } from '../../engine/figures/set_data.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { cut_numbers, move_number } from './floating_numbers.ts';
import { start_idling } from './idle_animations.ts';

/** On a half tick idle animations neither advance nor begin. */
export function animate_objects(is_half_tick: boolean): void {
  let idling = 0;
  let losses = 0;
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (object.uron_stage && move_number(object)) losses++;
    if (object.attach_stone) continue;
    const idles = object.doing.startsWith('free');
    if (idles && battle.someactive) stop_idling(object);
    else if (idles) idling++;
    if (object.doing && object.inited_image && !(idles && is_half_tick)) animate(object);
  }
  if (losses > 1) cut_numbers();
  const will_act = battle.someactive || battle.command;
  if (!will_act && !battle.slow_fps && !is_half_tick) start_idling(idling);
}

function stop_idling(object: BattleObject): void {
  def_pos(object);
  object.need_cache = 0;
  show_obj(object);
}

function animate(object: BattleObject): void {
  const is_dying = object.doing === 'die';
  // The canvas renderer draws a highlighted figure as a bitmap, which must be made anew
  if (battle.currentTip === 0 && object.under_shadow) {
    object.need_refresh = 1;
    object.need_cache = 0;
  }
  animate_continue(object);
  set_data(object);
  if (!is_dying) return;
  object.die_number ??= ++battle.die_number;
  if (object.shadowed) operations.showshadow?.(object, false);
}
