// The client's rules read one battle, `battle`. The server holds several, so each has a state of its own, which stands
// there for as long as a request about it is worked on.
import { type BattleState, back_to_load_values, battle } from '../../src/battle/state.ts';

export type OwnBattle = Partial<BattleState>;

/** Runs `work`, which may not wait for anything, on a battle's own state. */
export function in_battle<Result>(own: OwnBattle, work: () => Result): Result {
  back_to_load_values();
  Object.assign(battle, own);
  try {
    return work();
  } finally {
    Object.assign(own, battle);
  }
}
