// On phones, folds the buttons of the turn away and out again.
import { control_groups } from '../battle/page/control_groups.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';

/** Lists the buttons that are shown now, and offers to fold them away. */
export function check_expand(): void {
  hide_button('btn_expand');
  battle.btns_expand = control_groups.foldable.filter((id) => battle.buttons_visible[id]);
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
