// Key events of the page. The app has no keyboard: only the game's site listens.
import { control_groups } from '../../battle/page/control_groups.ts';
import { key } from '../../battle/page/key_state.ts';
import { is_any_shown } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { onMouseMoveFlash } from '../hover/on_mouse_move.ts';
import { info_off_onRelease, info_onRelease, shift_off_onRelease, shift_onRelease } from '../modes.ts';
import { can_escape, check_keys } from './check_keys.ts';

/** Returns true for a key that switches a mode while it is held. */
const is_mode_key = (code: number): boolean => code === key.shift || code === key.ctrl;

export function key_down_event(event: KeyboardEvent): void {
  const { keyCode: code } = event;
  const state = battle.keys[code];
  if (state === -1) return;
  if (battle.chatfocus && is_mode_key(code)) return; // it belongs to what the player types
  if (!state) {
    if (code === key.shift && battle.shift_ok) shift_onRelease();
    if (code === key.ctrl && is_any_shown(control_groups.information)) info_onRelease();
    const is_browsers_shortcut = event.ctrlKey || event.altKey || event.metaKey; // Ctrl+D sets a bookmark
    if (!is_browsers_shortcut) {
      // Marks the key as used. In the browser's stand-in for a phone, Escape would otherwise also go back a page.
      if (code === key.escape && can_escape()) event.preventDefault();
      check_keys(code);
    }
  }
  battle.keys[code] = true;
  look_again();
}

export function key_up_event(event: KeyboardEvent): void {
  const { keyCode: code } = event;
  battle.ctrldown = false;
  if (is_mode_key(code) && !battle.keys[code]) return; // it was pressed in the chat
  if (code === key.shift && battle.shift_ok) shift_off_onRelease();
  if (code === key.ctrl && is_any_shown(control_groups.information)) info_off_onRelease(true);
  battle.keys[code] = false;
  if (event.key === 'Meta') release_keys();
  look_again();
}

/**
 * Releases all keys, because no event comes for a key that is let go in another window, or on a Mac while Cmd is held.
 */
function release_keys(): void {
  for (const [code, state] of Object.entries(battle.keys)) {
    if (state === true) key_up_event({ keyCode: Number(code) } as KeyboardEvent);
  }
}

/** Repeats the hover, because a key may change what a click would do. */
function look_again(): void {
  const { x, y } = battle.mousePos;
  onMouseMoveFlash(false, x, y, 1);
  battle.movemouse = true;
}

/** Calling it again adds no further listeners. */
export function listen_to_keys(): void {
  document.addEventListener('keydown', key_down_event);
  document.addEventListener('keyup', key_up_event);
  window.addEventListener('blur', release_keys);
}
