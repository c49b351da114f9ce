// The button of a stack that has just one ability.
import { operations } from '../../battle/operations.ts';
import { is_window_open } from '../../battle/page/control_groups.ts';
import { battle } from '../../battle/state.ts';
import { hide_hint_arrow_data } from '../../playback/hint_arrows/hint_arrows.ts';
import { book_entries } from '../book/book_entries.ts';
import { openbook } from '../book/book_window.ts';
import { calcpossiblemagic } from './choice_button.ts';
import { leave_mode } from './leave_mode.ts';
import { is_ability, start_ability } from './start_ability.ts';

/** Starts the ability of the acting stack, or leaves the targeting mode. */
export function oneskillbutton_onRelease(): void {
  const stack = battle.obj[battle.activeobj];
  if (battle.someactive || !battle.inserted || !stack) return;
  if (battle.magicuse) {
    cancel_ability();
    return;
  }
  if (is_window_open() || start_ability(stack)) return;
  const is_plain_spell = book_entries(battle.activeobj).some(({ spell }) => !is_ability(spell));
  if (!battle.magicuse && is_plain_spell) openbook();
  else calcpossiblemagic();
}

function cancel_ability(): void {
  if (battle.need_hide_hint_arrow) hide_hint_arrow_data();
  leave_mode();
  if (battle.android) {
    battle.cancel_was = true;
    operations.set_cursor?.(0);
  } else battle.movemouse = true;
  calcpossiblemagic();
}
