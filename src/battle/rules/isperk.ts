// Whether an army holds a perk. Its hero's record brings eight words of 32 bits, one bit for each perk.
import { battle } from '../state.ts';

/** 1 when the army holds the perk. */
export function pu_isperk(owner: number, perk: number): 0 | 1 {
  if (!(perk >= 1 && perk <= 255)) return 0;
  const word = battle.perks[owner]?.[Math.floor(perk / 32)] ?? 0;
  return ((word >>> (perk % 32)) & 1) as 0 | 1;
}

/** The same for the army of object `i`, or for that of the hero of `owner` when one is given. */
export function isperk(i: number, perk: number, owner = 0): 0 | 1 {
  const object = battle.obj[owner > 0 ? battle.heroes[owner] : i];
  return object ? pu_isperk(object.owner, perk) : 0;
}
