// A stack comes back to life. Dying has laid its figure down, taken its count away and hidden some: all of that ends here.
// Its creatures have been counted before.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { back_to_rest } from '../engine/figures/back_to_rest.ts';
import { set_number } from './count_label.ts';

/** It stands there at once. */
export function stand_again(object: BattleObject): void {
  if (object.inited_show) back_to_rest(object); // else its completion shows it as it is then
  show_alive(object);
}

/** It gets up, and the records behind wait until it stands. */
export function rise(object: BattleObject): void {
  Object.assign(object, { donow: '', doing: 'rise', active: true });
  battle.someactive = true;
  show_alive(object);
}

function show_alive(object: BattleObject): void {
  Object.assign(object, { dead: 0, last_dead: 0, mvisible: true });
  set_visible(object.layer, true);
  set_visible(object.shadow_layer, object.shadow); // slow devices have dropped it
  set_number(object);
}
