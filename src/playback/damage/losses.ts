// Works out what damage costs a stack.
import type { BattleObject } from '../../battle/battle_object.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { isperk } from '../../battle/rules/isperk.ts';

const last_stand = 28; // perk: one creature survives a blow that would kill a stack of two or more

/** Takes `figure` health off the stack, or none if it is -1. Returns how many creatures are left. */
export function lose_health(object: BattleObject, figure: number): number {
  const { obj_index, nownumber } = object;
  if (figure === -1) return nownumber;
  const maxhealth = object.maxhealth || 1;
  const kills = Math.floor(figure / maxhealth);
  let left = nownumber - kills;
  object.nowhealth -= figure - kills * maxhealth;
  if (object.nowhealth <= 0) {
    left--;
    object.nowhealth += maxhealth;
  }
  if (left <= 0 && nownumber >= 2 && isperk(obj_index, last_stand)) {
    left = 1;
    object.nowhealth = 1;
  }
  const is_phantom = effect_value(object, 'phm') !== undefined;
  if (left > 0 && !(is_phantom && figure > 0)) return left;
  object.nowhealth = 0;
  return 0;
}
