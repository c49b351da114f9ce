// Brings a stack back to life. Its death laid the figure down, removed its count and hid some figures altogether; all
// of this is undone here. The caller has already updated the number of creatures.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { back_to_rest } from '../engine/figures/back_to_rest.ts';
import { set_number } from './count_label.ts';

/** Shows the stack standing at once. */
export function stand_again(object: BattleObject): void {
  if (object.inited_show) back_to_rest(object); // otherwise it is shown in its new state once it has loaded
  show_alive(object);
}

/** Makes the stack get up. The records that follow wait until it stands. */
export function rise(object: BattleObject): void {
  Object.assign(object, { donow: '', doing: 'rise', active: true });
  battle.someactive = true;
  show_alive(object);
}

function show_alive(object: BattleObject): void {
  Object.assign(object, { dead: 0, last_dead: 0, mvisible: true });
  set_visible(object.layer, true);
  set_visible(object.shadow_layer, object.shadow); // `shadow` is false where slow devices have dropped it
  set_number(object);
}
