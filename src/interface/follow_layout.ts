// Places everything that lies over and beside the field again after the field has moved.
import { is_visible_element, show_button } from '../battle/page/page_elements.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';
import { hide_mini_info } from '../field/mini_info.ts';
import { show_coords } from '../input/marks/coords.ts';
import { show_landing_places } from '../input/marks/zone.ts';
import { cancel_todo_onRelease } from '../input/orders/touch_confirmation.ts';
import { show_replay_buttons } from '../playback/replay_controls.ts';
import { showreghint } from '../playback/tutorial/help_overlay.ts';
import { openbook } from '../spellbook/book/book_window.ts';
import { atb_scale } from '../turn_order/bar/atb_scale.ts';
import { show_atb_next_button } from '../turn_order/bar/page_buttons.ts';
import { insert_show } from '../turn_order/placement/insert_show.ts';
import { checkrune } from '../turn_order/runes.ts';
import { point_at_open_chat, set_chat_font } from './chat/chat_setup.ts';
import { scale_timer } from './turn_timer.ts';

export function follow_layout(): void {
  const { initialized, inserted, activeobj } = battle;
  if (initialized && !inserted) insert_show();
  atb_scale();
  scale_timer(); // the timer stands beside the bar
  show_coords(0, 0);
  if (initialized && is_visible_element('magic_book')) openbook();
  window.scrollTo(0, 0);
  if (battle.android) cancel_todo_onRelease();
  hide_mini_info();
  set_chat_font();
  point_at_open_chat();
  if (initialized && inserted && battle.setted_atb) show_atb_next_button();
  if (battle.reg_hint_visible) showreghint();
  if (activeobj && !battle.command) {
    checkrune(activeobj);
    if (battle.magicuse === 'teleport' && battle.carryo > 0) show_landing_places();
  }
  show_watcher_buttons();
}

/**
 * Shows spectators the buttons for leaving and for the replay, which they have at any time. Other players get some of
 * them after the battle.
 */
function show_watcher_buttons(): void {
  const { playero, playero2, player, battle_ended, is_howar } = battle;
  if (is_tutorial(battle.btype) || is_howar) return;
  const watches = !playero && !playero2;
  if (watches || player === 0 || battle_ended) show_button('back_to_game');
  if (watches || player === 0) show_button('back_to_home');
  if (watches || battle_ended) show_replay_buttons();
}
