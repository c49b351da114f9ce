// How much health a stack has, and how many of its creatures a blow kills.
import type { BattleObject } from '../battle/battle_object.ts';

export const total_health = ({ nownumber, maxhealth, nowhealth }: BattleObject): number =>
  (nownumber - 1) * maxhealth + nowhealth;

/**
 * Returns how many creatures a blow kills. The top creature may be wounded, so that what is left of the blow kills it,
 * too.
 */
export function kills_of(stack: BattleObject, damage: number): number {
  const { maxhealth, nowhealth } = stack;
  const felt = Math.min(damage, total_health(stack));
  const whole = Math.floor(felt / maxhealth);
  return nowhealth - (felt - whole * maxhealth) <= 0 ? whole + 1 : whole;
}
