// The keyboard of the site's battle page: each key presses buttons, as long as these are shown. One press may do two
// things: Space defends and pauses.
import { operations } from '../../battle/operations.ts';
import { key } from '../../battle/page/key_state.ts';
import { is_any_shown } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { pause_button_onRelease, play_button_onRelease } from '../../playback/replay_controls.ts';
import { oneskillbutton_onRelease } from '../../spellbook/abilities/ability_buttons.ts';
import { hide_magic_book, magicbook_button_release } from '../../spellbook/book/book_window.ts';
import { rune_button_off_onRelease } from '../../spellbook/runes/rune_buttons.ts';
import { separate_army_cancel } from '../../turn_order/placement/separaty_apply.ts';
import { info_off_onRelease } from '../modes.ts';
import { defend_button_release, wait_button_release } from '../orders/turn_buttons.ts';

/** Controls, at least one of which must be shown, and what they do. */
type Button = [controls: string[], press: () => void];

/** When a shortcut has several buttons, it presses the first one that is shown. */
type Shortcut = [keys: number[], ...buttons: Button[]];

const both = (id: string) => [id, `${id}2`];

const close_book: Button = [both('magicbook_button_close'), hide_magic_book];

const closing: Shortcut[] = [
  [[key.escape], close_book],
  [[key.escape], [['rune_off_button'], rune_button_off_onRelease]],
  [[key.escape], [['info_off'], () => info_off_onRelease()]],
  [[key.escape], [both('oneskill_button_close'), oneskillbutton_onRelease]],
  [[key.escape], [['win_SeparateArmy'], separate_army_cancel]],
];

const acting: Shortcut[] = [
  [
    [key.d, key.space],
    [both('defend_button'), defend_button_release],
  ],
  [[key.space], [['pause_button'], pause_button_onRelease], [['play_button'], play_button_onRelease]],
  [[key.w], [both('wait_button'), wait_button_release]],
  [[key.c], [both('magicbook_button'), magicbook_button_release], close_book],
  [[key.c], [[...both('oneskill_button'), ...both('oneskill_button_close')], oneskillbutton_onRelease]],
];

function press(shortcuts: Shortcut[], code: number): void {
  for (const [keys, ...buttons] of shortcuts) {
    if (keys.includes(code)) buttons.find(([controls]) => is_any_shown(controls))?.[1]();
  }
}

/**
 * Runs the shortcuts of a key, once for each press. While the player is writing in the chat, keys only close windows
 * and send the message.
 */
export function check_keys(code: number): void {
  press(closing, code);
  if (code === key.escape) operations.hide_windows?.(false);
  if (!battle.chatfocus) press(acting, code);
  else if (code === key.enter) operations.btn_SendChatMessage_release?.();
}
