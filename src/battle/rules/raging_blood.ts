// A barbarian hero can wake the blood of all its creatures. Their rage then absorbs part of the damage that hits them.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { registered_hero } from './army_heroes.ts';
import { effect_value } from './effect_value.ts';

export const barbarians = 5; // faction

export function has_raging_blood({ owner, traits }: BattleObject): boolean {
  if (traits.hero || battle.umelka[owner]?.[0] !== barbarians) return false;
  const hero = registered_hero(owner);
  return hero !== undefined && (effect_value(hero, 'cls') ?? 0) > 0;
}
