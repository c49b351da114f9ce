import { alike, type Controls } from '../../battle/page/controls.ts';
import { hide_button } from '../../battle/page/page_elements.ts';
import { show_next_info } from './show_any_info.ts';

export const info_controls: Controls = {
  ...alike(['btn_effects_info_hero', 'btn_effects_info_creature', 'btn_effects_info'], show_next_info),
  btn_close_info_hero: () => hide_button('win_InfoHero'),
  btn_close_info_creature: () => hide_button('win_InfoCreature'),
  btn_close_info_creature_effect: () => hide_button('win_InfoCreatureEffect'),
};
