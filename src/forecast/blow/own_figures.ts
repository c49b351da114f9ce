// What a stack's figures are before it meets an opponent: forecasts reckon with them, its window shows them.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';

export type Range = [least: number, greatest: number];

/** What one of its creatures deals. */
export function own_damage(stack: BattleObject): Range {
  const { mindam, maxdam, damageaddon, mindamaddon, maxdamaddon, ragedamage } = stack;
  const spread = maxdam - mindam;
  const addition = damageaddon + ragedamage;
  return [mindam + addition + spread * mindamaddon, maxdam + addition - spread * maxdamaddon];
}

/** Points of defence that a defensive stance gives until the stack has moved. */
export const defence_by_stance = (stack: BattleObject): number =>
  stack.traits.defensivestance && !has_effect(stack, 'mvd') ? 5 : 0;

/** Points of attack and of defence that a living enemy beside it takes by decay. The undead do not feel it. */
export function lost_to_decay(stack: BattleObject): number {
  const spreads = ({ side, traits, nownumber }: BattleObject) =>
    side !== stack.side && traits.festeringaura && nownumber > 0;
  return !stack.traits.undead && objects_around(stack).some(spreads) ? 4 : 0;
}
