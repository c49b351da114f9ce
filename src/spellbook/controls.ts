import { alike, both, type Controls, ignore_double_click, numbered } from '../battle/page/controls.ts';
import { oneskillbutton_onRelease } from './abilities/ability_buttons.ts';
import * as book from './book/book_window.ts';
import { choose_released_block } from './book/spell_choice.ts';
import * as runes from './runes/rune_buttons.ts';

export const spellbook_controls: Controls = {
  ...alike(both('magicbook_button'), book.magicbook_button_release),
  ...alike([...both('magicbook_button_close'), 'close_book'], book.hide_magic_book),
  magic_book_page: { mouseup: ignore_double_click(choose_released_block), wheel: book.turn_page_by_wheel },
  book_next: book.book_next_release,
  book_prev: book.book_prev_release,
  ...alike(
    [...both('oneskill_button'), ...both('oneskill_button_close')],
    ignore_double_click(oneskillbutton_onRelease),
  ),

  rune_button: runes.rune_button_onRelease,
  ...alike(['rune_off_button', 'close_runeScroll'], runes.rune_button_off_onRelease),
  rune_scroll_show_hide: ignore_double_click(runes.rune_scroll_show_hide_release),
  ...alike(
    [...numbered('rune', 10), ...numbered('rune', 10).map((id) => `${id}d`)],
    ignore_double_click(runes.release_rune),
  ),
};
