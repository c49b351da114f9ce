// The generator that scatters the scenery: it starts from the battle's number, so a battle always looks the same.
import { battle } from '../../battle/state.ts';

const range = 17417;

/** The remainder may be negative, because the tutorial battles start from -1. All products stay exact in a double. */
const next_state = (state: number) => (state * 10001 + 3) % range;

/** Returns the next random number, at least 0 and below 1. */
export function rand1(): number {
  battle.a1 = next_state(battle.a1);
  return Math.abs(battle.a1) / range;
}

/** Returns the first number of a separate generator that starts from `seed`. */
export const rand_my_t = (seed: number): number => Math.abs(next_state(seed)) / range;
