// The side on which an object fights: 1 or -1, or 20 for neutral objects.
import type { BattleObject } from '../battle/battle_object.ts';
import {
  _CAMPAIGN_WAR,
  _CASTLE_BATTLE2X2,
  _GN_ZASHITA,
  _TRAVEL_EVENT,
  NEWKZS,
} from '../battle/rules/battle_type_names.ts';
import { getbtype } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';

const side_of_army = (army: number) => (army % 2 ? 1 : -1);

export function side_of({ owner }: BattleObject): number {
  const { btype, playero, player = 0 } = battle;
  if ([1, 3, NEWKZS].includes(getbtype(btype)) && playero > 0 && player > 0) {
    // More than two armies meet here, and all others are the viewer's enemies
    return owner === playero ? side_of_army(playero) : -side_of_army(playero);
  }
  return owner === 20 ? 20 : side_of_army(owner);
}

/** Counts in `yourside` the armies on the viewer's side, for their placement zones. */
export function count_armies_beside({ owner, nownumber, nowhealth }: BattleObject): void {
  const { btype, btypeold, playero, yourside } = battle;
  if (owner % 2 !== playero % 2 || nownumber <= 0) return;
  const place = Math.floor((owner - 1) / 2) + 1; // among the armies of its side
  const places_nothing =
    (owner === 5 && btype === _CASTLE_BATTLE2X2) || (btypeold === _CAMPAIGN_WAR && nowhealth === 9999);
  if (owner < 10 && place > yourside && !places_nothing) battle.yourside = place;
  if (btype === _GN_ZASHITA) battle.yourside--;
  if (btype === _TRAVEL_EVENT) battle.yourside = 1;
}
