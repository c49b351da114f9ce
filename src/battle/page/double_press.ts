// Drops presses that the player doesn't mean. The first half of a double click may close a window, turn a page or
// exchange a button, and the second half would press whatever lies there then: a tap too many on "Cancel" would make the
// stack wait. And whoever presses the field and lets go beside it has changed his mind.
import { battle } from '../state.ts';
import { double_click } from './controls.ts';

const same_place = 14; // CSS px, about 2 mm; presses that lie further apart are both meant

/** Returns the control that was pressed, or the part of the page around it that has an id. */
const control_of = ({ target }: Event): Element | null =>
  target instanceof Element ? target.closest('[id]') : null;

/** While a window is open, the field's element covers the whole page. */
const is_on_field = (event: Event): boolean => control_of(event)?.id === battle.war_scr;

/** Buttons that only differ in their number, such as the speeds, replace one another: quick clicks go through them. */
const take_turns = (one = '', other = ''): boolean => one.replace(/\d/, '#') === other.replace(/\d/, '#');

/** A control and the text or picture in it are the same. */
const is_same = (one: Element | null, other: Element | null): boolean =>
  take_turns(one?.id, other?.id) || Boolean(one?.contains(other) || other?.contains(one));

/**
 * Returns a function that compares each press with the last one: whether it is the second half of a double click, and
 * whether another control lies there now.
 */
function compare_presses() {
  let last = {
    control: null as Element | null,
    time: Number.NEGATIVE_INFINITY,
    x: Number.NaN,
    y: Number.NaN,
  };
  return (event: MouseEvent) => {
    const { timeStamp: time, clientX: x, clientY: y } = event;
    const control = control_of(event);
    const is_second = time - last.time < double_click && Math.hypot(x - last.x, y - last.y) < same_place;
    const has_changed = is_second && !is_same(control, last.control);
    if (!has_changed) last = { control, time, x, y };
    return { is_second, has_changed };
  };
}

// A tap beside a button presses it all the same: browsers move its mouse events, but not all of them its pointer events.
// So each kind is only compared with its own.
const compare_pointer = compare_presses();
const compare_mouse = compare_presses();

// About the current press, or else the last one
let is_second = false; // it is the second half of a double click
let is_dropped = false;
let began_on_field = false;

const dropped_touches = new Set<number>();

function begin_press(event: PointerEvent): void {
  ({ is_second, has_changed: is_dropped } = compare_pointer(event));
  // The mouse events of a tap on a button may come late, when the next finger is already on the field
  began_on_field = is_on_field(event) && event.pointerType !== 'touch';
}

/**
 * On a busy page the second touch of a double tap begins before the browser sends the mouse events of the first. Only
 * these bring something else under the finger, and the mouse events of the second touch would press it.
 */
function check_late_tap(event: MouseEvent): void {
  const { has_changed } = compare_mouse(event);
  if (is_second && has_changed) is_dropped = true;
}

/** Clicks by the keyboard or a script belong to no press. */
const is_without_press = ({ type, detail }: MouseEvent): boolean => type === 'click' && !detail;

function drop_mouse(event: MouseEvent): void {
  const has_left_field = began_on_field && !is_on_field(event);
  if (is_without_press(event) || !(is_dropped || has_left_field)) return;
  event.stopImmediatePropagation();
  event.preventDefault(); // a check box must not change either
}

/** Drops a touch from its beginning to its end, whatever other fingers do meanwhile. */
function drop_touch(event: TouchEvent): void {
  const { identifier } = event.changedTouches[0];
  if (event.type === 'touchstart') {
    if (is_dropped) dropped_touches.add(identifier);
    else dropped_touches.delete(identifier); // browsers use the numbers again
  }
  if (dropped_touches.has(identifier)) event.stopImmediatePropagation();
}

/**
 * Returns true when the current press, or else the last one, is the second half of a double click whose first half has
 * had an effect at the time `acted_at`, in ms. Whoever goes on clicking is heard again after a while.
 */
export const is_rest_of_double_click = (acted_at: number): boolean =>
  is_second && Date.now() - acted_at < double_click;

/** Listens to the whole page; calling it again adds nothing. */
export function watch_presses(): void {
  window.addEventListener('pointerdown', begin_press, true);
  window.addEventListener('mousedown', check_late_tap, true);
  for (const type of ['mousedown', 'mouseup', 'click'] as const) {
    window.addEventListener(type, drop_mouse, true);
  }
  for (const type of ['touchstart', 'touchend'] as const) {
    window.addEventListener(type, drop_touch, { capture: true, passive: true });
  }
}
