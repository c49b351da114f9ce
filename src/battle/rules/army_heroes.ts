// Three functions that find "the hero of an army". They differ when several heroes fight for one army.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';

const is_hero_of = (owner: number) => (index: number) =>
  battle.obj[index].owner === owner && Boolean(battle.obj[index].traits.hero);

/** Returns the hero whose effects count in forecasts. */
export function last_hero(owner: number): BattleObject | undefined {
  const index = battle.obj_array.findLast(is_hero_of(owner));
  return index === undefined ? undefined : battle.obj[index];
}

/** Returns the hero whose effects are listed in the window of effects. */
export function first_hero(owner: number): BattleObject | undefined {
  const index = battle.obj_array.find(is_hero_of(owner));
  return index === undefined ? undefined : battle.obj[index];
}

/** Returns the hero whose record came last. Blood rage, runes and descriptions of effects use this one. */
export const registered_hero = (owner: number): BattleObject | undefined => battle.obj[battle.heroes[owner]];
