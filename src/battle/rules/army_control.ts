// Finds out to which army and side an object belongs. A hypnotised stack fights for the army of its hypnotist.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { _HELLOWEEN, _TIKVA_BOT } from './battle_type_names.ts';
import { like_cre_event } from './battle_types.ts';
import { effect_value } from './effect_value.ts';

/** Returns the object that commands a stack: its hypnotist, or else the stack itself. */
function commander(object: BattleObject): BattleObject {
  const is_hypnotised = effect_value(object, 'hyp') !== undefined;
  const hypnotist = effect_value(object, 'hy3') ?? 0;
  return (is_hypnotised && hypnotist > 0 && battle.obj[hypnotist]) || object;
}

export const getside = (object: BattleObject): number => commander(object).side;

export const getowner = (object: BattleObject): number => commander(object).owner;

function viewer_side(): number {
  const { btype, btypeold, playero, heroes, obj, obj_array } = battle;
  const by_army =
    like_cre_event(btype) || like_cre_event(btypeold) || [_TIKVA_BOT, _HELLOWEEN].includes(btype);
  if (by_army) return playero === 2 ? -1 : 1;
  const own = obj_array.find((number) => obj[number].owner === playero);
  return (obj[heroes[playero]] ?? obj[own ?? 0])?.side ?? 1;
}

/**
 * Returns whether an object is the viewer's foe, so that invisibility hides it. A viewer without an army has only foes.
 */
export const is_foe_of_viewer = (object: BattleObject): boolean =>
  battle.playero <= 0 || getside(object) !== viewer_side();
