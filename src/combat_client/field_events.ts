// Pointer and touch events of the element that carries the battle field.
import { battle } from '../battle/state.ts';
import {
  click_event,
  mouse_down_event,
  mouse_move_event,
  mouse_out_event,
  mouse_up_event,
} from '../input/orders/mouse_events.ts';
import { touch_cancel_event, touch_end_event, touch_start_event } from '../input/orders/touch_events.ts';
import { MouseWheel } from '../turn_order/bar/scroll_atb.ts';

/** Adds the listeners to the field's element. Calling it again has no effect. */
export function listen_to_field(element: HTMLElement): void {
  const listeners = {
    mousedown: mouse_down_event,
    touchstart: touch_start_event,
    touchmove: mouse_move_event,
    mousemove: battle.android ? undefined : mouse_move_event,
    touchend: touch_end_event,
    touchcancel: touch_cancel_event,
    mouseup: mouse_up_event,
    click: click_event,
    mouseout: mouse_out_event,
    wheel: MouseWheel,
  };
  for (const [type, listener] of Object.entries(listeners)) {
    if (listener) element.addEventListener(type, listener as EventListener);
  }
}
