// A bonus object appears, or is taken.
import { battle } from '../battle/state.ts';

/** Each kind has sequences of its own. */
export function setBonus(object: number, kind: number, what: 'set' | 'die'): void {
  Object.assign(battle.obj[object], { doing: `${what}${kind}`, mvisible: true });
}
