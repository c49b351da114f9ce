// Luck and morale that creatures give to others or take from them. Each may do so three times, which "usd" counts.
// Casts that cost mana don't count.
import { effect_value } from '../battle/rules/effect_value.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { bold, ending, note, s, show_lines } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord, type Someone } from './magic_record.ts';
import { at_least_half, cast, endless, face, give_effect, lasting, pay, show_spell } from './steps.ts';

interface Gift {
  picture: (value: number) => string;
  given: (a: string, b: string, value: string, turns: string, caster: Someone) => Words;
  taken?: Gift['given'];
  failed: (a: string, b: string) => Words;
}

const more_luck: Gift['given'] = (a, b, value, turns) => [
  `${a} добавили ${value} удачи для ${b} на ${turns} ходов.`,
  `${a} increase the luck of ${b} by ${value} for ${turns} turns.`,
];
const no_luck: Gift['failed'] = (a, b) => [
  `${a} - не удалось изменить удачу у ${b}.`,
  `${a} fail to alter the luck of ${b}.`,
];

const gifts: Record<string, Gift> = {
  lcr: { picture: () => 'djinluck', given: more_luck, failed: no_luck },
  wof: {
    picture: (value) => (value < 0 ? 'djinunluck' : 'djinluck'),
    given: more_luck,
    taken: (a, b, value, turns) => [
      `${a} забрали ${value} удачи у ${b} на ${turns} ходов.`,
      `${a} decrease the luck of ${b} by ${value} for ${turns} turns.`,
    ],
    failed: no_luck,
  },
  mrl: {
    picture: () => 'satyrmorale',
    given: (a, b, value, turns, caster) => [
      `${a} добавил${ending(caster, '', 'и')} ${value} морали для ${b} на ${turns} ходов.`,
      `${a} increase${s(caster)} the morale of ${b} by ${value} for ${turns} turns.`,
    ],
    failed: (a, b) => [`${a} - не удалось изменить мораль у ${b}.`, `${a} fail to alter the morale of ${b}.`],
  },
};

function give(record: MagicRecord, { picture, given, taken, failed }: Gift): void {
  const { code, caster, target } = record;
  const value = field(record, 9, 3);
  const turns = at_least_half(field(record, 12, 3));
  const cost = code === 'mrl' ? field(record, 15, 3) : 0;
  if (cost) pay(caster, cost);
  else if (caster) give_effect(caster, 'usd', endless, (effect_value(caster, 'usd') ?? 0) + 1);
  show_spell(picture(value), caster, target);
  if (target) face(caster, target);
  cast(caster);
  give_effect(target, code, lasting(turns, caster), value);
  const line = value > 0 ? given : taken;
  if (turns < 0) note([caster, target], failed);
  else if (line) note([caster, target], (a, b) => line(a, b, bold(value), bold(turns), caster));
  show_lines();
}

export const luck_and_morale_handlers: MagicHandlers = Object.fromEntries(
  Object.entries(gifts).map(([code, gift]) => [code, (record) => give(record, gift)]),
);
