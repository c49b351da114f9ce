// Finds out whether an army has a perk. Its hero's record contains eight 32-bit words with one bit for each perk.
import { battle } from '../state.ts';

/** Returns 1 when the army has the perk. */
export function pu_isperk(owner: number, perk: number): 0 | 1 {
  if (!(perk >= 1 && perk <= 255)) return 0;
  const word = battle.perks[owner]?.[Math.floor(perk / 32)] ?? 0;
  return ((word >>> (perk % 32)) & 1) as 0 | 1;
}

/** Like `pu_isperk`, for the army of object `i` or, if `owner` is given, for the army of that owner's hero. */
export function isperk(i: number, perk: number, owner = 0): 0 | 1 {
  const object = battle.obj[owner > 0 ? battle.heroes[owner] : i];
  return object ? pu_isperk(object.owner, perk) : 0;
}
