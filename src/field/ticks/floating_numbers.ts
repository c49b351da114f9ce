// Moves the numbers that rise from stacks after a hit, fades them and removes them.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { uron_scale } from '../../battle/texts/uron_style.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import { get_X, get_Y, set_Alpha, set_visible, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { get_width } from '../../engine/draw/node_size.ts';
import { set_text } from '../../engine/draw/texts.ts';
import { in_window } from '../../engine/figures/show_obj.ts';
import { cut_sign } from '../damage_sign.ts';
import { free_stage } from '../free_stage.ts';
import { field } from '../state.ts';

const last_stage = 40;
const full_interval = 40; // ms in which a number rises by one stage

/**
 * Moves a stack's number by one tick. Returns true while the number shows losses and has only just begun to rise. The
 * number of a stack that has left the field, in the air or as an invisible enemy, would rise in a corner.
 */
export function move_number(object: BattleObject): boolean {
  const layer = object.uron_layer!;
  const stage = object.uron_stage!;
  if (stage >= last_stage || !in_window(object)) {
    end_number(object);
    return false;
  }
  if (stage === 1) {
    set_visible(layer, true);
    set_cache(layer, true);
    field.free = free_stage(); // the log may have appeared with the blow
  }
  const step = battle.timer_interval / full_interval;
  const { line1, line2, died } = object.uron_number!;
  const width = Math.max(...[line1, line2].map((line) => get_X(line) + get_width(line))) * uron_scale();
  const furthest = right_edge(object) - width - object._x;
  set_X(layer, Math.min(get_X(layer) + field.scaling * step, furthest));
  set_Y(layer, Math.max(get_Y(layer) - 3 * field.scaling * step, field.free.top + 3 - object._y));
  if (battle.currentTip === 1 && stage > 25) set_Alpha(layer, Math.max(0, 1 - (stage - 24) / 15));
  object.uron_stage = stage + step;
  return died === 1 && stage < 3;
}

/**
 * Returns how far to the right a stack's number may reach: as far as the page's controls. An open chat may cover the
 * stack itself; its number then stays with it and may reach the edge of the stage.
 */
const right_edge = ({ _x }: BattleObject): number =>
  _x < field.free.right + field.kletka_width ? field.free.right : battle.stage_width;

/**
 * Leaves only the losses when several stacks have lost creatures at once; otherwise the numbers would hide one another.
 */
export function cut_numbers(): void {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (!object.uron_stage || object.uron_stage >= last_stage || object.uron_urezan) continue;
    object.uron_urezan = 1;
    if (object.uron_number!.died) leave_losses(object);
    else end_number(object);
  }
}

function end_number(object: BattleObject): void {
  object.uron_stage = 0;
  set_visible(object.uron_layer, false);
  set_cache(object.uron_layer!, false);
}

function leave_losses({ uron_layer, uron_number }: BattleObject): void {
  const { uron_img, line2 } = uron_number!;
  cut_sign(uron_img, 'losses');
  set_text(line2, '');
  set_cache(uron_layer!, true);
}
