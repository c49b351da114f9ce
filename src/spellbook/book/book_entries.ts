// What the magic book offers to a stack, in the book's order: the spells that it knows, some of them in two forms.
import type { BattleObject } from '../../battle/battle_object.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { type BookRow, magic_book } from '../../battle/rules/magic_book.ts';
import { check_mass_day_or_night } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { is_castable, mana_factor } from './spell_cost.ts';

export interface BookEntry {
  spell: string;
  powered: 0 | 1; // empowered: twice the cost, half as much again in effect
}

export function book_entries(i: number): BookEntry[] {
  const stack = battle.obj[i];
  return magic_book.filter(({ spell }) => !is_excluded(spell, stack)).flatMap((row) => forms_of(row, stack));
}

function forms_of({ spell, chaos }: BookRow, stack: BattleObject): BookEntry[] {
  const { traits, obj_index } = stack;
  const plain: BookEntry = { spell, powered: 0 };
  if (traits[spell] === 1) {
    return traits.darkpower && chaos ? [plain, { spell, powered: 1 }] : [plain];
  }
  if (check_mass_day_or_night(obj_index, spell)) return [plain];
  return spell === 'gating' && effect_value(stack, 'dem') === 1 ? [plain] : [];
}

/**
 * Returns true for what the book leaves out, mostly abilities that can't be used now. While the player is choosing the
 * spell for an enchanted arrow, the arrow itself isn't listed.
 */
function is_excluded(spell: string, stack: BattleObject): boolean {
  const { traits, nowmanna, alreadysummon } = stack;
  switch (spell) {
    case 'firstblood':
      return true;
    case 'gating':
      return alreadysummon;
    case 'explosion':
    case 'manafeed':
      return nowmanna === 0;
    case 'teleport':
      return Boolean(traits.demonic);
    case 'summonpitlords':
      return has_effect(stack, 'pit');
    case 'invisibility':
      return effect_value(stack, '2in') === 1;
    case 'seduction':
      return has_effect(stack, 'usd');
    case 'zakarrow':
      return battle.zakarrow || (effect_value(stack, 'za2') ?? 0) > 0;
    default:
      return false;
  }
}

export const can_cast_anything = (i: number): boolean => {
  const economy = mana_factor(i);
  return book_entries(i).some((entry) => is_castable(i, entry, economy));
};
