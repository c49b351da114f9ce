// Switches the recipients of the player's lines between everybody and his allies. A leading "!" tells the server that a
// line is for allies.
import { battle } from '../../battle/state.ts';
import { panel } from './chat_panel.ts';
import { chat } from './state.ts';

export function btn_btn_ToggleChatTarget_release(): void {
  if (battle.classic_chat && !battle.playero) return;
  chat.to_allies = !chat.to_allies;
  const field = document.getElementById(panel().input) as HTMLInputElement | null;
  if (field) {
    const words = field.value.replace(/^!/, '');
    field.value = chat.to_allies ? `!${words}` : words;
    if (!battle.android) field.focus();
  }
  show_targets();
}

export function show_targets(): void {
  show_target('btn_ToggleChatTarget', '');
  show_target('btn_ToggleChatTarget_classic', '_desktop');
}

function show_target(id: string, layout: string): void {
  const { classList } = document.getElementById(id) ?? {};
  classList?.toggle(`formChatField_btn_SendToAll${layout}`, !chat.to_allies);
  classList?.toggle(`formChatField_btn_SendToAllies${layout}`, chat.to_allies);
}
