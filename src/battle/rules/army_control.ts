// Whose an object is. A hypnotised stack fights for the army of its hypnotist.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';

/** The object that commands a stack: its hypnotist, else itself. */
function commander(object: BattleObject): BattleObject {
  const effects = battle.magic[object.obj_index];
  const hypnotist = effects?.hyp && effects.hy3 ? effects.hy3.effect : 0;
  return (hypnotist > 0 && battle.obj[hypnotist]) || object;
}

export const getside = (object: BattleObject): number => commander(object).side;

export const getowner = (object: BattleObject): number => commander(object).owner;
