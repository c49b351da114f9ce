// The page's controls for placing the army before a battle.
import { _2TU_FAST } from '../rules/battle_type_names.ts';
import { battle } from '../state.ts';
import { hide_groups } from './control_groups.ts';
import { show_div_arrow } from './page_arrow.ts';
import { hide_button, show_button } from './page_elements.ts';
import { note_placement_shown } from './placement_record.ts';

const beginner_level = 3; // from this level on, no arrow points at the confirm button

/** Hides all controls that place, split, merge or confirm, because the placement is over. */
export function hide_placement_controls() {
  hide_groups('placement', 'chosen_stack');
  hide_button('win_SeparateArmy');
  hide_atb_buttons();
}

/** Hides the merge and split buttons of the initiative bar. */
export function hide_atb_buttons() {
  for (let slot = 1; slot <= Math.max(battle.stackcount, 7); slot++) {
    hide_button(`atb_combine${slot}`);
    hide_button(`atb_separat${slot}`);
  }
}

/**
 * Shows the button that sends the placement and, if there are presets, the button that applies them. Quick tournaments
 * have a second button, for a defensive placement.
 */
export function show_placement_buttons() {
  const suffix = battle.classic_chat ? '2' : '';
  if (battle.randinsc) show_button(`make_ins${suffix}`);
  show_button(`confirm_ins${suffix}`);
  if (battle.btype !== _2TU_FAST) return;
  show_button(`confirm_def_ins${suffix}`);
  if (!battle.classic_chat) return;
  // Two confirm buttons need the wider places in the layout with the chat.
  swap_class('make_ins2', 'DesktopChatBtnsAlignment1a', 'DesktopChatBtnsAlignment1');
  swap_class('confirm_ins2', 'DesktopChatBtnsAlignment2a', 'DesktopChatBtnsAlignment2');
}

const swap_class = (id: string, from: string, to: string) =>
  document.getElementById(id)?.classList.replace(from, to);

export function show_ins_buttons(): void {
  if (!battle.playero) return;
  note_placement_shown();
  show_placement_buttons();
  show_button('info_on');
  if (battle.pl_level < beginner_level) show_div_arrow('confirm_ins');
}

/** Hides the placement's buttons after control of the army has passed to another player. */
export function hide_ins_buttons() {
  hide_groups('placement', 'information');
  hide_button('backarmy_button');
  battle.info_button = false;
}
