// Two modes that the player switches with buttons of the page, or with the Shift and Ctrl keys. In Shift mode stacks
// strike in another way. In information mode a click shows information about whatever is clicked.
import { control_groups, hide_groups } from '../battle/page/control_groups.ts';
import { KeyisDown, key } from '../battle/page/key_state.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';
import { waitbutton_onRollOut } from '../turn_order/bar/wait_preview.ts';
import { check_i_pressed_level, show_shift_button } from '../turn_order/war_buttons.ts';
import { onMouseMoveFlash } from './hover/on_mouse_move.ts';
import { set_cursor } from './marks/cursor.ts';

export function shift_onRelease(): void {
  set_shift_mode(true);
  look_again();
}

export function shift_off_onRelease(): void {
  set_shift_mode(false);
  ignore_until_released(key.shift);
  look_again();
}

function set_shift_mode(on: boolean): void {
  battle.shift_button = on;
  show_shift_button();
}

/** Closes the information window that is open. False when there is none. */
export function close_information(): boolean {
  const open = control_groups.information_windows.find((id) => battle.buttons_visible[id]);
  if (open) hide_button(open);
  return open !== undefined;
}

/** Switches the information mode on. When an information window is open, it only closes that. */
export function info_onRelease(): void {
  if (close_information()) return;
  show_button('info_off');
  check_i_pressed_level();
  hide_button('info_on');
  battle.info_button = true;
  set_cursor(0);
}

/** With `not_hide` the information windows stay open. */
export function info_off_onRelease(not_hide = false): void {
  ignore_until_released(key.ctrl);
  hide_button('info_off');
  show_button('info_on');
  if (!not_hide) hide_groups('information_windows');
  battle.info_button = false;
  if (battle.android) waitbutton_onRollOut();
}

/** Ignores a key until it is released: the mode has ended, and a key that is still held must not keep it on. */
function ignore_until_released(code: number): void {
  if (KeyisDown(code)) battle.keys[code] = -1;
}

/** Repeats the hover on touch screens, where no movement of the pointer would do so. */
function look_again(): void {
  if (!battle.android) return;
  const { x, y } = battle.mousePos;
  onMouseMoveFlash(false, x, y);
  battle.need_redraw_ground = true;
}
