// The keyboard of the site's battle page: each key presses buttons, as long as these are shown. One press may do two
// things: Space defends and pauses.
import { operations } from '../../battle/operations.ts';
import { is_window_open } from '../../battle/page/control_groups.ts';
import { both } from '../../battle/page/controls.ts';
import { key } from '../../battle/page/key_state.ts';
import { is_any_shown } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { pause_button_onRelease, play_button_onRelease } from '../../playback/replay_controls.ts';
import { oneskillbutton_onRelease } from '../../spellbook/abilities/ability_buttons.ts';
import { hide_magic_book, magicbook_button_release } from '../../spellbook/book/book_window.ts';
import { rune_button_off_onRelease } from '../../spellbook/runes/rune_buttons.ts';
import { info_off_onRelease } from '../modes.ts';
import { defend_button_release, wait_button_release } from '../orders/turn_buttons.ts';

/** Controls, at least one of which must be shown, and what they do. */
type Button = [controls: string[], press: () => void];

/** When a shortcut has several buttons, it presses the first one that is shown. */
type Shortcut = [keys: number[], ...buttons: Button[]];

const close_book: Button = [both('magicbook_button_close'), hide_magic_book];

/** What Escape closes beside the windows that `hide_windows` closes. */
const closing: Button[] = [
  [['rune_off_button'], rune_button_off_onRelease],
  [['info_off'], () => info_off_onRelease()],
];

/** What Escape takes back: the choice of a spell or an ability. */
const cancelling: Button[] = [close_book, [both('oneskill_button_close'), oneskillbutton_onRelease]];

function wait(): void {
  battle.lasttimerwait = 0; // a finger that has rested on the button doesn't count for the key
  wait_button_release();
}

const shortcuts: Shortcut[] = [
  [
    [key.d, key.space],
    [both('defend_button'), defend_button_release],
  ],
  [[key.space], [['pause_button'], pause_button_onRelease], [['play_button'], play_button_onRelease]],
  [[key.w], [both('wait_button'), wait]],
  [[key.c], [both('magicbook_button'), magicbook_button_release], close_book],
  [[key.c], [[...both('oneskill_button'), ...both('oneskill_button_close')], oneskillbutton_onRelease]],
];

const is_shown = ([controls]: Button): boolean => is_any_shown(controls);

const is_page_covered = (): boolean => is_window_open() || is_any_shown(['win_BattleResult']);

/** Returns true while Escape has something to close or to take back. */
export const can_escape = (): boolean => is_page_covered() || [...closing, ...cancelling].some(is_shown);

/** Closes what is open. A spell that is being aimed is only taken back when no window was open. */
function close_or_cancel(): void {
  const buttons = is_page_covered() ? closing : [...closing, ...cancelling];
  for (const [, press] of buttons.filter(is_shown)) press();
  operations.hide_windows?.(false);
}

/**
 * Runs the shortcuts of a key, once for each press. While the player is writing in the chat, keys only close windows
 * and send the message.
 */
export function check_keys(code: number): void {
  if (code === key.escape) close_or_cancel();
  else if (!battle.chatfocus) press_shown(code);
  else if (code === key.enter) operations.btn_SendChatMessage_release?.();
}

function press_shown(code: number): void {
  const buttons = shortcuts
    .filter(([keys]) => keys.includes(code))
    .map(([, ...choices]) => choices.find(is_shown));
  // They are all found before the first is pressed, because a press may bring up the button of the next shortcut
  for (const button of buttons) button?.[1]();
}
