// The ring that a tap leaves on the screen.
import { element } from './page.ts';

/** Shows the ring. Called at every click on the start page, and at the end of each touch on the battle field. */
export function kdv_client_global_touchend(event: MouseEvent | TouchEvent) {
  const point = tapped_point(event);
  const clicker = element('kdv_client_clicker');
  if (!point || point.clientX < 0 || point.clientY < 0 || !clicker) return;
  clicker.style.left = `${point.clientX + scrollX}px`;
  clicker.style.top = `${point.clientY + scrollY}px`;
  clicker.hidden = false;
  const ring = clicker.firstElementChild as HTMLElement;
  ring.classList.remove('kdv_client_click_effect_anim');
  void ring.offsetWidth; // lets the animation begin again
  ring.classList.add('kdv_client_click_effect_anim');
}

/** Returns the tapped point. A click made by a program or a key has none. */
function tapped_point(event: MouseEvent | TouchEvent) {
  if ('clientX' in event && event.clientX && event.clientY) return event;
  return 'changedTouches' in event ? event.changedTouches[0] : undefined;
}
