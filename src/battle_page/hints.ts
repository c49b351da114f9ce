// Shows hints: the name of a button, or the text that the client has written into an element's `hint`. A mouse gets
// them by resting on the element, a finger by a long press, or by a tap where a tap does nothing else.
import { toSafeMarkup } from '../battle/page/safe_markup.ts';

const rest = 400; // ms
const from_edge = 8; // px

let tip: HTMLElement | undefined;
let waiting = 0;
const pressed = { x: -1, y: -1 };

/** Elements with a hint. The chat's filters are left out, because their names are written on them. */
const bearers = '[hint]:not(.chat_filter), :has(> .name)';

const bearer_of = ({ target }: Event) =>
  target instanceof Element ? target.closest<HTMLElement>(bearers) : null;

function text_of(bearer: HTMLElement): Node | string {
  const hint = bearer.getAttribute('hint');
  if (hint) return toSafeMarkup(hint);
  return bearer.querySelector(`.name [lang="${document.documentElement.lang}"]`)?.textContent ?? '';
}

export function hide_hint(): void {
  clearTimeout(waiting);
  tip?.remove();
  tip = undefined;
}

function show_hint(bearer: HTMLElement): void {
  hide_hint();
  const text = text_of(bearer);
  if (!text || !bearer.isConnected) return;
  tip = document.createElement('div');
  tip.className = 'page_hint';
  tip.append(text);
  bearer.closest('.over_all, #full_container')?.append(tip); // so that it disappears with its window
  place(tip, bearer);
}

/** Returns true for elements in a column, where a hint above or below would cover the next button. */
const stands_in_column = ({ parentElement }: HTMLElement) =>
  parentElement !== null && getComputedStyle(parentElement).flexDirection.startsWith('column');

/**
 * Places the hint below its element, or above it where there is no room. In a column and at the right edge it goes to
 * the left of the element.
 */
function place({ style, offsetWidth: width, offsetHeight: height }: HTMLElement, bearer: HTMLElement): void {
  const around = bearer.getBoundingClientRect();
  const middle = { x: around.left + around.width / 2, y: around.top + around.height / 2 };
  const is_at_right =
    (stands_in_column(bearer) || middle.x > innerWidth - width / 2 - from_edge) &&
    around.left > width + 2 * from_edge;
  const below = around.bottom + from_edge;
  const above = around.top - from_edge - height;
  const x = is_at_right ? around.left - from_edge - width : middle.x - width / 2;
  const y = is_at_right ? middle.y - height / 2 : below + height < innerHeight ? below : above;
  style.left = `${Math.max(from_edge, Math.min(x, innerWidth - width - from_edge))}px`;
  style.top = `${Math.max(from_edge, y)}px`;
}

function wait_for_hint(event: Event): void {
  const bearer = bearer_of(event);
  hide_hint();
  if (bearer) waiting = window.setTimeout(show_hint, rest, bearer);
}

/**
 * Ends a touch. When the player has held a button to read its name, the release doesn't press the button: no mouse
 * events follow the touch.
 */
function end_touch(event: Event): void {
  if (tip && !bearer_of(event)?.hasAttribute('hint_click')) event.preventDefault();
  hide_hint();
}

function show_at_tap(event: Event): void {
  const bearer = bearer_of(event);
  if (bearer?.hasAttribute('hint_click')) show_hint(bearer);
}

/**
 * Returns true while the mouse rests where it was last pressed. The press may have put another button under it, whose
 * name the player hasn't asked for.
 */
const is_under_press = ({ clientX, clientY }: MouseEvent) => clientX === pressed.x && clientY === pressed.y;

export function listen_for_hints(page: HTMLElement): void {
  page.addEventListener('pointerover', (event) => {
    if (event.pointerType === 'mouse' && !is_under_press(event)) wait_for_hint(event);
  });
  page.addEventListener('mousedown', ({ clientX: x, clientY: y }) => Object.assign(pressed, { x, y }));
  page.addEventListener('pointerleave', (event) => event.pointerType === 'mouse' && hide_hint());
  page.addEventListener('touchstart', wait_for_hint, { passive: true });
  page.addEventListener('touchend', end_touch);
  for (const type of ['touchcancel', 'touchmove', 'mousedown']) {
    page.addEventListener(type, hide_hint, { passive: true });
  }
  page.addEventListener('click', show_at_tap);
}
