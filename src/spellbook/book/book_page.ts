// Draws a page of the magic book: a block for each spell, with its picture, its name and its figures.
import { image_ver } from '../../battle/constants.ts';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { scene } from '../../field/scene.ts';
import { type BookEntry, book_entries } from './book_entries.ts';
import { is_castable, mana_factor, spell_cost } from './spell_cost.ts';
import { duration, effect_text, entry_name } from './spell_figures.ts';

const spell_per_page = (): number => (battle.android ? 4 : 6);

let shown: BookEntry[] = [];

/** Returns the entry in block `n` of the page, counted from 1. */
export const entry_in_block = (n: number): BookEntry | undefined => shown[n - 1];

/**
 * Draws page `page`, counted from 0; a page past the end becomes page 0. With `iszak` 1 the player may go on choosing
 * the spell of an enchanted arrow; otherwise that choice ends.
 */
export function showmagicbook(page: number, iszak?: 1): void {
  if (iszak !== 1) battle.zakarrow = false;
  const entries = book_entries(battle.activeobj);
  const count = spell_per_page();
  let first = page * count;
  if (first >= entries.length) first = battle.bookpage = 0;
  shown = entries.slice(first, first + count);

  const { nowmanna, maxmanna } = battle.obj[battle.activeobj];
  const mana = element('div', '', `${nowmanna} / ${maxmanna}`);
  document.getElementById('book_mana')?.replaceChildren(mana);
  const economy = mana_factor(battle.activeobj);
  const blocks = shown.map((entry, index) => make_block(entry, index + 1, economy));
  document.getElementById('magic_book_page')?.replaceChildren(...blocks);
  if (!battle.magic_book_hints) return;
  for (const n of shown.keys()) {
    if (document.getElementById(`spell${n + 1}`)) show_div_arrow(`spell_block${n + 1}`, '', below_block);
  }
}

const below_block = `position: absolute; left: calc(50% - 25px); top: 90%; width: 50px; height: 50px;
  z-index: 1; transform: rotate(270deg); pointer-events: none;`;

function element(tag: string, look: string, text = ''): HTMLElement {
  const made = document.createElement(tag);
  made.className = look;
  made.textContent = text;
  return made;
}

/** Makes the block of an entry. Only a spell that can be cast gets the id by which it is chosen. */
function make_block(entry: BookEntry, n: number, economy: number): HTMLElement {
  const i = battle.activeobj;
  const for_desktop = battle.android ? '' : '_Desktop';
  const is_enabled = is_castable(i, entry, economy);
  const block = element('div', `book_skill_block${for_desktop}`);
  block.id = `spell_block${n}`;
  block.style.backgroundImage = `url("${scene.subpath}combat/magicbook/${entry.spell}.png?v=${image_ver}")`;
  const button = element('div', is_enabled ? `spell_btn${for_desktop}` : '');
  button.setAttribute('attr_disabled', is_enabled ? '0' : '1');
  button.style.cursor = is_enabled ? 'pointer' : 'default';
  if (is_enabled) button.id = `spell${n}`;
  else block.style.opacity = '0.3';
  button.append(make_figures(i, entry, economy));
  block.append(button);
  return block;
}

function make_figures(i: number, entry: BookEntry, economy: number): HTMLElement {
  const container = element('div', 'book_skill_block_container');
  const [name, note] = entry_name(i, entry);
  const figures = {
    name,
    effects: spell_cost(i, entry, economy), // the style draws this as the cost (blue), `cost` as the effect (red)
    cost: effect_text(i, entry),
    durt: duration(i, entry.spell),
  };
  for (const [look, text] of Object.entries(figures)) {
    if (text)
      container.append(element('div', `book_skill_block_amounts book_skill_block_${look}`, String(text)));
  }
  if (note) container.firstElementChild!.append(element('small', '', note));
  return container;
}

/** Shows the buttons to the next and the previous page, each only if there is such a page. */
export function checkpage(): void {
  const last_page = Math.ceil(book_entries(battle.activeobj).length / spell_per_page()) - 1;
  for (const [id, is_shown] of [
    ['book_next', battle.bookpage < last_page],
    ['book_prev', battle.bookpage > 0 && battle.bookpage <= last_page],
  ] as const) {
    (is_shown ? show_button : hide_button)(id);
  }
}
