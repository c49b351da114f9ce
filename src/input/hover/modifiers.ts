// Reads from keys and buttons whether the player wants to strike in another way, or asks for information.

import { KeyisDown, key } from '../../battle/page/key_state.ts';
import { battle } from '../../battle/state.ts';

/** The middle and the right button ask for information. */
const has_other_button = (event: Event | false | 0): boolean =>
  Boolean(event) && 'button' in (event as MouseEvent) && (event as MouseEvent).button > 0;

export function read_modifiers(event: Event | false | 0): void {
  const shift = !battle.android && KeyisDown(key.shift);
  const ctrl = !battle.android && (KeyisDown(key.ctrl) || has_other_button(event));
  battle.shiftdown = (shift || battle.shift_button) && battle.shift_ok;
  battle.ctrldown = ctrl || battle.info_button;
}
