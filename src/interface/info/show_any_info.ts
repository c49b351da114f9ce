// Describes an object. Further requests for the same object lead on from its own window to the full card of a hero who
// has one, then to the effects on the object, and then back to the first window.
import { show_button } from '../../battle/page/page_elements.ts';
import { _CRE_TOUR, _NEWCRE_EVENT } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { showmagicinfo } from '../../spellbook/effects/showmagicinfo.ts';
import { has_hero_card, showheroinfo2 } from '../hero_card/hero_card.ts';
import { hide_windows } from '../windows.ts';
import { showinfo } from './creature_info.ts';
import { showheroinfo } from './hero_info.ts';

export function show_any_info(i: number): void {
  const object = battle.obj[i];
  const { btype, cur_unit_info, buttons_visible } = battle;
  if (i <= 0 || !object) return;
  if (object.traits.rock && btype !== _CRE_TOUR && btype !== _NEWCRE_EVENT) return;
  const { win_InfoCreature, win_InfoHero, win_InfoHero2 } = buttons_visible;
  const is_described = i === cur_unit_info && (win_InfoCreature || win_InfoHero || win_InfoHero2);
  if (is_described && win_InfoHero && has_hero_card(object.owner)) showheroinfo2(i);
  else if (is_described) show_effects();
  else if (object.traits.hero) showheroinfo(i);
  else showinfo(i);
}

function show_effects(): void {
  hide_windows();
  showmagicinfo(battle.cur_unit_info);
  show_button('win_InfoCreatureEffect');
}

/** Handles the button of each window that leads to the next one. */
export const show_next_info = (): void => show_any_info(battle.cur_unit_info);
