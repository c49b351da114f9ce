// War cries, prayers and rituals. Only the first target's record has a cost, and only that one adds a line to the log.
import type { Words } from '../battle/texts/in_language.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { bold, note, show_lines } from './lines.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { aim, cast, give_effect, lasting, pay, show_spell } from './steps.ts';

interface Ritual {
  picture?: string; // without it there is no cast
  costs_nothing?: true; // the cost in the record only decides about the log line
  leaves?: MagicHandler;
  line: (a: string) => Words;
}

const performs =
  (russian: string, english: string): Ritual['line'] =>
  (a) => [`${a} использует ${bold(russian)}.`, `${a} performs ${bold(english)} ritual.`];

/** Leaves an effect whose turns and value are in the record. */
const lasting_cry: MagicHandler = (record) => {
  const { code, caster, target } = record;
  give_effect(target, code, lasting(field(record, 11, 2), caster), field(record, 13, 5));
};

const rituals: Record<string, Ritual> = {
  rcr: {
    picture: 'rallingcry',
    leaves: lasting_cry,
    line: performs('Объединяющий клич', 'Tribal supremacy'),
  },
  bcr: { picture: 'battlecry', leaves: lasting_cry, line: performs('Боевой клич', 'Battle cry') },
  fmr: { picture: 'fearmyroar', line: performs('Устрашающий рык', 'Ancestral wrath') },
  cob: { picture: 'callofblood', line: performs('Зов крови', 'Tribute to spirits') },
  woc: { line: performs('Слово вождя', 'Lessons of history') },
  ben: {
    picture: 'benediction',
    costs_nothing: true,
    leaves: (record) => give_effect(record.target, 'ben', lasting(field(record, 11, 6), record.caster), 1),
    line: (a) => [`${a} использует ${bold('Молитву')}.`, `${a} casts ${bold('Prayer')}.`],
  },
};

function perform(record: MagicRecord, { picture, costs_nothing, leaves, line }: Ritual): void {
  const { caster, target } = record;
  const cost = field(record, 9, 2);
  if (picture) {
    show_spell(picture, caster, target);
    aim(caster, target);
    cast(caster);
  }
  if (!costs_nothing) pay(caster, cost);
  leaves?.(record);
  if (cost > 0) note([caster], line);
  show_lines();
}

const bloodthirst = 102; // two cells further, ten percent more damage

/** First blood comes with a blow, so there is no cast. */
function draw_first_blood(record: MagicRecord): void {
  const { caster, target } = record;
  if (caster && target) {
    const { no_magic } = caster; // it may be casting a spell, whose damage depends on this
    showmagic({ spell: 'firstblood', caster: caster.obj_index, target: target.obj_index, to: target });
    caster.no_magic = no_magic;
  }
  give_effect(target, 'fbd', field(record, 11, 7), bloodthirst);
  if (field(record, 9, 2) > 0) {
    note([caster], (a) => [
      `У отрядов ${a} проливается ${bold('Первая кровь')}.`,
      `${bold('First blood')} spills for ${a}\`s troops.`,
    ]);
  }
  show_lines();
}

export const ritual_handlers: MagicHandlers = {
  ...Object.fromEntries(
    Object.entries(rituals).map(([code, row]) => [code, (record) => perform(record, row)]),
  ),
  fbd: draw_first_blood,
};
