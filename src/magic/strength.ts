// Effects that weaken a target, and effects with which a stack strengthens itself.
import { has_effect } from '../battle/rules/effect_value.ts';
import { isperk } from '../battle/rules/isperk.ts';
import { _PERK_FIRELORD, _PERK_MASTER_OF_FIRE } from '../battle/rules/perks.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { tell } from './lines.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { endless, give_effect, lasting } from './steps.ts';

type Line = (...names: string[]) => Words;

/** Gives the target an effect and writes the line to the log. */
const weakens =
  (time: (record: MagicRecord) => number, value: (record: MagicRecord) => number, line: Line): MagicHandler =>
  (record) => {
    const { code, caster, target } = record;
    give_effect(target, code, time(record), value(record));
    tell([caster, target], line);
  };

/** Gives the acting stack itself an effect, with or without a line in the log. */
const strengthens =
  (time: (record: MagicRecord) => number, line?: Line): MagicHandler =>
  (record) => {
    give_effect(record.caster, record.code, time(record), 1);
    if (line) tell([record.caster], line);
  };

const for_good = () => endless;
const once = () => 1;
const until_next_turn = ({ caster, target }: MagicRecord) => lasting(1, caster, target);

/** Two turns of the stack. If its counter is below 0, its next turns come that much sooner, and the time is shorter. */
const two_turns = ({ caster }: MagicRecord) => 200 + Math.min(0, caster?.nowinit ?? 0);

const has_perk = ({ caster }: MagicRecord, perk: number): boolean =>
  Boolean(caster && isperk(caster.obj_index, perk));

/**
 * Returns how much of the armour burns, in percent: 2 for each creature that the stack began with, but at most 25.
 * Perks of the army raise these to 3 and 50. The ability "master_of_fire" sets the percentage itself.
 */
function burnt_armour(record: MagicRecord): number {
  const { traits, maxnumber } = record.caster!;
  if (traits.master_of_fire) return traits.master_of_fire;
  const most = has_perk(record, _PERK_MASTER_OF_FIRE) ? 50 : 25;
  return Math.min(most, maxnumber * (has_perk(record, _PERK_FIRELORD) ? 3 : 2));
}

function burn_armour(record: MagicRecord): void {
  const { caster, target } = record;
  if (!caster) return;
  const turns = has_perk(record, _PERK_FIRELORD) ? 2 : 1;
  give_effect(target, 'frd', lasting(turns, caster, target), burnt_armour(record));
  tell([caster, target], (a, b) => [
    `${a} разрушает защиту огнём у ${b}.`,
    `${a} damages armor of ${b} with fire.`,
  ]);
}

/** Raises the stack's health by a tenth, but not again when the roar is renewed. */
function roar(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  if (!has_effect(stack, 'brf')) {
    stack.nowhealth = Math.floor((stack.nowhealth * 11) / 10);
    stack.maxhealth = Math.floor((stack.maxhealth * 11) / 10);
  }
  give_effect(stack, 'brf', two_turns(record), 1);
}

export const strength_handlers: MagicHandlers = {
  frd: burn_armour,
  ard: weakens(
    until_next_turn,
    (record) => field(record, 9, 3),
    (a, b) => [`${a} разрушают защиту у ${b}.`, `${a} damage armor of ${b}.`],
  ),
  mof: weakens(
    ({ caster }) => lasting(2, caster),
    once,
    (a, b) => [`${a} устанавливает знак огня на ${b}.`, `${a} judge ${b}.`],
  ),
  blb: weakens(for_good, once, (a, b) => [
    `${a} устанавливают Черную метку на ${b}.`,
    `${a} present a Black Spot to ${b}.`,
  ]),
  br2: weakens(for_good, once, (a, b) => [
    `${b} - поражены клинком ненависти.`,
    `${a} fill ${b} with incontrollable wrath.`,
  ]),
  rtl: strengthens(
    (record) => field(record, 9, 9),
    (a) => [
      `${a} увеличивают свою скорость передвижения от ненависти к живым.`,
      `${a} increase their speed out of hatred for the living.`,
    ],
  ),
  bre: strengthens(
    ({ caster }) => 300 - (caster?.nowinit ?? 0),
    (a) => [
      `С приливом сил ${a} увеличивают свою скорость передвижения и мораль.`,
      `${a} gain speed and morale.`,
    ],
  ),
  brf: roar,
  btr: strengthens(two_turns),
};
