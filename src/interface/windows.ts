// Closes what is open on the battle page: its windows, or all buttons and windows at once.
import { type ControlGroup, control_groups, hide_groups } from '../battle/page/control_groups.ts';
import { hide_button, is_visible_element, show_button } from '../battle/page/page_elements.ts';
import { hide_atb_buttons } from '../battle/page/placement_controls.ts';
import { battle } from '../battle/state.ts';
import { hide_mini_info } from '../field/mini_info.ts';
import { show_coords } from '../input/marks/coords.ts';
import { check_fin_pressed_level } from '../playback/hint_arrows/after_battle.ts';
import { hide_magic_book } from '../spellbook/book/book_window.ts';
import { separate_army_cancel } from '../turn_order/placement/separaty_apply.ts';
import { check_short_log } from './log/battle_log.ts';

/** Closes the open windows. A button then appears that opens the result window again, if that was one of them. */
export function hide_windows(keep_log = false): void {
  if (is_visible_element('magic_book')) hide_magic_book();
  // Cancelling also brings back the placement's buttons
  if (battle.initialized && is_visible_element('win_SeparateArmy')) separate_army_cancel();
  hide_groups('windows');
  if (!keep_log) close_full_log();
  if (is_visible_element('win_BattleResult')) {
    show_button('finish_return');
    check_fin_pressed_level();
  }
  hide_button('win_BattleResult');
}

function close_full_log(): void {
  if (battle.show_log && is_visible_element('win_FullLog')) check_short_log();
  hide_button('win_FullLog');
}

const groups = Object.keys(control_groups) as ControlGroup[];

/** Hides all buttons and windows. With 'info_on' the two buttons of the information mode stay as they are. */
export function hide_all_buttons(except?: 'info_on'): void {
  const task = battle.buttons_visible.win_Mission;
  hide_groups(...groups.filter((group) => group !== 'information' || !except));
  if (task) show_button('win_Mission'); // only this window's own button leads on from it
  hide_atb_buttons();
  if (!except) battle.info_button = false;
  battle.shift_button = false;
  if (battle.android) show_coords(0, 0);
  hide_mini_info();
}
