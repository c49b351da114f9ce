// Fallen stacks come back, raised by a spell or reborn by themselves, and walls are repaired.

import type { BattleObject } from '../battle/battle_object.ts';
import { effect_value, has_effect } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { rise } from '../battle_objects/return_to_life.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { add_health, keep_within_bounds, sound_of_return } from './creature_counts.ts';
import { ending, tell } from './lines.ts';
import { cell_in, field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { cast, endless, give_effect, lasting, pay, setmagic, take_blow } from './steps.ts';

/** A caster with one of these abilities doesn't weaken the stack that it brings back. */
const gentle = ['resurrection', 'heal', 'bladeofmercy', 'bladeofepiphany'];

function resurrect(record: MagicRecord): void {
  const { code, caster, target } = record;
  const { level, cost, health } = resurrection_fields(record);
  const is_gentle = gentle.some((ability) => caster?.traits[ability]);
  if (target) {
    const before = target.nownumber;
    const rises = before === 0;
    if (rises) target.nownumber = 1;
    add_health(target, health, target.realhealth);
    if (is_gentle) count_use(caster!);
    else if (code === 'rsd') weaken(target, level);
    else if (!caster?.traits.wailofthenetherworld && !caster?.traits.demon_resurrection)
      lose_health(target, 10);
    keep_within_bounds(target, target.realhealth, before);
    const back = target.nownumber - before;
    if (back > 0) minus(target.obj_index, -back);
    tell_return(record, back, !caster?.traits.wailofthenetherworld && (code === 'rs2' || is_gentle));
    if (rises) rise(target);
    sound_of_return(target);
    target.active = true;
    battle.someactive = true;
  }
  pay(caster, cost);
  if (!caster) return;
  setmagic(caster);
  caster.no_magic = 1;
  cast(caster);
  calcComs();
  while (take_blow(caster));
}

function resurrection_fields(record: MagicRecord): { level: number; cost: number; health: number } {
  if (record.code === 'rs2') return { level: 0, cost: field(record, 9, 3), health: field(record, 12, 6) };
  const digit = field(record, 11, 1);
  const cost = digit === 1 ? 12 : digit;
  const level = field(record, 9, 2);
  return level
    ? { level, cost, health: field(record, 12, 6) }
    : { level: field(record, 12, 2), cost, health: field(record, 14, 4) };
}

/** Counts the uses of the ability: most casters have one, some have two. */
function count_use(caster: BattleObject): void {
  const { heal, bladeofepiphany } = caster.traits;
  if (heal) give_effect(caster, 'hls', endless, (effect_value(caster, 'hls') ?? 0) + 1);
  else give_effect(caster, 'rsr', endless, bladeofepiphany && effect_value(caster, 'rsr') === 1 ? 2 : 1);
}

function lose_health(target: BattleObject, percent: number): void {
  target.maxhealth = Math.floor((target.maxhealth * (100 - percent)) / 100);
}

/** Weakens a raised stack. Living creatures come back as undead, and their living comrades lose morale in horror. */
function weaken(target: BattleObject, level: number): void {
  if (target.traits.undead) {
    lose_health(target, 20 - Math.max(0, level));
    return;
  }
  lose_health(target, 40);
  target.morale = 0;
  give_effect(target, 'und', endless, 2);
  for (const number of battle.obj_array) {
    const comrade = battle.obj[number];
    const is_horrified = comrade.owner === target.owner && comrade.traits.alive;
    if (is_horrified && !has_effect(comrade, 'und') && !has_effect(comrade, 'bhr')) comrade.morale = -2;
  }
}

function tell_return({ caster, target }: MagicRecord, count: number, is_resurrection: boolean): void {
  if (is_resurrection && caster?.traits.bladeofepiphany) give_effect(target, 'boe', lasting(2, caster), 1);
  const [russian, english] = is_resurrection ? ['воскресил', 'resurrect'] : ['поднял', 'raises'];
  tell([caster, target], (a, b) => [
    `${a} ${russian}${ending(caster, '', 'и')} ${count} ${b}.`,
    `${a} ${english} ${count} ${b}.`,
  ]);
}

function be_reborn(record: MagicRecord): void {
  const { caster: stack } = record;
  if (!stack) return;
  const { traits, maxnumber, maxhealth } = stack;
  const share = traits.rebirth > 1 ? traits.rebirth : 100; // 1 if an effect lends the ability: all come back
  const nownumber = Math.max(1, Math.ceil((maxnumber * share) / 100));
  const { x, y } = cell_in(record, 6);
  Object.assign(stack, { nownumber, nowhealth: maxhealth, x, y });
  set_pole_pos(stack, x, y);
  minus(stack.obj_index, -nownumber);
  tell([stack], (a) => [`${a} возрождаются.`, `${a} are reborn.`]);
  rise(stack);
  sound_of_return(stack);
}

function repair(record: MagicRecord): void {
  const { caster, target } = record;
  const amount = field(record, 12, 6);
  if (target) target.nowhealth = target.maxhealth;
  tell([caster, target], (a, b) => [
    `${a} восстановили ${amount} прочности объекта ${b}.`,
    `${a} repair ${amount} durability of ${b}.`,
  ]);
  if (target) sound_of_return(target);
  setmagic(caster);
  cast(caster);
}

export const resurrection_handlers: MagicHandlers = {
  rsd: resurrect,
  rs2: resurrect,
  phr: be_reborn,
  rwl: repair,
};
