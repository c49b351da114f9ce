// What the buttons of a turn do beside giving orders: the wait button's preview, the buttons that fold the others
// away, and the beginner's highlight of the info button.
import { operations } from '../operations.ts';
import { battle } from '../state.ts';
import { hide_button, is_visible_element, show_button } from './page_elements.ts';

/** Shows the order of turns as it would be if the acting stack waited. */
export function waitbutton_onRollOver() {
  const book_open = is_visible_element('magic_book') || battle.buttons_visible.scroll_runes === 1;
  if (book_open || battle.someactive || !battle.inserted || !battle.activeobj) return;
  operations.showatb?.(battle.activeobj);
}

export function waitbutton_onTouchstart() {
  if (battle.android) battle.lasttimerwait = Date.now();
  waitbutton_onRollOver();
}

export function waitbutton_onRollOut() {
  if (battle.activeobj) operations.showatb?.();
}

export function btn_expand_release() {
  for (const id of battle.btns_expand) show_button(id);
  hide_button('btn_expand');
  show_button('btn_collapse');
}

export function btn_collapse_release() {
  operations.check_expand?.();
  for (const id of battle.btns_expand) hide_button(id);
  show_button('btn_expand');
  hide_button('btn_collapse');
}

/** Points a beginner to the way out of info mode. */
export function check_i_pressed_level() {
  if (!battle.activeobj || !(battle.heroes[1] > 0) || battle.pl_level >= 4) return;
  document.getElementById('info_off')?.firstElementChild?.classList.add('btn_highlight');
}
