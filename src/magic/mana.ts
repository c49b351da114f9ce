// Mana and shots that pass from one object to another.
import { bold, note, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, object_in, type Someone } from './magic_record.ts';
import { act_at_once, endless, give_effect } from './steps.ts';

function gain_mana(object: Someone, amount: number): void {
  if (object) object.nowmanna += amount;
}

/** The stolen mana goes to the third object that the record names. Without one it is lost. */
function steal_mana(record: MagicRecord): void {
  const { caster, target: robbed } = record;
  const receiver = object_in(record, 9);
  const amount = field(record, 12, 6);
  const mana = bold(amount);
  gain_mana(robbed, -amount);
  gain_mana(receiver, amount);
  if (!receiver) {
    tell([caster, robbed], (a, b) => [
      `${a} забрали ${mana} маны у ${b}.`,
      `${a} steal ${mana} mana from ${b}.`,
    ]);
    return;
  }
  tell([caster, robbed, receiver], (a, b, c) => [
    `${a} забрали ${mana} маны у ${b} и передали её ${c}.`,
    `${a} steal ${mana} mana from ${b} and siphon it to ${c}.`,
  ]);
}

function feed_on_suffering(record: MagicRecord): void {
  const { caster, target } = record;
  const amount = field(record, 9, 3);
  gain_mana(caster, amount);
  tell([caster, target], (a, b) => [
    `${a} получает ${bold(amount)} маны от страданий ${b}.`,
    `${a} gets ${bold(amount)} mana while ${b} suffer.`,
  ]);
}

function feed(record: MagicRecord): void {
  const { caster, target: receiver } = record;
  const amount = field(record, 9, 2);
  gain_mana(receiver, amount);
  gain_mana(caster, -amount);
  act_at_once(caster, 'cast');
  tell([caster, receiver], (a, b) => [
    `${a} - передали ${amount} маны для ${b}.`,
    `${a} - convey ${amount} mana to ${b}.`,
  ]);
}

function steal_shots(record: MagicRecord): void {
  const { caster, target } = record;
  const shots = field(record, 9, 2);
  give_effect(caster, 'usd', endless, 1);
  if (target) target.shots -= shots;
  note([caster, target], (a, b) => [
    `${a} - забрали ${bold(shots)} единиц выстрелов у ${b}.`,
    `${a} steal ${bold(shots)} shots from ${b}.`,
  ]);
  act_at_once(caster, 'cast');
}

export const mana_handlers: MagicHandlers = {
  mnl: steal_mana,
  nmc: feed_on_suffering,
  eod: (record) => gain_mana(record.caster, field(record, 6, 3)),
  mfd: feed,
  drs: steal_shots,
};
