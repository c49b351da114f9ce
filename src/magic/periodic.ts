// Effects that hurt or heal turn after turn. Some records start such an effect, others come each time that it acts.
import { spell_name } from '../battle/rules/magic_book.ts';
import { damage_source } from '../playback/damage/damage_sources.ts';
import { hurt } from '../playback/damage/leave_damage.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { add_health, keep_within_bounds } from './creature_counts.ts';
import { bold, note, tell } from './lines.ts';
import {
  field,
  type MagicHandler,
  type MagicHandlers,
  type MagicRecord,
  type Someone,
} from './magic_record.ts';
import { cast, endless, face, give_effect, lasting, show_spell } from './steps.ts';

/** Shows the picture of a spell that acts again. There is no cast, and the caster may already be doing something else. */
function show_on(target: Someone, spell: string): void {
  if (target) showmagic({ spell, caster: 0, target: target.obj_index, to: target });
}

function poison(record: MagicRecord): void {
  const { caster, target } = record;
  const few = field(record, 15, 2);
  const turns = few >= 0 && few <= 4 ? few : field(record, 17, 1);
  if (turns > 0) give_effect(target, 'psa', 100 * turns, field(record, 9, 6));
  tell([caster, target], (a, b) =>
    turns > 0
      ? [`${a} отравили ${b}.`, `${b} are now poisoned.`]
      : [`${a} - не удалось отравить ${b}.`, `${a} fail to poison ${b}.`],
  );
}

/** A record with a caster sets the target on fire. One without a caster holds the damage of the burning. */
function burn(record: MagicRecord): void {
  const { caster, target } = record;
  if (field(record, 3, 3) <= 0) {
    hurts('burning', 'fireburn')(record);
    return;
  }
  give_effect(target, 'psf', lasting(2, caster), 1);
  note([caster, target], (a, b) => [`${a} подожгли ${b}.`, `${a} set ${b} on fire.`]);
}

function wound(record: MagicRecord): void {
  const { caster, target } = record;
  give_effect(target, 'fd1', field(record, 9, 9), 1);
  tell([caster, target], (a, b) => [
    `${a} нанесли ${bold('ужасную рану')} ${b}.`,
    `${a} perform ${bold('ferocious wound')} at ${b}.`,
  ]);
}

function call_waves(record: MagicRecord): void {
  const { caster, target } = record;
  give_effect(target, 'wor', lasting(field(record, 13, 2), caster), field(record, 9, 4));
  give_effect(caster, 'use', endless, field(record, 15, 1));
  show_spell('waves', caster, target);
  if (target) face(caster, target);
  cast(caster);
  tell([caster, target], (a, b) => [
    `${a} наложили ${bold('Волны обновления')} на ${b}.`,
    `${a} cast ${bold('waves of renewal')} on ${b}.`,
  ]);
}

function heal_by_waves(record: MagicRecord): void {
  const { target } = record;
  if (!target) return;
  const health = field(record, 9, 6);
  const before = target.nownumber;
  show_on(target, 'waves');
  add_health(target, health, target.realhealth);
  keep_within_bounds(target, target.realhealth, before);
  minus(target.obj_index, before - target.nownumber, -health);
  const amount = bold(health);
  tell([target], (b) => [
    `${b} восстанавливают ${amount} своего здоровья Волнами обновления.`,
    `${b} restore ${amount} hit points through waves of renewal.`,
  ]);
}

type Source = keyof typeof damage_source;

/** `name` is never shown: the log has its own words for each source. */
const hurts =
  (from: Source, name: string): MagicHandler =>
  (record) =>
    hurt(record.target, field(record, 12, 6), damage_source[from], name);

function decay(record: MagicRecord): void {
  show_on(record.target, 'poison');
  hurts('decay', spell_name('poison'))(record);
}

export const periodic_handlers: MagicHandlers = {
  psa: poison,
  psf: burn,
  fdc: wound,
  wrc: call_waves,
  wor: heal_by_waves,
  paa: hurts('poison', 'poisoned'),
  pss: decay,
  fd1: hurts('wound', '-'),
};
