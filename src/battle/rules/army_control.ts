// Whose an object is. A hypnotised stack fights for the army of its hypnotist.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { effect_value } from './effect_value.ts';

/** The object that commands a stack: its hypnotist, else itself. */
function commander(object: BattleObject): BattleObject {
  const is_hypnotised = effect_value(object, 'hyp') !== undefined;
  const hypnotist = effect_value(object, 'hy3') ?? 0;
  return (is_hypnotised && hypnotist > 0 && battle.obj[hypnotist]) || object;
}

export const getside = (object: BattleObject): number => commander(object).side;

export const getowner = (object: BattleObject): number => commander(object).owner;
