// Effects that pass from one stack to another, or lose some of their time.
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { convertfromselfmagic } from '../turn_order/effect_statistics.ts';
import { getmagicname } from './getmagicname.ts';
import { bold, ending, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { end_effect, give_effect } from './steps.ts';

/** Gives `to` the effect that the record names, with the value that it has on the target now. Returns its code. */
function pass_on(record: MagicRecord, to: MagicRecord['caster']): string {
  const { text, target: from } = record;
  const code = text.slice(9, 12);
  const value = from && effect_value(from, code);
  if (value !== undefined) give_effect(to, code, field(record, 12, 6), value);
  return code;
}

function steal(record: MagicRecord): void {
  const { caster, target } = record;
  const code = pass_on(record, caster);
  end_effect(target, code);
  const spell = getmagicname(code);
  tell([caster, target], (a, b) => [
    `${a} украли эффект заклинания ${spell} у ${b}.`,
    `${a} steal the effect of ${spell} from ${b}.`,
  ]);
}

function share(record: MagicRecord): void {
  const { caster, target } = record;
  const spell = bold(getmagicname(pass_on(record, caster)));
  tell([caster, target], (a, b) => [
    `${a} Духовной связью переносят эффект заклинания ${spell} у ${b}.`,
    `${a} receive the effect of ${spell} from ${b} through spirit ties.`,
  ]);
}

/**
 * Changes only how long an effect lasts. Giving it anew would end it first, and with that free a hypnotised stack, or
 * take back what the effect has changed for good.
 */
function set_time(stack: Someone, code: string, time: number): void {
  const entry = stack && battle.magic[stack.obj_index]?.[code];
  if (!entry) return;
  if (time > 0) {
    entry.nowinit = time;
    convertfromselfmagic(stack.obj_index, 1);
  } else end_effect(stack, code);
}

/** Writes no line when the record has no caster (-1). */
function shorten(record: MagicRecord): void {
  const { text, caster, target } = record;
  const code = text.slice(9, 12);
  set_time(target, code, field(record, 12, 6));
  const spell = getmagicname(code);
  if (field(record, 3, 3) === -1) return;
  tell([caster, target], (a, b) => [
    `${a} частично рассеял${ending(caster, '', 'и')} заклятие ${spell} у ${b}.`,
    `${a} partially dismiss the ${spell} spell from ${b}.`,
  ]);
}

export const carried_effect_handlers: MagicHandlers = { rnm: steal, spc: share, ds2: shorten };
