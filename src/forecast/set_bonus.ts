// A bonus object appears, or is taken.
import type { BattleObject } from '../battle/battle_object.ts';

/** Each kind has sequences of its own. */
export function setBonus(object: BattleObject, kind: number, what: 'set' | 'die'): void {
  object.doing = `${what}${kind}`;
  object.mvisible = true;
}
