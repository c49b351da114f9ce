// Damage that an attacker takes from the stack that it has struck: from shields, pain mirrors or acid blood.
import { effect_value } from '../battle/rules/effect_value.ts';
import { damage_source } from '../playback/damage/damage_sources.ts';
import { hurt } from '../playback/damage/leave_damage.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';

interface Answer {
  from: keyof typeof damage_source;
  named: 'pleasure' | 'pmirror' | 'scold' | 'acid'; // the attacker's field that holds the struck stack for the log
  has: (struck: Record<string, number>, has_link: boolean) => unknown;
}

/** A struck stack answers with the first of these that it has, or else with its fire shield. */
const answers: Answer[] = [
  { from: 'poisonous_skin', named: 'pleasure', has: ({ venomoustouch }) => venomoustouch },
  { from: 'killing_look', named: 'pleasure', has: ({ balefulgaze }) => balefulgaze },
  {
    from: 'rapture',
    named: 'pleasure',
    has: ({ pleasureinpain, raptureinagony }) => pleasureinpain || raptureinagony,
  },
  { from: 'pain_mirror', named: 'pmirror', has: ({ painmirror }, has_link) => painmirror || has_link },
];

function strike_back(record: MagicRecord): void {
  const { caster: struck } = record;
  if (!struck) return;
  const has_link = (effect_value(struck, 'spl') ?? 0) > 0;
  const answer = answers.find(({ has }) => has(struck.traits, has_link));
  if (answer) {
    take_back(record, answer);
    return;
  }
  hurt(record.target, field(record, 9, 6), struck.obj_index, 'fireshield');
}

function take_back(record: MagicRecord, { from, named }: Omit<Answer, 'has'>): void {
  const { caster: struck, target } = record;
  if (!target) return;
  hurt(target, field(record, 9, 6), damage_source[from], from);
  target[named] = struck?.obj_index ?? 0;
}

export const struck_back_handlers: MagicHandlers = {
  sld: strike_back,
  scd: (record) => take_back(record, { from: 'ghostly_cold', named: 'scold' }),
  aci: (record) => take_back(record, { from: 'acid_blood', named: 'acid' }),
};
