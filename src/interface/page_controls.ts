// Binds the controls of the battle page at the start of every battle. Each part of the client has a table that says
// what its controls do. The page may lack any of them.
import type { Controls } from '../battle/page/controls.ts';
import { watch_presses } from '../battle/page/double_press.ts';
import {
  check_off_fullscreen,
  full_screen_controls,
  offers_full_screen,
} from '../battle/page/full_screen.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { input_controls } from '../input/controls.ts';
import { replay_controls } from '../playback/replay_controls.ts';
import { help_controls } from '../playback/tutorial/help_overlay.ts';
import { spellbook_controls } from '../spellbook/controls.ts';
import { turn_order_controls } from '../turn_order/controls.ts';
import { may_transfer_command } from './army_control/control_window.ts';
import { army_control_controls } from './army_control/controls.ts';
import { chat_controls, name_filters, show_chat_choices } from './chat/controls.ts';
import { dialog_controls } from './dialog/yes_no_dialog.ts';
import { info_controls } from './info/controls.ts';
import { leaving_controls } from './leaving/controls.ts';
import { settings_controls } from './settings/settings_window.ts';
import { hide_all_buttons } from './windows.ts';

const parts: Controls[] = [
  turn_order_controls,
  help_controls,
  replay_controls,
  spellbook_controls,
  input_controls,
  info_controls,
  chat_controls,
  army_control_controls,
  dialog_controls,
  settings_controls,
  leaving_controls,
  full_screen_controls,
];

/** Binds the controls of a table to their handlers. Binding a control again has no effect. */
function bind(controls: Controls): void {
  for (const [id, handler] of Object.entries(controls)) {
    const handlers = typeof handler === 'function' ? { mouseup: handler } : handler;
    for (const [type, act] of Object.entries(handlers)) {
      document.getElementById(id)?.addEventListener(type, act);
    }
  }
}

export function init_html_data(): void {
  watch_presses();
  parts.forEach(bind);
  battle.full_screen_ok = offers_full_screen() && !shell.kdv_app_client;
  if (!battle.full_screen_ok) hide_button('fullscreen_setting');
  for (const prefix of ['', 'ms', 'webkit', 'moz']) {
    document.addEventListener(`${prefix}fullscreenchange`, check_off_fullscreen);
  }
  hide_all_buttons();
}

/** Sets up what depends on the battle's type and on the device. On a desktop some panels are wider. */
export function init_html_data2(): void {
  name_filters();
  show_chat_choices();
  (may_transfer_command() ? show_button : hide_button)('btn_BattleControl');
  if (battle.android) return;
  if (!is_tutorial(battle.btype)) {
    for (const id of ['log_panel', 'log_panel_tester']) widen(id, 'log_short_container');
  }
  widen('magic_book_page', 'book_skills_container');
}

const widen = (id: string, look: string) =>
  document.getElementById(id)?.classList.replace(look, `${look}_Desktop`);
