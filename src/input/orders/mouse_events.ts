// Handles the mouse over the field. Browsers also send mouse events after a touch; these are dropped.
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { check_fullscreen } from '../../battle/page/full_screen.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer, get_pointer_position_battle } from '../../engine/draw/pointer.ts';
import { check_drawings } from '../../field/ticks/pointer_pump.ts';
import { preventDefault } from '../../field/window_events.ts';
import { combat_field_zoom } from './field_zoom.ts';
import { end_press, onMouseDownFlash } from './press.ts';
import { onMouseUpFlash } from './release.ts';

const touch_echo = 1000; // ms after a touch in which mouse events belong to it
const shortest_pause = 50; // ms between two releases that both count

const follows_touch = () => Date.now() - battle.touch_up_time < touch_echo;

/** After a touch on a desktop, the mouse moves to the button that confirms it, and must not change the target. */
const is_confirming = () => battle.zoomed && !battle.android;

export function mouse_down_event(event: MouseEvent): void {
  if (follows_touch()) return;
  if (!battle.zoomed) battle.like_android = 0; // a click acts at once, even if a finger has touched the field before
  battle.is_touch = true;
  report_failure(() => {
    get_pointer_position_battle(event);
    onMouseDownFlash();
    check_drawings();
  });
}

export function mouse_up_event(event: MouseEvent): void {
  get_pointer_position_battle(event);
  check_fullscreen();
  if (!battle.is_touch && !battle.dragingstek) return; // it was pressed elsewhere, such as on a button
  if (battle.inserted && battle.battle_mouse_x === -1) {
    end_press(); // released at the screen's edge: no order for the mouse's last position
    return;
  }
  const now = Date.now();
  if (now - battle.lasttimerup < shortest_pause || follows_touch()) return;
  battle.lasttimerup = now;
  report_failure(() => onMouseUpFlash(event));
}

/** Takes the position of the mouse or finger. The next tick finds out what lies there. */
export function mouse_move_event(event: MouseEvent | TouchEvent): void {
  report_failure(() => {
    if (is_confirming()) return;
    get_pointer_position_battle(event);
    get_pointer();
    battle.movemouse = true;
  });
  if (!('changedTouches' in event)) return;
  if (event.cancelable) event.preventDefault(); // the finger points, and must not scroll the page
  preventDefault(event);
}

/** Takes only the position, because the release has already acted. */
export const click_event = (event: MouseEvent): void => get_pointer_position_battle(event);

export function mouse_out_event(): void {
  if (is_confirming()) return;
  battle.battle_mouse_x = battle.battle_mouse_y = -1;
  if (battle.android) {
    if (battle.combat_zoom > 1) combat_field_zoom(0, 0, 1);
    battle.total_delta = 0;
    return; // a finger's press goes on
  }
  end_press();
  battle.mousePos = { x: -1, y: -1 };
  battle.movemouse = true;
}

function report_failure(work: () => void): void {
  try {
    work();
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}
