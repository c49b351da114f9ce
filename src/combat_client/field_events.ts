// Pointer and touch events of the element that carries the battle field.
import { operations } from '../battle/operations.ts';
import { failure_text, my_alert } from '../battle/page/error_reports.ts';
import { battle } from '../battle/state.ts';
import { get_pointer, get_pointer_position_battle } from '../engine/draw/pointer.ts';
import { preventDefault, touch_end_event, touch_start_event } from '../field/touch.ts';
import { touch_cancel_event } from '../input/orders/release.ts';
import { MouseWheel } from '../turn_order/bar/scroll_atb.ts';

/** Listening again adds nothing. */
export function listen_to_field(element: HTMLElement): void {
  const { mouse_down_event, mouse_up_event, click_event, mouse_out_event } = operations;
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
    mousewheel: MouseWheel,
    DOMMouseScroll: MouseWheel,
    contextmenu: refuse, // a long press and the right button have meanings of their own
  };
  for (const [type, listener] of Object.entries(listeners)) {
    if (listener) element.addEventListener(type, listener as EventListener);
  }
}

const refuse = (event: Event): void => event.preventDefault();

/** Takes the pointer's place; the next tick looks what lies there. */
export function mouse_move_event(event: MouseEvent | TouchEvent): void {
  try {
    get_pointer_position_battle(event);
    get_pointer();
    battle.movemouse = true;
  } catch (failure) {
    my_alert(failure_text(failure));
  }
  if (!('changedTouches' in event)) return;
  if (event.cancelable) event.preventDefault(); // the finger points, it scrolls nothing
  preventDefault(event);
}
