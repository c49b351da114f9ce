// Shows how a bonus object appears, or how it is taken.
import { battle } from '../battle/state.ts';

/** Starts the sequence: 'set' when the object appears, 'die' when it is taken. Each kind has sequences of its own. */
export function setBonus(object: number, kind: number, what: 'set' | 'die'): void {
  Object.assign(battle.obj[object], { doing: `${what}${kind}`, mvisible: true });
}
