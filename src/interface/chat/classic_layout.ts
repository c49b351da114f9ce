// The classic layout, for desktops: the chat stands beside the field and carries the log too. Its buttons have ids of
// their own, which end in "2".
import { host_page } from '../../battle/host_page.ts';
import { control_groups, hide_groups } from '../../battle/page/control_groups.ts';
import { setCookies } from '../../battle/page/cookies.ts';
import { hide_button, is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { resized_war_scr } from '../../field/layout/layout.ts';
import { check_short_log } from '../log/battle_log.ts';
import { switch_atb_size } from '../settings/switches.ts';
import { check_newmess } from './chat_panel.ts';
import { chat } from './state.ts';

const { orders, magic, placement } = control_groups;
const twins = [...orders, ...magic, ...placement].filter((id) => !id.endsWith('2'));

export function btn_classic_chat_setting_release(): void {
  battle.classic_chat = !battle.classic_chat;
  switch_classic_chat();
  for (const id of ['area_chat_header_area', 'area_chat_classic', 'area_chat']) hide_button(id);
  if (battle.classic_chat) {
    host_page.setOrientation?.('portrait', true);
    hide_button('log_panel');
    show_button('area_chat_classic');
  } else {
    host_page.setOrientation?.(battle.currentOrientation, true);
    if (battle.show_log) check_short_log();
    if (!chat.no_chat) show_button(chat.chat_opened ? 'area_chat' : 'area_chat_header_area');
  }
  host_page.updateOrientation?.();
  resized_war_scr(1);
  setCookies('combat_classic_chat', battle.classic_chat);
}

/** Every button that is shown gives way to its twin. */
function switch_classic_chat(): void {
  const { classic_chat } = battle;
  const book = document.getElementById('magic_book');
  if (book) book.style.top = classic_chat ? '0%' : '12%';
  for (const id of twins) {
    const [from, to] = classic_chat ? [id, `${id}2`] : [`${id}2`, id];
    if (!is_visible_element(from)) continue;
    hide_button(from);
    show_button(to);
  }
  if (classic_chat) {
    hide_groups('shift');
    document.getElementById('chat_classic_inside')?.replaceChildren();
  }
  switch_atb_size();
  check_newmess();
}
