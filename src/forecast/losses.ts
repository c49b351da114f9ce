// How much health a stack has, and how many of its creatures a blow kills.
import type { BattleObject } from '../battle/battle_object.ts';

export const total_health = ({ nownumber, maxhealth, nowhealth }: BattleObject): number =>
  (nownumber - 1) * maxhealth + nowhealth;

/**
 * Returns how many creatures a blow kills. The top creature may be wounded: then the rest of the damage, too little for
 * a healthy creature, can still kill it.
 */
export function kills_of(stack: BattleObject, damage: number): number {
  const { maxhealth, nowhealth } = stack;
  const felt = Math.min(damage, total_health(stack));
  const whole = Math.floor(felt / maxhealth);
  return nowhealth - (felt - whole * maxhealth) <= 0 ? whole + 1 : whole;
}
