// Records that the log doesn't mention. They leave a mark on a stack, or set a value that other rules read.
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { end_effect, endless, give_effect } from './steps.ts';

/** Leaves an effect on the stack that the record names first. Its value has `digits` digits; without them it is 1. */
const marks =
  (code: string, digits = 0): MagicHandler =>
  (record) =>
    give_effect(record.caster, code, endless, digits ? field(record, 6, digits) : 1);

/** Raises the defence. The stack keeps it even when the mark ends. */
function gain_defence(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const gained = field(record, 6, 3);
  stack.defence += gained;
  give_effect(stack, 'dtd', endless, (effect_value(stack, 'dtd') ?? 0) + gained);
}

/** Raises the caster's damage and lowers the target's by the same amount. */
function shift_damage(record: MagicRecord): void {
  const { caster, target } = record;
  const time = field(record, 9, 6);
  give_effect(caster, 'mlg', time, 1);
  if (target && target.nownumber > 0) give_effect(target, 'mlg', time, -1);
}

/** Sets absolute rage as the server says. From now on "ab2" keeps the army's perk from giving it. */
function rage(record: MagicRecord): void {
  const { caster: stack } = record;
  const value = field(record, 6, 6);
  if (value) give_effect(stack, 'abs', endless, value);
  else end_effect(stack, 'abs');
  give_effect(stack, 'ab2', endless, 1);
}

type Figure = 'shots' | 'defence' | 'mindam' | 'addpower';

const sets =
  (figure: Figure, digits: number): MagicHandler =>
  (record) => {
    if (record.caster) record.caster[figure] = field(record, 6, digits);
  };

export const mark_handlers: MagicHandlers = {
  mvd: marks('mvd'),
  spi: marks('spi'),
  wfr: marks('wfr'),
  enc: marks('enc', 1),
  prp: marks('prp', 3),
  zat: marks('zat', 3),
  agl: marks('agl', 3),
  dnn: marks('dnn', 3),
  fod: (record) => give_effect(record.caster, 'fod', field(record, 6, 6), 1),
  mm2: (record) => give_effect(record.target, 'mmn', endless, field(record, 9, 5)),
  irr: (record) => give_effect(record.target, 'irr', field(record, 12, 6), field(record, 9, 3)),
  eom: (record) => give_effect(record.target, 'eom', field(record, 11, 7), field(record, 9, 2)),
  noa: ({ target }) => give_effect(target, 'noa', 10, 1),
  dtd: gain_defence,
  mlg: shift_damage,
  abs: rage,
  css: sets('shots', 3),
  chm: sets('defence', 6),
  tob: sets('mindam', 3),
  adp: sets('addpower', 6),
  ini({ caster: stack }) {
    if (stack) stack.maxinit++;
  },
  /** This record comes before the summoned object, and lets it appear at once. */
  prs(record) {
    battle.showsummon[field(record, 3, 3)] = 1;
  },
};
