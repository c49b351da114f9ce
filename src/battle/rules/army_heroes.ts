// Three rules find "the hero of an army". They differ where several heroes fight for one army.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';

const is_hero_of = (owner: number) => (index: number) =>
  battle.obj[index].owner === owner && Boolean(battle.obj[index].traits.hero);

/** The one whose effects forecasts count. */
export function last_hero(owner: number): BattleObject | undefined {
  const index = battle.obj_array.findLast(is_hero_of(owner));
  return index === undefined ? undefined : battle.obj[index];
}

/** The one whose effects the window of effects lists. */
export function first_hero(owner: number): BattleObject | undefined {
  const index = battle.obj_array.find(is_hero_of(owner));
  return index === undefined ? undefined : battle.obj[index];
}

/** The one whose record came last: blood rage, runes and descriptions of effects ask for it. */
export const registered_hero = (owner: number): BattleObject | undefined => battle.obj[battle.heroes[owner]];
