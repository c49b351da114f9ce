// The button for the abilities and spells of the acting stack: it starts the stack's only ability or opens the magic
// book. Once something is chosen, or the book is open, a close button takes its place.
import { hide_groups } from '../../battle/page/control_groups.ts';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_div_arrow, is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { showraisedead } from '../aiming/raise_marks.ts';
import { can_cast_anything } from '../book/book_entries.ts';
import { ability_score } from './ability_score.ts';

/** Modes that the player has not chosen. A first aid tent can do nothing but heal, so it is always in its mode. */
const modes_without_choice = ['', 'firstaid'];

export function calcpossiblemagic(): void {
  const { activeobj, finished, battle_ended, magicuse, classic_chat } = battle;
  const stack = battle.obj[activeobj];
  if (!stack || finished || battle_ended) return;
  hide_groups('magic');
  if (has_effect(stack, 'phm')) return;
  const score = ability_score(stack);
  const is_book_open = is_visible_element('magic_book');
  const is_chosen = is_book_open || !modes_without_choice.includes(magicuse);
  if (!score && !is_chosen) return;
  const button = score > 1 || is_book_open ? 'magicbook_button' : 'oneskill_button';
  if (score > 1 && !is_chosen) offer_book(can_cast_anything(activeobj));
  // The classic layout has buttons of its own
  show_button(`${button}${is_chosen ? '_close' : ''}${classic_chat ? '2' : ''}`);
}

/** Greys the book's button when nothing in the book can be cast. Otherwise an arrow points beginners to it. */
function offer_book(has_choice: boolean): void {
  for (const id of ['magicbook_button', 'magicbook_button2']) {
    document.getElementById(id)?.classList.toggle('btn_disabled2', !has_choice);
  }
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

/** Necromancers start with raising the dead, so they are only led to the book when there is a stack to raise. */
function is_beginner(): boolean {
  const { show_hint_arrow, pl_level, umelka, playero } = battle;
  const is_necromancer = umelka[playero]?.[0] === necromancers;
  const last_level = is_necromancer ? 4 : 2;
  const is_new = pl_level >= 1 && pl_level <= last_level;
  return (show_hint_arrow || is_new) && (!is_necromancer || showraisedead(true));
}
