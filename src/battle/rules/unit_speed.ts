// How many move points a stack has.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { has_effect } from './effect_value.ts';

/** With its effects and its rage. */
export const full_speed = ({ speed, ragespeed, speedaddon, speedmodifier }: BattleObject): number =>
  Math.max(0, Math.round((speed + ragespeed + speedaddon) * speedmodifier));

/** The same, but roots hold a stack where it is. */
export const get_unit_speed = (i: number): number =>
  has_effect(battle.obj[i], 'ent') ? 0 : full_speed(battle.obj[i]);
