// The client's rules read a single battle, `battle`. The server holds several, so each has a state of its own, which is
// put into `battle` while the server works on a request about it.
import { type BattleState, back_to_load_values, battle } from '../../src/battle/state.ts';

export type OwnBattle = Partial<BattleState>;

/** Runs `work` on a battle's own state. `work` must not wait for anything: the state is taken away when it returns. */
export function in_battle<Result>(own: OwnBattle, work: () => Result): Result {
  back_to_load_values();
  Object.assign(battle, own);
  try {
    return work();
  } finally {
    Object.assign(own, battle);
  }
}
