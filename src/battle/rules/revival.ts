// What can be healed, and whether the fallen can stand up where they lie. They keep their places, but the maps know only
// the living.
import type { BattleObject } from '../battle_object.ts';
import { cell_code } from './cell_codes.ts';
import { getmap, has_cells_to_itself, object_at } from './cell_maps.ts';
import type { Cell } from './cells.ts';

/** Creatures are missing, or the top one has lost health. */
export const is_wounded = ({ nownumber, maxnumber, nowhealth, maxhealth }: BattleObject): boolean =>
  nownumber < maxnumber || nowhealth < maxhealth;

/** No enemy, and nobody of another army. */
export function is_friendly({ x, y }: Cell, { owner }: BattleObject): boolean {
  const object = object_at(x, y);
  return getmap(x, y) !== cell_code.enemy && (!object || object.owner === owner);
}

export const is_taken = ({ x, y }: Cell): boolean =>
  getmap(x, y) === cell_code.enemy || getmap(x, y) === cell_code.other;

/** A body of several cells needs them all; `cell` is the one that was pointed to. */
export function has_room(body: BattleObject, { x, y }: Cell = body): boolean {
  if (body.big) return has_cells_to_itself(body);
  return !(body.bigx && is_taken({ x: x + 1, y })) && !(body.bigy && is_taken({ x, y: y + 1 }));
}
