// Finds out which stacks can be healed, and who stands where a fallen one lies. Fallen stacks keep their positions, but
// the maps only contain the living ones.
import type { BattleObject } from '../battle_object.ts';
import { cell_code } from './cell_codes.ts';
import { getmap, object_at } from './cell_maps.ts';
import type { Cell } from './cells.ts';

/** Returns whether a stack has lost creatures, or its top creature has lost health. */
export const is_wounded = ({ nownumber, maxnumber, nowhealth, maxhealth }: BattleObject): boolean =>
  nownumber < maxnumber || nowhealth < maxhealth;

/** Returns whether neither an enemy nor an object of another army stands on a cell. */
export function is_friendly({ x, y }: Cell, { owner }: BattleObject): boolean {
  const object = object_at(x, y);
  return getmap(x, y) !== cell_code.enemy && (!object || object.owner === owner);
}

export const is_taken = ({ x, y }: Cell): boolean =>
  getmap(x, y) === cell_code.enemy || getmap(x, y) === cell_code.other;
