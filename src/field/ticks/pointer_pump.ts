// Passes the pointer's position to the hover once per tick, and scrolls the initiative bar while it is dragged.
import { operations } from '../../battle/operations.ts';
import { is_field_covered } from '../../battle/page/control_groups.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { battle } from '../../battle/state.ts';
import { field } from '../state.ts';

export function check_drawings(): void {
  const { movemouse, mousedown, is_touch, cancel_was, drag_atb } = battle;
  if (!(movemouse || mousedown || is_touch || cancel_was || drag_atb)) return;
  // A window covers the field: what a cancelled touch has left there is cleared once the window has closed.
  if (cancel_was && is_field_covered()) return;
  try {
    const { x, y } = battle.mousePos;
    if (x > 0) {
      battle.f_mouse_x = x;
      battle.f_mouse_y = y;
      if (battle.last_mouse_x > 0) drag_bar(x);
    }
    battle.movemouse = false;
    battle.cancel_was = false;
    if (cancel_was) operations.onMouseMoveFlash?.(false, -1, -1);
    else operations.onMouseMoveFlash?.(false, x, y);
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function drag_bar(x: number): void {
  const delta = x - battle.last_mouse_x;
  battle.mouse_delta_x = delta;
  battle.last_mouse_x = x;
  if (!battle.drag_atb || !delta) return;
  battle.was_drag_atb = 1;
  battle.total_delta += Math.abs(delta);
  operations.scroll_atb?.(-delta / field.scaling);
}
