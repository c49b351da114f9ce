// Shows, hides, enables and disables the page's controls by element id. The page may lack any of them;
// `buttons_visible` still records whether they would be shown.
import { host_page } from '../host_page.ts';
import { is_tutorial } from '../rules/battle_types.ts';
import { battle } from '../state.ts';
import { both } from './controls.ts';

/** `disp` keeps the inline display style that a hidden element gets back when it is shown. */
type PageElement = HTMLElement & { disp?: string };

const element = (id: string) => document.getElementById(id) as PageElement | null;

export function show_button(id: string) {
  battle.buttons_visible[id] = 1;
  const control = element(id);
  if (!control) return;
  enable_button(id);
  const was_hidden = control.style.display === 'none';
  control.style.display = control.disp ?? '';
  // The browser remembers how far the player had scrolled, but the window may now describe something else
  if (was_hidden) control.querySelector('.win_scroll')?.scrollTo(0, 0);
}

export function hide_button(id: string) {
  battle.buttons_visible[id] = 0;
  const control = element(id);
  if (!control) return;
  const { display } = control.style;
  if (display !== 'none' && control.matches('.over_all')) battle.book_closed_timer = Date.now();
  if (display && display !== 'none') control.disp = display;
  control.style.display = 'none';
}

/** Returns whether any of the controls is recorded as shown, even if the page lacks it. */
export const is_any_shown = (ids: string[]): boolean => ids.some((id) => battle.buttons_visible[id] === 1);

/** Returns whether a control is visible. One that is only hidden by the style sheet counts as visible. */
export function is_visible_element(id: string) {
  const control = element(id);
  return control !== null && control.style.display !== 'none';
}

/** Returns the width of a control in CSS px, or the width that a hidden one would have. */
export function width_when_shown(id: string): number {
  const control = element(id);
  if (!control) return 0;
  const { display } = control.style;
  control.style.display = 'block';
  const width = control.offsetWidth;
  control.style.display = display;
  return width;
}

/** Writes markup into an element. Callers must make sure that the names in it are safe. */
export function write_markup(id: string, markup: string | number): void {
  const holder = element(id);
  if (holder) holder.innerHTML = String(markup);
}

export const disable_button = (id: string) => element(id)?.classList.add('btn_disabled');

export const enable_button = (id: string) => element(id)?.classList.remove('btn_disabled');

/** Hides the hint arrow of a control, and of its counterpart in the classic layout. */
export function hide_div_arrow(id: string) {
  for (const each of both(id)) {
    const arrow = element(`${each}_arrow`);
    if (arrow) arrow.style.display = 'none';
  }
}

/** Gives an element of the site's battle page a hint. */
export function set_tooltip(id: string, text: string): void {
  const control = element(id);
  if (!control || is_tutorial(battle.btype)) return;
  control.classList.add('show_hint');
  control.setAttribute('hint_delay', '0');
  control.setAttribute('hint', text);
  host_page.kdv_hints_init?.();
}
