// A phone can fold the buttons of the turn away, and out again.
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';

const foldable = ['wait_button', 'defend_button', 'shift_on', 'magicbook_button', 'oneskill_button'];

/** Lists those that are shown. */
export function check_expand(): void {
  hide_button('btn_expand');
  battle.btns_expand = foldable.filter((id) => battle.buttons_visible[id]);
  if (battle.btns_expand.length && !battle.classic_chat) show_button('btn_collapse');
}

export function btn_expand_release(): void {
  for (const id of battle.btns_expand) show_button(id);
  hide_button('btn_expand');
  show_button('btn_collapse');
}

export function btn_collapse_release(): void {
  check_expand();
  for (const id of battle.btns_expand) hide_button(id);
  show_button('btn_expand');
  hide_button('btn_collapse');
}
