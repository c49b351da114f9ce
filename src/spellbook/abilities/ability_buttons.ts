// The button that the acting stack gets: that of its one ability, or that of the magic book.
import { operations } from '../../battle/operations.ts';
import { hide_groups } from '../../battle/page/control_groups.ts';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_button, hide_div_arrow, show_button } from '../../battle/page/page_elements.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { showraisedead } from '../aiming/raise_marks.ts';
import { book_entries, can_cast_anything } from '../book/book_entries.ts';
import { openbook } from '../book/book_window.ts';
import { ability_score } from './ability_score.ts';
import { leave_mode } from './leave_mode.ts';
import { start_ability } from './start_ability.ts';

/** The classic layout has buttons of its own. */
const in_layout = (id: string): string => (battle.classic_chat ? `${id}2` : id);

export function calcpossiblemagic(): void {
  const { activeobj, finished, battle_ended } = battle;
  const stack = battle.obj[activeobj];
  if (!stack || finished || battle_ended) return;
  hide_groups('magic');
  if (has_effect(stack, 'phm')) return;
  const score = ability_score(stack);
  if (score === 1) show_button(in_layout('oneskill_button'));
  if (score > 1) offer_book(can_cast_anything(activeobj));
}

/** A book in which nothing can be cast is greyed. */
function offer_book(has_choice: boolean): void {
  for (const id of ['magicbook_button', 'magicbook_button2']) {
    document.getElementById(id)?.classList.toggle('btn_disabled2', !has_choice);
  }
  show_button(in_layout('magicbook_button'));
  if (!document.getElementById('magicbook_button')) return;
  if (!has_choice) {
    battle.magic_book_hints = false;
    hide_div_arrow('magicbook_button');
  } else if (is_beginner()) {
    battle.magic_book_hints = true;
    show_div_arrow('magicbook_button');
  }
}

const necromancers = 2;

/** Necromancers begin with raising the dead: they are led to the book when there is somebody to raise. */
function is_beginner(): boolean {
  const { show_hint_arrow, pl_level, umelka, playero } = battle;
  const is_necromancer = umelka[playero]?.[0] === necromancers;
  const last_level = is_necromancer ? 4 : 2;
  const is_new = pl_level >= 1 && pl_level <= last_level;
  return (show_hint_arrow || is_new) && (!is_necromancer || showraisedead(true));
}

/** Starts the ability of the acting stack, or leaves the targeting mode. */
export function oneskillbutton_onRelease(): void {
  const stack = battle.obj[battle.activeobj];
  if (battle.someactive || !battle.inserted || !stack) return;
  if (battle.magicuse) {
    cancel_ability();
    return;
  }
  if (start_ability(stack)) return;
  if (!battle.magicuse && book_entries(battle.activeobj).length) {
    openbook(); // its one choice is a plain spell
    return;
  }
  switch_buttons('oneskill_button_close', 'oneskill_button');
}

function cancel_ability(): void {
  leave_mode();
  if (battle.android) {
    battle.cancel_was = true;
    operations.set_cursor?.(0);
  } else battle.movemouse = true;
  switch_buttons('oneskill_button', 'oneskill_button_close');
}

function switch_buttons(shown: string, hidden: string): void {
  hide_button(hidden);
  hide_button(`${hidden}2`);
  show_button(in_layout(shown));
}
