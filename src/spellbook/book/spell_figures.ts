// What the magic book shows of a spell besides its cost: name, effect and duration.
import type { BattleObject } from '../../battle/battle_object.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { darkspells, spell_name } from '../../battle/rules/magic_book.ts';
import { _PERK_FALLEN_KNIGHT, _PERK_TWILIGHT } from '../../battle/rules/perks.ts';
import {
  getspellpower,
  is_day_or_night,
  spell_effect,
  spell_knowledge,
} from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import type { BookEntry } from './book_entries.ts';

export function entry_name(i: number, { spell, powered }: BookEntry): [name: string, note: string] {
  const is_stronger = powered || is_day_or_night(i, spell);
  return [spell_name(spell), is_stronger ? in_language([' (усиленное)', ' (empowered)']) : ''];
}

/** Returns '' for a spell whose effect has no number. */
export function effect_text(i: number, { spell, powered }: BookEntry): string {
  const caster = battle.obj[i];
  const { effmain = 0, time = 0 } = spell_knowledge(i, spell) ?? {};
  const plain = spell_effect(i, spell);
  if (!plain) return String(ability_effect(spell, caster) || '');
  if (time > 0 && effmain > 15 && spell !== 'antimagic') return `${effmain}%`;
  if (/^summoncreature.$/.test(spell))
    return String(Math.floor(plain * 0.9 ** (effect_value(caster, 'suc') ?? 0)));
  const effect = powered && caster.traits.hero ? Math.round(plain * 1.5) : plain;
  return String(Number(effect.toFixed(2)));
}

function ability_effect(spell: string, { nownumber }: BattleObject): number {
  if (spell === 'explosion') return Math.round(9 + 9 * nownumber ** 0.7);
  return spell === 'channeling' ? Math.max(1, Math.floor(nownumber * 0.5)) : 0;
}

/** Returns the turns for which a spell lasts; undefined when it leaves no lasting effect. */
export function duration(i: number, spell: string): number | undefined {
  const caster = battle.obj[i];
  const { traits, nownumber, maxmanna, owner } = caster;
  if (!((spell_knowledge(i, spell)?.time ?? 0) > 0)) return undefined;
  if (traits.hero || has_effect(caster, 'her')) {
    const twilight = 3 * pu_isperk(owner, _PERK_TWILIGHT);
    const fallen_knight = checkdark(spell) && 5 * pu_isperk(owner, _PERK_FALLEN_KNIGHT);
    return getspellpower(i, spell) + twilight + fallen_knight || 0.5;
  }
  const turns = has_effect(caster, 'bhr') ? Math.max(nownumber, Math.floor(maxmanna / 5)) : nownumber;
  return turns || 0.5;
}

/** 1 for a curse of the dark school, in its single or its mass form. */
export const checkdark = (spell: string): 0 | 1 =>
  darkspells.includes(spell) || darkspells.includes(spell.slice(1)) ? 1 : 0;
