// Applies what had already happened to an object when its record came: it died, took its second form, or is an open
// gate.
import type { BattleObject } from '../battle/battle_object.ts';
import { _QUESTWAR, _VILLAGE_EVENT } from '../battle/rules/battle_type_names.ts';
import { setmap } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { set_visible } from '../engine/draw/node_place.ts';

export function apply_past_events(object: BattleObject): void {
  object.dead = is_dead(object) ? 1 : 0;
  if (!object.dead) object.doing = '';
  else if (!object.last_dead) fall(object);
  if (effect_value(object, 'dua') === 1 && !object.refresh_it) {
    object.trans_pos = 1;
    object.doing = 'trans';
  }
  const opening = effect_value(object, 'opn');
  if (opening === 1 || opening === 2) open_gate(object);
}

/**
 * Returns true when an object is dead. A gate stands as long as it has health. While armies are being placed, an empty
 * stack is usually only a free slot, except in the second army.
 */
function is_dead({ traits, nownumber, nowhealth, owner }: BattleObject): boolean {
  const { inserted, btype } = battle;
  const counts = inserted || owner === 2 || btype === _QUESTWAR || btype === _VILLAGE_EVENT;
  return counts && !traits.rock && (traits.gate ? nowhealth : nownumber) === 0;
}

function fall(object: BattleObject): void {
  const { traits } = object;
  for (const { x, y } of covered_cells(object)) setmap(x, y, 0);
  object.doing = 'die';
  if (object.summonedc) set_visible(object.shadow_layer, false);
  if (traits.demonic && effect_value(object, 'sum') !== undefined) object.summoned2 = true;
  if (effect_value(object, 'phm') === undefined) return;
  object.mvisible = false; // a phantom leaves nothing behind
  set_visible(object.number?.layer, false);
}

/** Opens a gate, so that everyone can pass. */
function open_gate(object: BattleObject): void {
  const { x, y, obj_index } = object;
  object.nownumber = 0;
  // It is lowered only once
  if (!object.refresh_it || battle.isgate !== obj_index) object.doing = 'down';
  battle.isgate = obj_index;
  for (const [column, row] of [
    [x, y],
    [x, y + 1],
    [x - 1, y + 1],
    [x - 1, y],
  ]) {
    battle.grounds[row * battle.defxn + column] = 0;
    setmap(column, row, 0);
  }
}
