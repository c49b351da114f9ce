// A stack's own values, before it meets an opponent. Forecasts compute with them, and the stack's window shows them.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';

export type Range = [least: number, greatest: number];

/** Returns the damage that one of the stack's creatures deals. */
export function own_damage(stack: BattleObject): Range {
  const { mindam, maxdam, damageaddon, mindamaddon, maxdamaddon, ragedamage } = stack;
  const spread = maxdam - mindam;
  const addition = damageaddon + ragedamage;
  return [mindam + addition + spread * mindamaddon, maxdam + addition - spread * maxdamaddon];
}

/** Returns the points of defence that a defensive stance gives until the stack has moved. */
export const defence_by_stance = (stack: BattleObject): number =>
  stack.traits.defensivestance && !has_effect(stack, 'mvd') ? 5 : 0;

/**
 * Returns the points that a stack loses both of attack and of defence when a living enemy beside it spreads decay. The
 * undead lose none.
 */
export function lost_to_decay(stack: BattleObject): number {
  const spreads = ({ side, traits, nownumber }: BattleObject) =>
    side !== stack.side && traits.festeringaura && nownumber > 0;
  return !stack.traits.undead && objects_around(stack).some(spreads) ? 4 : 0;
}
