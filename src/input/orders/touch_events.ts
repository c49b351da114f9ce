// Handles fingers on the field. One finger points and taps; a touch with several fingers is ignored.
import { host_page } from '../../battle/host_page.ts';
import { operations } from '../../battle/operations.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { check_fullscreen } from '../../battle/page/full_screen.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer_position_battle } from '../../engine/draw/pointer.ts';
import { check_drawings } from '../../field/ticks/pointer_pump.ts';
import { end_press, onMouseDownFlash } from './press.ts';
import { onMouseUpFlash } from './release.ts';

const shortest_pause = 80; // ms between two touches that both count
const shortest_drag = 8; // px that the initiative bar must have scrolled to count as dragged

let has_several_fingers = false;

export function touch_start_event(event: TouchEvent): void {
  try {
    has_several_fingers = event.targetTouches.length > 1;
    if (has_several_fingers) {
      touch_cancel_event();
      return;
    }
    get_pointer_position_battle(event);
    battle.like_android = 1;
    if (!battle.android) return;
    document.getElementById('chattext')?.blur();
    const now = Date.now();
    if (now - battle.lasttimerdown < shortest_pause) return;
    battle.lasttimerdown = now;
    battle.is_touch = true;
    onMouseDownFlash();
    check_drawings();
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

export function touch_end_event(event: TouchEvent): void {
  host_page.hide_kdv_hint?.(event, true);
  try {
    end_touch(event);
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function end_touch(event: TouchEvent): void {
  check_fullscreen();
  get_pointer_position_battle(event);
  const { drag_atb, was_drag_atb, total_scroll, lasttimerup } = battle;
  const now = Date.now();
  const comes_too_soon = now - lasttimerup < shortest_pause;
  const dragged_bar = drag_atb && was_drag_atb && total_scroll >= shortest_drag;
  if (!comes_too_soon) battle.lasttimerup = battle.touch_up_time = now;
  if (comes_too_soon || dragged_bar || has_several_fingers) {
    touch_cancel_event();
    return;
  }
  event.preventDefault(); // keeps the browser from sending mouse events as well
  battle.total_delta = 0; // a finger trembles, so only what it has scrolled counts
  onMouseUpFlash(event);
  operations.kdv_client_global_touchend?.(event);
}

/** Ends a touch that was no tap. Nothing is ordered, and the next tick takes the pointer off the field. */
export function touch_cancel_event(): void {
  end_press();
  battle.dragingstek = false;
  battle.cancel_was = true;
}
