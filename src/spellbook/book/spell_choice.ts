import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { hide_hint_arrow_data, point_at_stacks } from '../../playback/hint_arrows/hint_arrows.ts';
import { custommagic } from '../abilities/custommagic.ts';
import { showleap } from '../aiming/leap_marks.ts';
import { showraisedead } from '../aiming/raise_marks.ts';
import { checkpage, entry_in_block, showmagicbook } from './book_page.ts';
import { close_book } from './book_window.ts';

const words = (text: string): Set<string> => new Set(text.match(/\w+/g));

/** Spells that need no target. */
const instant =
  words(`explosion manafeed invisibility summonel earthquake rallingcry battlecry summonphoenix siphonmana
  benediction channeling invisible summonel_f summonel_e summonel_a summonel_w elfshot`);

/** Spells that an enchanted arrow can carry. */
const spelldamng =
  words(`slow magicfist lighting magicarrow stonespikes fireball armageddon icebolt poison meteor
  chainlighting circle_of_winter swarm firewall mpoison angerofhorde implosion divinev`);

/** Spells that are ordered under another name. */
const order_names: Record<string, string> = {
  invisibility: 'invisible',
  satyrmorale: 'moraler',
  summonpitlords: 'summonpit',
};

/**
 * Chooses the block under the pointer when it is released over a page. Only spells that can be cast have a number.
 * Returns false when there is none.
 */
export function choose_released_block({ target }: Event): boolean {
  const number = (target as Element).closest('[id^="spell"]')?.id.match(/^spell(\d)$/)?.[1];
  if (number) spell_button_release(Number(number));
  return number !== undefined;
}

/** Chooses the spell in block `b` of the page, 1 to 6. */
export function spell_button_release(b: number): void {
  const entry = entry_in_block(b);
  if (battle.btype === _REGWAR2 || !entry) return;
  const { spell, powered } = entry;
  const order = order_names[spell] ?? spell;
  hide_button('magic_book'); // its close button stays, to cancel the aiming
  battle.magicuse = order;
  battle.need_hide_hint_arrow = false;
  if (battle.magic_book_hints && (spell === 'fast' || spell === 'raisedead')) point_at_targets(spell);
  if (spell === 'raisedead' || spell === 'resurrection') showraisedead();
  if (spell === 'zakarrow') {
    ask_for_arrow_spell();
    return;
  }
  if (instant.has(spell) || spell.startsWith('summoncreature')) {
    battle.magicuse = '';
    custommagic(order);
    close_book();
    return;
  }
  if (spell === 'leap' || spell === 'leap6') showleap();
  battle.carryo = -1; // the first click of a teleport picks the stack
  battle.magicpower = powered === 1;
  if (spelldamng.has(spell)) checkmagicbook();
}

/** Opens the book again, so that the player can choose the spell that the arrow will carry. */
function ask_for_arrow_spell(): void {
  battle.zakarrow = true;
  battle.bookpage = 0;
  checkpage();
  showmagicbook(0, 1);
  show_button('magic_book');
}

/** Orders an enchanted arrow when its spell has been chosen. */
export function checkmagicbook(): void {
  if (!battle.zakarrow || !battle.magicuse) return;
  battle.zakarrow = false;
  custommagic(`zakarrow${battle.magicuse}`);
  close_book();
}

function point_at_targets(spell: string): void {
  hide_hint_arrow_data();
  if (spell === 'fast') show_fast_hints();
  battle.need_hide_hint_arrow = true;
}

/** Shows beginners which stacks they can haste. */
export function show_fast_hints(): void {
  const { obj, obj_array, activeobj, defxn } = battle;
  const targets = obj_array
    .map((number) => obj[number])
    .filter(({ owner, traits, nownumber, x, y }) => {
      const is_on_field = x >= 1 && x <= defxn - 2 && y > 0;
      return owner === obj[activeobj].owner && !traits.hero && nownumber > 0 && is_on_field;
    });
  point_at_stacks(targets);
}
