// Binds the controls of the battle page at the start of every battle. The page may lack any of them; a control that is
// bound already stays as it is. What a control does belongs to the folder that brings its handler.

import { hide_button } from '../battle/page/page_elements.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { confirm_todo_onRelease } from '../input/orders/confirm_todo.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from '../input/orders/fast_battle.ts';
import { cancel_todo_onRelease } from '../input/orders/touch_confirmation.ts';
import { help_button_onRelease } from '../playback/tutorial/help_overlay.ts';
import { oneskillbutton_onRelease } from '../spellbook/abilities/ability_buttons.ts';
import * as book from '../spellbook/book/book_window.ts';
import { choose_released_block } from '../spellbook/book/spell_choice.ts';
import * as runes from '../spellbook/runes/rune_buttons.ts';
import { atb_next_release, atb_prev_release, MouseWheel } from '../turn_order/bar/scroll_atb.ts';
import * as wait_preview from '../turn_order/bar/wait_preview.ts';
import { btn_collapse_release, btn_expand_release } from '../turn_order/button_folding.ts';
import {
  confirm_ins_event,
  confirm_ins_event2,
  setins_event_save,
} from '../turn_order/placement/recorded_buttons.ts';
import { separate_army_apply, separate_army_cancel } from '../turn_order/placement/separaty_apply.ts';
import { slider_but1_onRelease, slider_but2_onRelease } from '../turn_order/placement/split_window.ts';
import {
  atb_combine_onRelease,
  atb_separat_onRelease,
  backarmy_button_onRelease,
  separate_button_onRelease,
} from '../turn_order/placement/stack_buttons.ts';
import { show_next_info } from './info/show_any_info.ts';
import * as leave from './leaving/leave_battle.ts';
import { mission_ok_onRelease } from './leaving/mission_button.ts';
import { finish_battle_close_onRelease, finish_return_onRelease } from './leaving/result_controls.ts';
import * as full_screen from './view/full_screen.ts';
import { hide_all_buttons } from './windows.ts';

type Handler = (event: Event) => void;

/** Handlers by the ids of their controls, called when the control is released. */
const releases: Record<string, Handler> = {
  btn_next_Mission: mission_ok_onRelease,
  help_button: help_button_onRelease,
  back_to_game: leave.back_to_game_button_onRelease,
  back_to_home: leave.back_to_home_button_onRelease,
  btn_watch_WatchBattle: leave.btn_watch_WatchBattle_onRelease,
  btn_continue_WatchBattle: leave.btn_continue_WatchBattle_onRelease,
  finish_return: finish_return_onRelease,
  finish_battle_close: finish_battle_close_onRelease,
  confirm_todo: confirm_todo_onRelease,
  cancel_todo: cancel_todo_onRelease,
  btn_expand: btn_expand_release,
  btn_collapse: btn_collapse_release,
  fastbattle_on: fastbut_onRelease2,
  fastbattle_off: fastbutcancel_onRelease,
  separate_button: separate_button_onRelease,
  magicbook_button: book.magicbook_button_release,
  magicbook_button2: book.magicbook_button_release,
  magicbook_button_close: book.hide_magic_book,
  magicbook_button_close2: book.hide_magic_book,
  close_book: book.hide_magic_book,
  book_next: book.book_next_release,
  book_prev: book.book_prev_release,
  magic_book_page: choose_released_block,
  oneskill_button: oneskillbutton_onRelease,
  oneskill_button2: oneskillbutton_onRelease,
  oneskill_button_close: oneskillbutton_onRelease,
  oneskill_button_close2: oneskillbutton_onRelease,
  rune_button: runes.rune_button_onRelease,
  rune_off_button: runes.rune_button_off_onRelease,
  close_runeScroll: runes.rune_button_off_onRelease,
  rune_scroll_show_hide: runes.rune_scroll_show_hide_release,
  backarmy_button: backarmy_button_onRelease,
  slider_but1: slider_but1_onRelease,
  slider_but2: slider_but2_onRelease,
  btn_separate_separate_army: separate_army_apply,
  btn_cancel_separate_army: separate_army_cancel,
  btn_effects_info_hero: show_next_info,
  btn_effects_info_creature: show_next_info,
  btn_effects_info: show_next_info,
  btn_close_info_hero: () => hide_button('win_InfoHero'),
  btn_close_info_creature: () => hide_button('win_InfoCreature'),
  btn_close_info_creature_effect: () => hide_button('win_InfoCreatureEffect'),
};
for (let slot = 1; slot <= 10; slot++) {
  releases[`atb_combine${slot}`] = atb_combine_onRelease;
  releases[`atb_separat${slot}`] = atb_separat_onRelease;
  releases[`rune${slot}`] = runes.release_rune;
  releases[`rune${slot}d`] = runes.release_rune;
}

/** The placement's buttons record all that happens to them. */
const recorded: Record<string, Handler> = {
  make_ins: setins_event_save,
  make_ins2: setins_event_save,
  confirm_ins: confirm_ins_event,
  confirm_ins2: confirm_ins_event,
  confirm_def_ins: confirm_ins_event2,
  confirm_def_ins2: confirm_ins_event2,
};
const recorded_events = ['mouseup', 'touchstart', 'touchend', 'touchmove', 'mousemove', 'mousedown'];

const wait_previews: Record<string, Handler> = {
  mouseover: wait_preview.waitbutton_onRollOver,
  mousedown: wait_preview.waitbutton_onRollOver,
  touchstart: wait_preview.waitbutton_onTouchstart,
  mouseout: wait_preview.waitbutton_onRollOut,
};

const bind = (id: string, type: string, handler: Handler) =>
  document.getElementById(id)?.addEventListener(type, handler);

export function init_html_data(): void {
  battle.full_screen_ok = full_screen.offers_full_screen() && !shell.kdv_app_client;
  if (battle.full_screen_ok) {
    bind('fullscreen_setting', 'mouseup', full_screen.fullscreen_on_release);
    bind('fullscreen_on', 'mouseup', full_screen.fullscreen_on_release);
    bind('fullscreen_off', 'mouseup', full_screen.fullscreen_off_release);
  } else hide_button('fullscreen_setting');
  for (const prefix of ['', 'ms', 'webkit', 'moz']) {
    document.addEventListener(`${prefix}fullscreenchange`, full_screen.check_off_fullscreen);
  }
  for (const type of ['mousewheel', 'DOMMouseScroll']) bind(battle.war_scr, type, MouseWheel);
  for (const [id, handler] of Object.entries(releases)) bind(id, 'mouseup', handler);
  bind('magic_book_page', 'wheel', book.turn_page_by_wheel);
  for (const [id, handler] of Object.entries(recorded)) {
    for (const type of recorded_events) bind(id, type, handler);
  }
  for (const [type, handler] of Object.entries(wait_previews)) {
    bind('wait_button', type, handler);
    bind('wait_button2', type, handler);
  }
  hide_all_buttons();
}

/** What depends on the battle's type and on the device. */
export function init_html_data2(): void {
  if (battle.android) return;
  if (!is_tutorial(battle.btype)) {
    for (const id of ['log_panel', 'log_panel_tester']) widen(id, 'log_short_container');
  }
  bind('atb_next', 'mouseup', atb_next_release);
  bind('atb_prev', 'mouseup', atb_prev_release);
  widen('magic_book_page', 'book_skills_container');
}

/** On a desktop a panel has another shape. */
const widen = (id: string, look: string) =>
  document.getElementById(id)?.classList.replace(look, `${look}_Desktop`);
