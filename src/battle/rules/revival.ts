// Finds out which stacks can be healed, and whether a fallen stack can stand up where it lies. Fallen stacks keep their
// positions, but the maps only contain the living ones.
import type { BattleObject } from '../battle_object.ts';
import { cell_code } from './cell_codes.ts';
import { getmap, has_cells_to_itself, object_at } from './cell_maps.ts';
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

/** Returns whether a fallen stack has room for all its cells. The second argument is the cell that was pointed to. */
export function has_room(body: BattleObject, { x, y }: Cell = body): boolean {
  if (body.big) return has_cells_to_itself(body);
  return !(body.bigx && is_taken({ x: x + 1, y })) && !(body.bigy && is_taken({ x, y: y + 1 }));
}
