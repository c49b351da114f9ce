// What happens at the moment when a blow lands on a stack.

import type { BattleObject, PendingAction } from '../../battle/battle_object.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { calcdamage } from './calcdamage.ts';

/** Makes object `i` feel the damage that waits for it. */
export function procceddamage(i: number): void {
  const object = battle.obj[i];
  const damager = battle.obj[object.damaged];
  const response = response_of(object);
  if (response) {
    if (damager) Object.assign(object, { destx: damager.x, desty: damager.y });
    object.donow = response;
    object.active = true;
    battle.someactive = true;
  }
  calcdamage(i);
}

function response_of(object: BattleObject): PendingAction {
  if (object.damage) return 'b';
  if (object.traits.runaway) return ''; // it flees
  if (object.traits.incorporeal) return 'miss';
  return has_effect(object, 'phm') ? '' : 'b';
}
