// Stacks that are summoned. Their own records bring them onto the field; the records here are about their summoner.
import { playsound } from '../engine/sound/playsound.ts';
import { tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, object_in } from './magic_record.ts';
import { cast, endless, give_effect, pay, setmagic } from './steps.ts';

function summon(record: MagicRecord): void {
  const { caster, target: summoned } = record;
  pay(caster, field(record, 9, 3));
  setmagic(caster);
  cast(caster);
  tell([caster, summoned], (a, b) => [`${a} призвал ${b}.`, `${a} summons ${b}.`]);
  if (summoned) playsound(summoned.obj_index, 'summon', 70);
}

/** The spell gets weaker each time, so the record also holds how often it has been cast. */
function summon_creatures(record: MagicRecord): void {
  const times = field(record, 12, 3);
  if (times > 0) give_effect(record.caster, 'suc', endless, times);
  summon(record);
}

function summon_from_pit(record: MagicRecord): void {
  const { caster, target: drawn_on } = record;
  if (drawn_on) drawn_on.maxnumber -= field(record, 9, 3);
  cast(caster);
  give_effect(caster, 'pit', endless, 1);
  tell([caster], (a) => [`${a} призывают Пещерных владык.`, `${a} summon Pit demons.`]);
}

function make_phantom(record: MagicRecord): void {
  const { caster } = record;
  const phantom = object_in(record, 11);
  pay(caster, field(record, 9, 2));
  setmagic(caster);
  cast(caster);
  give_effect(phantom, 'wph', endless, 1);
  tell([caster, phantom], (a, b) => [`${a} создал фантома ${b}.`, `${a} summons Phantom of ${b}.`]);
  if (phantom) playsound(phantom.obj_index, 'clone', 70);
}

export const summoning_handlers: MagicHandlers = {
  sel: summon,
  sph: summon_creatures,
  pit: summon_from_pit,
  phm: make_phantom,
};
