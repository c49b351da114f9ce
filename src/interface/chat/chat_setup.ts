// Decides once per battle how its chat appears, and tells the site's page to arrange itself. The tutorial battles have
// no chat.

import { host_page } from '../../battle/host_page.ts';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { _KZS_PVE, _NEWTHIEF, _PVP_KZS, NEWKZS_T } from '../../battle/rules/battle_type_names.ts';
import { getbtype, is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { chat } from './state.ts';

const last_beginner_level = 4;
const over_the_button =
  'position: absolute; left: 0; top: 0; width: 200%; height: 200%; pointer-events: none; display: block;';

const without_chat = [4, NEWKZS_T, _PVP_KZS, _KZS_PVE, _NEWTHIEF];

export function updateChat(anyway = false): void {
  if (!(battle.pole_showed || anyway) || is_tutorial(battle.btype)) return;
  show_button('bottom_buttons');
  if (!battle.shownchat) set_up_chat();
  host_page.updateOrientation?.();
}

function set_up_chat(): void {
  const { btype, is_howar, player = 0, playero, classic_chat } = battle;
  battle.shownchat = true;
  if (getbtype(btype) === 3 || without_chat.includes(btype) || (btype === 1000 && is_howar) || player <= 0) {
    hide_button('area_chat_header_area');
    chat.no_chat = true;
  }
  if (!playero) hide_button('btn_ToggleChatTarget');
  if (!chat.no_chat && !classic_chat && !chat.chat_opened) show_button('area_chat_header_area');
  if (!classic_chat) return;
  hide_button('area_chat_header_area');
  hide_button('area_chat');
  const magic_book = document.getElementById('magic_book');
  if (magic_book) magic_book.style.top = '0%';
  host_page.setOrientation?.('portrait', true);
  show_button('area_chat_classic');
}

/** Shows beginners how to close the chat when it is open. */
export function point_at_open_chat(): void {
  const { pl_level, plid2, currentOrientation } = battle;
  const is_beginner = pl_level > 0 && pl_level <= last_beginner_level && plid2 <= 0;
  if (!is_beginner || document.getElementById('area_chat')?.style.display !== 'block') return;
  const shape = currentOrientation === 'portrait' ? 'V' : 'H';
  show_div_arrow('chat_panelClose_btn', `chat_close_arrow_${shape}`, over_the_button);
}

export function set_chat_font(): void {
  const size = Math.max(8, Math.floor(battle.stage_height / 40 / battle.MainPixelRatio));
  document.getElementById('chat_format_classic')?.style.setProperty('font-size', `${size}px`);
}
