// Bonds between two stacks. A bond is an effect whose value is the number of the other stack.
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { bold, tell } from './lines.ts';
import type { MagicHandlers, MagicRecord, Someone } from './magic_record.ts';
import { act_at_once, cast, endless, give_effect, setmagic } from './steps.ts';

const bind = (stack: Someone, code: string, other: Someone): void =>
  give_effect(stack, code, endless, other?.obj_index ?? 0);

function challenge({ caster, target }: MagicRecord): void {
  bind(caster, 'cha', target);
  bind(target, 'chd', caster);
  tell([caster, target], (a, b) => [`${a} бросили вызов ${b}.`, `${a} challenge ${b}.`]);
}

function open_channel({ caster, target }: MagicRecord): void {
  bind(target, 'chn', caster);
  setmagic(caster);
  cast(caster);
  tell([caster, target], (a, b) => [
    `${a} устанавливают ${bold('Канал магии')} с ${b}.`,
    `${a} set ${bold('Magic channel')} with ${b}.`,
  ]);
}

/** Links two stacks. If either was linked before, the old link also ends for its former partner. */
function link_spirits({ caster, target }: MagicRecord): void {
  for (const stack of [caster, target]) {
    const before = stack && battle.magic[effect_value(stack, 'spl') ?? 0]?.spl;
    if (before) before.effect = 0;
  }
  bind(caster, 'spl', target);
  bind(target, 'spl', caster);
  act_at_once(caster, 'cast');
  if (caster && target) {
    showmagic({ spell: 'spiritlink', caster: caster.obj_index, target: target.obj_index, to: target });
  }
  tell([caster, target], (a, b) => [
    `${a} создали ${bold('Духовную связь')} с ${b}.`,
    `${a} establish ${bold('spirit ties')} with ${b}.`,
  ]);
}

export const link_handlers: MagicHandlers = { cha: challenge, chn: open_channel, spl: link_spirits };
