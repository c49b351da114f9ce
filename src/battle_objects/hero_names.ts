// In some battles heroes bear the names that the start parameters give them.
import type { BattleObject } from '../battle/battle_object.ts';
import { _KZS_PVE, _NEWTHIEF, _PVP_KZS, NEWKZS_T } from '../battle/rules/battle_type_names.ts';
import { getbtype } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';

const castle_types = [NEWKZS_T, _KZS_PVE, _PVP_KZS];
const named_types = [4, _NEWTHIEF, ...castle_types];

/** Sets `name`; the shown name, `nametxt`, stays. */
export function name_hero(hero: BattleObject): void {
  const { btype, playero, heroname } = battle;
  if (getbtype(btype) !== 3 && !named_types.includes(btype)) return;
  const is_viewer = hero.owner === playero;
  // The viewer's own hero keeps its name in castles
  if (is_viewer && castle_types.includes(btype)) battle.ownername = hero.name;
  hero.name = (is_viewer && battle.ownername) || heroname[hero.owner] || hero.name;
}
