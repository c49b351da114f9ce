// The controls of the battle page that are shown and hidden together. Code that hides some of them names their group,
// so that a new control only has to be added here. The classic layout has buttons of its own, whose ids end in "2".
import { both } from './controls.ts';
import { hide_button, is_any_shown } from './page_elements.ts';

const information_windows = ['win_InfoCreatureEffect', 'win_InfoHero', 'win_InfoHero2', 'win_InfoCreature'];

export const control_groups = {
  // The viewer's turn
  orders: [...both('wait_button'), ...both('defend_button')],
  shift: ['shift_on', 'shift_off'],
  folding: ['btn_expand', 'btn_collapse'],
  confirmation: ['confirm_todo', 'cancel_todo', 'backward_todo'],
  magic: [
    ...[...both('magicbook_button'), ...both('magicbook_button_close')],
    ...[...both('oneskill_button'), ...both('oneskill_button_close')],
  ],
  runes: ['rune_button', 'win_RunesDesktop', 'btn_runesDesktop'],
  rune_scroll: ['scroll_runes', 'rune_off_button'],
  foldable: ['wait_button', 'defend_button', 'shift_on', 'magicbook_button', 'oneskill_button'], // on phones

  // The whole battle
  fast_battle: ['fastbattle_on', 'fastbattle_off'],
  information: ['info_on', 'info_off'],
  information_windows,
  // These close when another window opens
  windows: [...information_windows, 'win_BattleControl', 'win_Settings', 'win_SeparateArmy'],
  blocking_windows: [
    ...['win_dialog', 'win_Mission', 'win_Settings', 'win_SeparateArmy', 'magic_book', 'scroll_runes'],
    ...['win_FullLog', 'win_BattleControl'],
  ], // the field takes no input under them
  only_with_all: ['btn_defeat', 'info_button'],

  // Placement
  placement: [...both('make_ins'), ...both('confirm_ins'), ...both('confirm_def_ins')],
  chosen_stack: ['separate_button', 'backarmy_button'],
};

export type ControlGroup = keyof typeof control_groups;

export const is_field_covered = (): boolean => is_any_shown(control_groups.blocking_windows);

/** Returns true while a window is open that keeps the player from giving orders. */
export const is_window_open = (): boolean => is_field_covered() || is_any_shown(information_windows);

export function hide_groups(...groups: ControlGroup[]): void {
  for (const group of groups) control_groups[group].forEach(hide_button);
}
