// A stack uses one of its hero's ten runes.
import type { BattleObject } from '../battle/battle_object.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { playsound } from '../engine/sound/playsound.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { showdefwait } from '../spellbook/visuals/status_badge.ts';
import { note, show_lines } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { end_effect, endless, give_effect, lasting } from './steps.ts';

interface Rune {
  line: Words; // follows the stack's name
  /** Returns how long the rune's effect lasts. Left out for runes that leave none. */
  lasts?: (stack: BattleObject) => number;
}

const for_good = () => endless;
const until_next_turn = (stack: BattleObject) => lasting(1, stack);

const runes: Record<string, Rune> = {
  rn0: {
    line: ['использовали руну драконьего обличья', 'use rune of dwarven divinity'],
    lasts: until_next_turn,
  },
  rn1: { line: ['использовали руну берсеркерства', 'use rune of crusade'], lasts: for_good },
  rn2: { line: ['использовали руну энергии', 'use rune of agility'], lasts: for_good },
  rn3: { line: ['использовали руну экзорцизма', 'use rune of exorcism'] },
  rn4: { line: ['использовали руну магического надзора', 'use rune of magical attraction'], lasts: for_good },
  rn5: { line: ['использовали руну стихийной невосприимчивости', 'use rune of elemental immunity'] },
  rn6: { line: ['использовали руну неосязаемости', 'use rune of intangibility'], lasts: until_next_turn },
  rn7: { line: ['использовали руну воскрешения', 'use rune of resurrection'] },
  rn8: { line: ['использовали руну громового раската', 'use rune of stunning might'], lasts: for_good },
  rn9: { line: ['использовали руну боевой ярости', 'use rune of retribution'], lasts: for_good },
};

/** A result of 0 in the record ends the rune's effect. */
function userune(record: MagicRecord): void {
  const { code, caster: stack, target: hero } = record;
  const digit = code[2];
  const { line, lasts } = runes[code];
  const [result, stock, uses] =
    code === 'rn0'
      ? [field(record, 13, 5), field(record, 9, 2), field(record, 11, 2)]
      : [field(record, 9, 1), field(record, 10, 3), field(record, 13, 3)];
  if (result <= 0) {
    if (lasts || code === 'rn5') end_effect(stack, code);
    return;
  }
  if (stack && lasts) give_effect(stack, code, lasts(stack), result);
  const risen = code === 'rn7' ? raise_some(stack) : undefined;
  give_effect(hero, `rs${digit}`, endless, stock);
  give_effect(stack, 'run', endless, uses);
  const [russian, english] = line;
  note([stack], (a) =>
    risen === undefined
      ? [`${a} ${russian}.`, `${a} ${english}.`]
      : [`${a} ${russian}, воскресло ${risen}.`, `${a} ${english}, ${risen} resurrected.`],
  );
  if (code === 'rn5') grow_immune(record);
  if (stack) showrune(stack.obj_index, Number(digit));
  show_lines();
}

/** Brings back four in ten of the fallen creatures. Returns how many came back. */
function raise_some(stack: BattleObject | undefined): number {
  if (!stack) return 0;
  const risen = Math.max(0, Math.floor(((stack.maxnumber - stack.nownumber) * 4) / 10));
  stack.nownumber += risen;
  if (risen > 0) minus(stack.obj_index, -risen);
  return risen;
}

const elements: Record<string, Words> = {
  rmf: ['магии огня', 'fire'],
  rme: ['магии земли', 'earth'],
  rma: ['магии воздуха', 'air'],
  rmw: ['магии воды', 'water'],
};

/** Makes the stack immune to two elements. The log lists all that it is immune to now, earlier ones included. */
function grow_immune({ text, caster: stack }: MagicRecord): void {
  for (const element of text.slice(16, 18)) give_effect(stack, `rm${element}`, endless, 1);
  for (const [code, [russian, english]] of Object.entries(elements)) {
    if (!stack || effect_value(stack, code) !== 1) continue;
    note([stack], (a) => [`${a} получает иммунитет к ${russian}.`, `${a} gain ${english} immunity.`]);
  }
}

function showrune(i: number, digit: number): void {
  playsound(i, 'rune', 70);
  showdefwait(i, `rune${digit || 10}`);
}

export const rune_handlers: MagicHandlers = Object.fromEntries(
  Object.keys(runes).map((code) => [code, userune]),
);
