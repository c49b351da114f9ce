// How many move points a stack has.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { has_effect } from './effect_value.ts';

/** With its effects and its rage, `times` as far. */
export const full_speed = (
  { speed, ragespeed, speedaddon, speedmodifier }: BattleObject,
  times = 1,
): number => Math.max(0, Math.round((speed + ragespeed + speedaddon) * speedmodifier * times));

/** The same, but roots hold a stack where it is. */
export const get_unit_speed = (i: number): number => reach_of(battle.obj[i]);

/** How far it comes with a way of moving that is `times` as fast. */
export const reach_of = (stack: BattleObject, times = 1): number =>
  has_effect(stack, 'ent') ? 0 : full_speed(stack, times);
