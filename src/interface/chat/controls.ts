import { alike, type Controls, numbered } from '../../battle/page/controls.ts';
import { hide_button, set_tooltip, show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';
import { resize_start } from '../../field/layout/layout.ts';
import { prepare_log_and_chat } from './chat_panel.ts';
import { btn_SendChatMessage_release } from './sending.ts';
import { type ChatFilter, chat } from './state.ts';
import { btn_btn_ToggleChatTarget_release, show_targets } from './targets.ts';

const filter_buttons = ['chat_panelPosition_btn', 'cl_chat_panelPosition_btn'];

/** The hint on the button of each filter. */
const chat_tip: Words[] = [
  ['Показаны все сообщения', 'All messages are shown'],
  ['Скрыты сообщения гостей', "Guests' messages are hidden"],
  ['Показаны только сообщения союзников', "Only allies' messages are shown"],
  ['Скрыты все сообщения', 'All messages are hidden'],
];

/** Switches to the next filter. Each filter has a button of its own, and a press on it leads here. */
function choose_next_filter(): void {
  chat.filter = ((chat.filter % chat_tip.length) + 1) as ChatFilter;
  show_filter();
  prepare_log_and_chat();
}

function show_filter(): void {
  for (const id of filter_buttons) {
    numbered(id, chat_tip.length).forEach(hide_button);
    show_button(id + chat.filter);
  }
}

/** Shows the current filter and recipients. The player's choices carry over to the next battle, whose page is new. */
export function show_chat_choices(): void {
  show_filter();
  show_targets();
}

export function name_filters(): void {
  for (const id of filter_buttons) {
    for (const [i, tip] of chat_tip.entries()) set_tooltip(`${id}${i + 1}`, in_language(tip));
  }
}

const keyboard_leaves = 500; // ms until the keyboard has gone and the window has its old size again

/**
 * Returns the handler for a chat field that gains or loses the focus. While the player types, the field doesn't follow
 * the window's size.
 */
const focus = (has_focus: boolean) => () => {
  battle.chatfocus = has_focus;
  if (!has_focus) setTimeout(resize_start, keyboard_leaves);
};

export const chat_controls: Controls = {
  ...alike(
    filter_buttons.flatMap((id) => numbered(id, chat_tip.length)),
    choose_next_filter,
  ),
  ...alike(['btn_SendChatMessage', 'btn_SendChatMessage_classic'], btn_SendChatMessage_release),
  ...alike(['btn_ToggleChatTarget', 'btn_ToggleChatTarget_classic'], btn_btn_ToggleChatTarget_release),
  ...alike(['chattext', 'chattext_classic'], {
    mouseup: focus(true),
    focusin: focus(true),
    focusout: focus(false),
  }),
};
