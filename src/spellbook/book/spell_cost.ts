// The mana that a spell costs its caster.
import type { BattleObject } from '../../battle/battle_object.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_ARCANE_TRAINING, _PERK_ERRATIC_MANA, _PERK_REFINED_MANA } from '../../battle/rules/perks.ts';
import { is_day_or_night, school_level, spell_knowledge } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import type { BookEntry } from './book_entries.ts';

const free = new Set(
  `explosion invisibility channeling siphonmana leap leap6 sacrificegoblin gating summonpitlords seduction teleportother
  consumecorpse benediction`.match(/\w+/g),
);

/** Undefined for spells and abilities that take no mana. */
export function spell_cost(i: number, { spell, powered }: BookEntry, economy: number): number | undefined {
  if (free.has(spell)) return undefined;
  const caster = battle.obj[i];
  const { nowmanna, nownumber, owner } = caster;
  if (spell === 'manafeed') return Math.min(nowmanna, nownumber);
  const cost = (spell_knowledge(i, spell)?.cost ?? 0) * (powered ? 2 : 1);
  const school = is_day_or_night(i, spell) ? 1 / (1.03 + 0.03 * school_level(owner)) : 1;
  return Math.round(Math.round(cost * perk_factor(caster)) * economy * school);
}

function perk_factor({ owner, traits }: BattleObject): number {
  if (!traits.hero) return pu_isperk(owner, _PERK_REFINED_MANA) ? 0.5 : 1;
  const savings = [_PERK_ARCANE_TRAINING, _PERK_ERRATIC_MANA].filter((perk) => pu_isperk(owner, perk));
  return 0.8 ** savings.length;
}

const most_cursers = 40;

/** Returns the factor by which stacks of both sides change the cost of every spell that object `i` casts. */
export function mana_factor(i: number): number {
  const { traits, owner, side } = battle.obj[i];
  const living = battle.obj_array
    .map((number) => battle.obj[number])
    .filter(({ nownumber }) => nownumber > 0);
  const enemies = living.filter((other) => other.side !== side);
  if (!traits.hero) {
    const cursers = enemies.filter((enemy) => enemy.traits.manacurser).map(({ nownumber }) => nownumber);
    return 1 + Math.min(most_cursers, Math.max(0, ...cursers)) / 100;
  }
  if (enemies.some((enemy) => enemy.traits.manaeater)) return 1.3;
  return living.some((friend) => friend.traits.energychannel && friend.owner === owner) ? 0.75 : 1;
}

export function is_castable(i: number, entry: BookEntry, economy: number): boolean {
  const cost = spell_cost(i, entry, economy);
  if (cost === undefined) return true;
  return cost <= battle.obj[i].nowmanna && !(entry.spell === 'manafeed' && cost === 0);
}
