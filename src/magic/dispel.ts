// Takes a spell off a stack. A caster, a rune of exorcism or waves of renewal can remove it.
import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { getmagicname } from './getmagicname.ts';
import { bold, show_lines, tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { aim, cast, end_effect, pay_once, setmagic, show_spell } from './steps.ts';

/** Values that stand in place of a caster's number. With `silence` nothing is shown or logged. */
const by = { waves: -3, rune: 0, silence: -1 };

/** Values that stand in place of an effect's code. */
const nothing = 'non'; // there was no spell to remove
const untold = 'nom'; // only the cast is shown

function dispel(record: MagicRecord): void {
  const { text, caster, target } = record;
  const code = text.slice(11, 14);
  const remover = field(record, 3, 3);
  if (code !== nothing && code !== untold) take_off(target, code);
  if (remover === by.silence) return;
  if (remover > 0) play_dispel(record);
  if (code === untold) show_lines();
  else tell(remover > 0 ? [caster, target] : [target], dispel_line(remover, code));
}

function take_off(target: Someone, code: string): void {
  end_effect(target, code);
  if (code === 'hyp') end_effect(target, 'hy3');
}

function dispel_line(remover: number, code: string): (...names: string[]) => Words {
  const spell = getmagicname(code);
  const loud = bold(spell);
  if (remover === by.waves) {
    return (b) => [
      `Волны обновления сняли заклятие ${spell} у ${b}.`,
      `Waves of renewal remove ${spell} from ${b}.`,
    ];
  }
  if (remover === by.rune) {
    return (b) => [
      `Руна экзорцизма сняла заклятие ${spell} у ${b}.`,
      `Rune of exorcism dispels ${spell} from ${b}.`,
    ];
  }
  return code === nothing
    ? (a, b) => [`${a} не удалось ничего рассеять у ${b}.`, `${a} fail(s) to remove any spells from ${b}.`]
    : (a, b) => [`${a} снял заклятие ${loud} у ${b}.`, `${a} remove(s) the ${loud} spell from ${b}.`];
}

/** A mass dispel comes as a run of records. The first one starts the cast; after that the caster is already casting. */
function play_dispel(record: MagicRecord): void {
  const { caster, target } = record;
  const cost = field(record, 9, 2);
  if (cost === -1) {
    battle.mcounter--; // the next record takes over this one's place in the run
    return;
  }
  setmagic(caster);
  if (cost > 0) pay_once(record, cost);
  if (cost >= 0) show_spell('dispel', caster, target);
  if (!caster || caster.active || !(caster.traits.dispel || caster.traits.mdispel)) return;
  aim(caster, target);
  cast(caster);
}

export const dispel_handlers: MagicHandlers = { dsp: dispel };
