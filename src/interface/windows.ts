// Closes what is open on the battle page: its windows, or all buttons and windows at once.
import { hide_button, is_visible_element, show_button } from '../battle/page/page_elements.ts';
import { hide_atb_buttons } from '../battle/page/placement_controls.ts';
import { is_survival } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';
import { hide_mini_info } from '../field/interface_sprites.ts';
import { show_coords } from '../input/marks/coords.ts';
import { showmitnv } from '../input/marks/mini_info.ts';
import { check_fin_pressed_level } from '../playback/hint_arrows/after_battle.ts';
import { hide_magic_book } from '../spellbook/book/book_window.ts';

const windows =
  `win_BattleControl win_InfoHero win_InfoHero2 win_InfoCreatureEffect win_InfoCreature win_Settings
  win_SeparateArmy`.match(/\w+/g)!;

/** A result window that is closed waits behind its button. */
export function hide_windows(keep_log = false): void {
  if (is_visible_element('magic_book')) hide_magic_book();
  for (const id of windows) hide_button(id);
  if (!keep_log) close_full_log();
  if (is_visible_element('win_BattleResult')) {
    show_button('finish_return');
    check_fin_pressed_level();
  }
  hide_button('win_BattleResult');
}

function close_full_log(): void {
  if (battle.show_log && is_visible_element('win_FullLog') && !battle.classic_chat) show_button('log_panel');
  hide_button('win_FullLog');
}

const buttons =
  `btn_expand btn_collapse win_dialog scroll_runes make_ins confirm_ins confirm_def_ins make_ins2
  confirm_ins2 confirm_def_ins2 confirm_todo cancel_todo backward_todo fastbattle_on fastbattle_off btn_defeat
  wait_button defend_button magicbook_button magicbook_button_close oneskill_button oneskill_button_close
  wait_button2 defend_button2 magicbook_button2 magicbook_button_close2 oneskill_button2 oneskill_button_close2
  magic_book info_button shift_off shift_on rune_button rune_off_button win_RunesDesktop btn_runesDesktop
  win_SeparateArmy separate_button backarmy_button win_InfoCreature win_InfoCreatureEffect win_InfoHero
  win_InfoHero2`.match(/\w+/g)!;

/** With 'info_on' the two buttons of the information mode stay as they are. */
export function hide_all_buttons(except?: 'info_on'): void {
  for (const id of buttons) hide_button(id);
  hide_atb_buttons();
  if (except !== 'info_on') {
    hide_button('info_off');
    hide_button('info_on');
    battle.info_button = false;
  }
  battle.shift_button = false;
  if (battle.android) show_coords(0, 0);
  if (is_survival(battle.btype)) showmitnv();
  else hide_mini_info();
}
