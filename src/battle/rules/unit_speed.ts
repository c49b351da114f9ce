// Works out how many move points a stack has.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { has_effect } from './effect_value.ts';

/** Returns a stack's speed including its effects and its rage, multiplied by `times`. */
export const full_speed = (
  { speed, ragespeed, speedaddon, speedmodifier }: BattleObject,
  times = 1,
): number => Math.max(0, Math.round((speed + ragespeed + speedaddon) * speedmodifier * times));

/** Returns how far a stack can go: 0 while roots hold it. */
export const get_unit_speed = (i: number): number => reach_of(battle.obj[i]);

/** Returns how far a stack can go with a way of moving that is `times` as fast; 0 while roots hold it. */
export const reach_of = (stack: BattleObject, times = 1): number =>
  has_effect(stack, 'ent') ? 0 : full_speed(stack, times);
