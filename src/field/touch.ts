// Touches on the field, and the window's own events.
import { operations } from '../battle/operations.ts';
import { failure_text, my_alert } from '../battle/page/error_reports.ts';
import { battle } from '../battle/state.ts';
import { get_pointer_position_battle } from '../engine/draw/pointer.ts';
import { resize_start } from './layout/layout.ts';
import { check_drawings } from './ticks/pointer_pump.ts';

const shortest_pause = 80; // ms between two touches that both count
const shortest_drag = 8; // px that the initiative bar must have scrolled

export function touch_start_event(event: TouchEvent): void {
  try {
    get_pointer_position_battle(event);
    battle.like_android = 1;
    if (!battle.android) return;
    document.getElementById('chattext')?.blur();
    const now = Date.now();
    if (now - battle.lasttimerdown < shortest_pause) return;
    battle.lasttimerdown = now;
    battle.is_touch = true;
    if (!operations.onMouseDownFlash) return;
    operations.onMouseDownFlash();
    check_drawings();
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

export function touch_end_event(event: TouchEvent): void {
  if (battle.combat_zoom > 1) operations.combat_field_zoom?.(0, 0, 1);
  operations.hide_kdv_hint?.(event, true);
  try {
    end_touch(event);
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function end_touch(event: TouchEvent): void {
  get_pointer_position_battle(event);
  battle.total_delta = 0;
  const now = Date.now();
  const is_new = now - battle.lasttimerup >= shortest_pause;
  const dragged_bar = battle.drag_atb && battle.was_drag_atb && battle.total_scroll >= shortest_drag;
  if (is_new) {
    battle.is_touch = false;
    battle.lasttimerup = battle.touch_up_time = now;
    if (!dragged_bar) {
      event.preventDefault(); // no mouse events shall follow
      operations.onMouseUpFlash?.(event);
      operations.kdv_client_global_touchend?.(event);
    }
    battle.total_scroll = 0;
  } else operations.touch_cancel_event?.(); // its press may have counted
  battle.was_drag_atb = 0;
  battle.drag_atb = false;
}

/** Keeps a touch from scrolling the page away. The event goes on, so the chat and other lists still scroll. */
export function preventDefault(event: TouchEvent): void {
  if (event.changedTouches.length) window.scrollTo(0, 0);
}

function window_changed(): void {
  operations.kdv_client_change_meta?.();
  resize_start();
}

/** Listens to the window and the page; calling it again adds nothing. */
export function watch_window(): void {
  window.addEventListener('resize', window_changed);
  window.addEventListener('orientationchange', window_changed);
  document.body.addEventListener('touchmove', preventDefault, { passive: true });
}
