// Spells that put one effect on one stack for some turns. Creatures also deliver them with a blow or a shot.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { bold, ending, note, s, tell } from './lines.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import {
  aim,
  at_least_half,
  cast,
  cast_at_once,
  end_effect,
  give_effect,
  lasting,
  pay,
  pay_once,
  show_spell,
} from './steps.ts';

interface TimedSpell {
  picture: string;
  name: Words;
  /** Endings of "наложил": for a stack, and for the hero that is spoken of as a woman, if hers differs. */
  endings?: [stack: string, woman?: string];
  few_turns?: true; // "хода", not "ходов"
  fails?: string;
  /** Set when the turns also count from the target's next turn, if that comes before the caster's. */
  ends_with_target?: true;
  /** Set when only the first record of a run costs mana, not each of them. */
  costs_once?: true;
  /** Set when the effect is written even if the spell fails, which then ends an earlier one. */
  always?: true;
  effect?: string; // the effect's code, if it differs from the record's
  /** Abilities with which the spell comes with a blow, so that there is no cast. */
  blows?: string[];
  nobody_casts?: true; // the picture waits for no gesture
  before?: MagicHandler;
  after?: (record: MagicRecord, time: number) => void;
}

const with_cost_0 = (record: MagicRecord) => field(record, 9, 2) === 0;

/** Adds a line about the whip when the spell came with its strike. Such a spell costs nothing. */
export const whip_strike: MagicHandler = (record) => {
  const { caster, target } = record;
  if (!with_cost_0(record) || !caster?.traits.whipstrike) return;
  note([caster, target], (a, b) => [
    `${a} - удар хлыстом по ${b}.`,
    `${a} perform shadow whip strike on ${b}.`,
  ]);
};

const hexing_attack: MagicHandler = (record) => {
  const { caster, target } = record;
  if (!with_cost_0(record) || !caster?.traits.hexingattack) return;
  note([caster, target], (a, b) => [
    `${a} - колдовской удар по ${b}.`,
    `${a} perform hexing attack at ${b}.`,
  ]);
};

const weakness: TimedSpell = {
  picture: 'suffering',
  name: ['слабость', 'Weakness'],
  endings: ['и', 'а'],
  fails: 'fails',
  ends_with_target: true,
};

const timed_spells: Record<string, TimedSpell> = {
  fst: { picture: 'fast', name: ['ускорение', 'Rapid'], costs_once: true, always: true },
  bls: { picture: 'bless', name: ['благословение', 'Bless'], costs_once: true, always: true },
  stn: {
    picture: 'stoneskin',
    name: ['каменная кожа', 'Stoneskin'],
    costs_once: true,
    always: true,
    before: ({ target }) => end_effect(target, 'stn'),
  },
  seg: {
    picture: 'skyandearth',
    name: ['"Небо и земля"', 'Earth and Sky'],
    endings: ['и'],
    few_turns: true,
    costs_once: true,
    always: true,
    before: ({ caster }) => give_effect(caster, 'cdn', lasting(3, caster), 1),
    after: decay_under_the_sky,
  },
  slw: {
    picture: 'slow',
    name: ['замедление', 'Delay'],
    endings: ['и', 'а'],
    few_turns: true,
    fails: 'fails',
    ends_with_target: true,
    blows: ['slowstrike', 'firstshot'],
    after(record) {
      whip_strike(record);
      hexing_attack(record);
    },
  },
  cnf: {
    picture: 'confusion',
    name: ['забывчивость', 'Confusion'],
    endings: ['', 'а'],
    ends_with_target: true,
    blows: ['confusionstrike'],
  },
  crs: {
    picture: 'curse',
    name: ['проклятие', 'Curse'],
    endings: ['', 'а'],
    ends_with_target: true,
    after: hexing_attack,
  },
  rgm: { picture: 'righteous_might', name: ['карающий удар', 'Chastise'], fails: 'fails' },
  dfm: { picture: 'deflect_missile', name: ['уклонение', 'Evasion'] },
  sff: {
    ...weakness,
    few_turns: true,
    blows: ['cursingattack'],
    after(record) {
      whip_strike(record);
      hexing_attack(record);
    },
  },
  sf2: { ...weakness, endings: ['', 'а'], effect: 'sff', nobody_casts: true },
};

const sorrow: TimedSpell = {
  picture: 'sorrow',
  name: ['скорбь', 'Affliction'],
  endings: ['и', 'а'],
  few_turns: true,
  fails: 'fails',
  ends_with_target: true,
};

function play_timed_spell(record: MagicRecord, spell: TimedSpell): void {
  const { caster, target } = record;
  spell.before?.(record);
  show_spell(spell.picture, caster, target, spell.nobody_casts && { caster: 0 });
  if (spell.costs_once) pay_once(record, field(record, 9, 2));
  else pay(caster, field(record, 9, 2));
  aim(caster, target);
  if (spell.blows?.some((ability) => caster?.traits[ability])) cast_at_once(caster);
  else if (!spell.nobody_casts) cast(caster);
  leave_effect(record, spell);
}

function leave_effect(record: MagicRecord, spell: TimedSpell): void {
  const { code, caster, target } = record;
  const { effect = code } = spell;
  const turns = at_least_half(field(record, 11, 2));
  const time = spell.ends_with_target ? lasting(turns, caster, target) : lasting(turns, caster);
  const value = field(record, 13, code === 'seg' ? 3 : 5);
  if (spell.always || turns > 0) give_effect(target, effect, time, value);
  spell.after?.(record, time);
  tell([caster, target], (a, b) => spell_line(spell, a, b, caster!, turns));
}

function spell_line(spell: TimedSpell, a: string, b: string, caster: BattleObject, turns: number): Words {
  const { name, endings = [''], few_turns, fails = '- fails' } = spell;
  const [russian, english] = name;
  if (turns < 0) {
    return [
      `${a} - не удалось наложить заклятие ${russian} на ${b}.`,
      `${a} ${fails} to cast ${english} on ${b}.`,
    ];
  }
  const for_turns = `${bold(turns)} ${few_turns ? 'хода' : 'ходов'}`;
  return [
    `${a} наложил${ending(caster, '', ...endings)} заклятие ${russian} на ${b} на ${for_turns}.`,
    `${a} cast${s(caster)} ${english} on ${b} for ${bold(turns)} turns.`,
  ];
}

/** When "Earth and Sky" harms its target, it also makes it decay: the more casting creatures, the faster. */
function decay_under_the_sky(record: MagicRecord, time: number): void {
  const { caster, target } = record;
  if (field(record, 13, 3) >= 0) return;
  give_effect(target, 'pss', time, field(record, 16, 2) * (caster?.nownumber ?? 0));
}

/** When sorrow comes with a blow, its picture starts at once, and is shown twice so that it looks stronger. */
function play_sorrow(record: MagicRecord): void {
  const { caster, target } = record;
  const cost = field(record, 9, 2);
  show_spell(sorrow.picture, caster, target);
  pay(caster, cost);
  aim(caster, target);
  if (cost > 0) cast(caster);
  else if (caster?.traits.sorrowstrike) {
    show_spell(sorrow.picture, caster, target);
    cast_at_once(caster);
  }
  if (caster) battle.someactive = true;
  leave_effect(record, sorrow);
}

export const timed_spell_handlers: MagicHandlers = {
  ...Object.fromEntries(
    Object.entries(timed_spells).map(([code, spell]) => [code, (record) => play_timed_spell(record, spell)]),
  ),
  sor: play_sorrow,
};
