// Handles a finger or mouse button that goes down on the field. It may begin to drag the initiative bar, to enlarge the
// field or, before the battle, to drag a stack. A tap only takes effect with the release.
import { combat_zoom_timer } from '../../battle/constants.ts';
import { operations } from '../../battle/operations.ts';
import { is_field_covered } from '../../battle/page/control_groups.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer } from '../../engine/draw/pointer.ts';
import { setactivestek } from '../../turn_order/placement/setactivestek.ts';
import { get_cur_atb } from '../hover/bar_cell.ts';
import { end_long_press, start_long_press } from '../hover/long_press.ts';
import { combat_field_zoom } from './field_zoom.ts';
import { let_stack_go, may_place, press_stack } from './placement.ts';
import { cancel_todo_lite } from './touch_confirmation.ts';

/** How far beside the initiative bar a finger may land and still hit it, in design px: across and down. */
const finger_margin = [10, 40] as const;

export function onMouseDownFlash(): void {
  battle.press_is_used = battle.buttons_visible.win_Mission === 1;
  if (battle.press_is_used) {
    operations.mission_ok_onRelease?.();
    return;
  }
  if (is_field_covered()) return;
  battle.mousedown = true;
  get_pointer();
  const { x, y } = battle.mousePos;
  if (!battle.inserted) press_placement(get_cur_atb(x, y));
  else if (get_cur_atb(x, y, ...(battle.android ? finger_margin : []))) begin_bar_drag(x);
  else start_long_press(combat_zoom_timer);
}

/** Ends a press, whatever came of it, and clears its state for the next one. */
export function end_press(): void {
  battle.mousedown = battle.is_touch = battle.drag_atb = false;
  battle.was_drag_atb = battle.total_delta = battle.total_scroll = 0;
  let_stack_go();
  end_long_press();
  if (battle.combat_zoom > 1) combat_field_zoom(0, 0, 1);
}

function begin_bar_drag(x: number): void {
  if (battle.android && battle.zoomed) cancel_todo_lite();
  battle.drag_atb = true;
  battle.last_mouse_x = x;
}

function press_placement(slot: number): void {
  battle.dragingstek = false; // the last drag may have ended beside the field, or with a right click
  if (!may_place()) return;
  if (!slot) {
    press_stack();
    return;
  }
  setactivestek(slot);
  battle.dragingstek = battle.activestek > 0 && !battle.buttons_visible.win_SeparateArmy;
}
