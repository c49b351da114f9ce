// The classic layout for desktops, in which the chat stands beside the field and also shows the log. Its buttons have
// ids of their own, which end in "2".
import { host_page } from '../../battle/host_page.ts';
import { control_groups, hide_groups } from '../../battle/page/control_groups.ts';
import {
  disable_button,
  hide_button,
  is_visible_element,
  show_button,
} from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { switch_atb_size } from '../../turn_order/bar/switch_atb_size.ts';
import { check_short_log } from '../log/battle_log.ts';
import { prepare_log_and_chat } from './chat_panel.ts';
import { chat } from './state.ts';

const { orders, magic, placement } = control_groups;
const twins = [...orders, ...magic, ...placement].filter((id) => !id.endsWith('2'));

/** Switches between the layouts when the player changes the setting in the middle of a battle. */
export function switch_classic_chat(classic: boolean): void {
  exchange_buttons(classic);
  for (const id of ['area_chat_header_area', 'area_chat_classic', 'area_chat']) hide_button(id);
  if (classic) {
    host_page.setOrientation?.('portrait', true);
    hide_button('log_panel');
    show_button('area_chat_classic');
  } else {
    host_page.setOrientation?.(battle.currentOrientation, true);
    if (battle.show_log) check_short_log();
    if (!chat.no_chat) show_button(chat.chat_opened ? 'area_chat' : 'area_chat_header_area');
  }
  host_page.updateOrientation?.();
  switch_atb_size();
  prepare_log_and_chat(); // each layout has a panel of its own
}

/** Replaces every visible button by its counterpart in the other layout. */
function exchange_buttons(classic: boolean): void {
  const book = document.getElementById('magic_book');
  if (book) book.style.top = classic ? '0%' : '12%';
  for (const id of twins) {
    const [from, to] = classic ? [id, `${id}2`] : [`${id}2`, id];
    if (!is_visible_element(from)) continue;
    hide_button(from);
    show_button(to);
  }
  const is_turn = battle.activeobj > 0 && !battle.command;
  if (!is_turn) control_groups.orders.forEach(disable_button); // showing a button enables it
  if (classic) hide_groups('shift');
  else if (is_turn && battle.shift_ok) show_button('shift_on');
}
