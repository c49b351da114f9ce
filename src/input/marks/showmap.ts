// Brings the stacks up to date after turn commands: whether they are shown, where they stand, and that none glows.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { get_visible, set_visible } from '../../engine/draw/node_place.ts';
import { checkdemonic } from '../../spellbook/visuals/demon_gate.ts';
import { checksnares } from '../../spellbook/visuals/markers.ts';
import { showshadow } from './glow.ts';

/**
 * Updates all stacks. With `onlya` true it updates only those that have taken part since the last time, with 3 also
 * those whose sequence has ended.
 */
export function showmap(onlya: boolean | 3): void {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (object.shadowed && !object.ontop) showshadow(object, false);
    const took_part = object.active || object.was_walk || object.was_free2;
    if (!onlya || took_part || (onlya === 3 && object.was_active)) refresh(object);
  }
}

function refresh(object: BattleObject): void {
  const { obj_index, layer, traits } = object;
  if (!object.doing || traits.gate) {
    const has_fallen = Boolean(traits.hero) && object.nownumber <= 0;
    if (has_fallen) set_visible(layer, false);
    else if (object.mvisible && !get_visible(layer)) {
      set_visible(layer, true);
      set_number(object);
    }
  }
  checkdemonic(obj_index);
  checksnares(obj_index);
  object.need_refresh = 1;
  object.was_walk = false;
  object.was_free2 = 0;
  object.was_active = false;
  if (object.inited_show) set_pole_pos(object, object.x, object.y);
}
