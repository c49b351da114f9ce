// Abilities whose record mainly adds a line to the log. Some also leave an effect or show a cast.

import { battle } from '../battle/state.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { bold, note, show_lines } from './lines.ts';
import { field, type MagicHandler, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { act_at_once, cast, endless, give_effect, lasting, setmagic, start_casting } from './steps.ts';

interface Told {
  line: (a: string, b: string) => Words; // `a` is the caster's name, `b` the target's
  /** Whom the line names: both caster and target, or the target alone. By default it names only the caster. */
  names?: 'both' | 'target';
  leaves?: MagicHandler;
  casts?: MagicHandler;
  /** Set when the line appears only with the next line that is shown. */
  waits?: true;
  /** Set when the next record plays at once. */
  goes_on?: true;
}

function tell_ability(record: MagicRecord, { line, names, leaves, casts, waits, goes_on }: Told): void {
  const { caster, target } = record;
  if (names === 'both') note([caster, target], line);
  else if (names === 'target') note([target], (b) => line('', b));
  else note([caster], (a) => line(a, ''));
  leaves?.(record);
  casts?.(record);
  if (!waits) show_lines();
  if (goes_on) calcComs();
}

const skill =
  (russian: string, english: string): Told['line'] =>
  (a) => [`${a} используют умение ${bold(russian)}.`, `${a} perform ${bold(english)}.`];

/** The ability is not offered again for three turns. */
const cools_down: MagicHandler = ({ caster }) => give_effect(caster, 'cdn', lasting(3, caster), 1);
const is_spent: MagicHandler = ({ caster }) => give_effect(caster, 'usd', endless, 1);

/** `casts` keeps the next record waiting until the cast is over; with `casts_aside` it plays meanwhile. */
const casts: MagicHandler = ({ caster }) => {
  setmagic(caster);
  cast(caster);
};
const casts_aside: MagicHandler = ({ caster }) => {
  setmagic(caster);
  start_casting(caster);
};

/** Marks the target for the caster's army, whose stacks then all do more damage to it. */
function mark_for_army(record: MagicRecord): void {
  const { caster, target } = record;
  if (!caster) return;
  give_effect(target, `mf${caster.owner}`, caster.nowinit + field(record, 12, 6), field(record, 9, 3));
}

const escorts: Told['line'] = (a, b) => [`${a} защищает ${b}.`, `${a} escorts ${b}.`];

const told: Record<string, Told> = {
  // Skills
  aas: { line: skill('Бойня', 'slash'), leaves: cools_down, goes_on: true },
  flc: { line: skill('Зверская атака', 'feral charge'), leaves: cools_down },
  usc: { line: skill('Неудержимый натиск', 'unstoppable charge'), leaves: cools_down },
  slm: { line: skill('Сильный удар', 'slam'), leaves: cools_down },
  hsa: { line: skill('Покров из града', 'hailstorm'), leaves: cools_down },
  msl: { line: skill('Могучий удар', 'mighty slam'), leaves: cools_down },
  msh: { line: skill('безрассудный залп', 'reckless shot'), leaves: is_spent },

  // Blows and shots
  cbl: {
    line: (a, b) => [`${a} оглушают ${b}.`, `${a} perform stun at ${b}.`],
    names: 'both',
    goes_on: true,
  },
  dat: { line: (a) => [`${a} наносят смертельный удар.`, `${a} perform fatal blow.`] },
  hrp: {
    line: (a, b) => [`${a} атакуют гарпуном ${b}.`, `${a} pull ${b} with their harpoons.`],
    names: 'both',
    waits: true,
  },
  inc: {
    line: (a, b) => [`${a} используют способность сжигание на ${b}.`, `${a} performed incinerate to ${b}.`],
    names: 'both',
    waits: true,
  },
  fo2: {
    line: (a) => [
      `Все враждебные к ${a} отряды живых созерцают видение собственной гибели.`,
      `All the hostile for ${a} troops observe their own death.`,
    ],
  },

  // Curses
  eye: {
    line: (a, b) => [`${a} понижают удачу у ${b}.`, `${a} decrease luck of ${b}.`],
    names: 'both',
    leaves: ({ target }) => give_effect(target, 'eye', endless, -3),
    waits: true,
  },
  mrb: {
    line: (_, b) => [`${b} прокляты драконами.`, `${b} get cursed by dragons.`],
    names: 'target',
    leaves: (record) => give_effect(record.target, 'mrb', endless, field(record, 9, 3)),
  },
  bsr: {
    line: (a) => [`${a} впадает в ярость берсеркера.`, `${a} fall into madness.`],
    leaves: ({ caster }) => give_effect(caster, 'bsr', endless, 1),
  },

  // Comrades
  kmk: { line: escorts, names: 'both', casts: ({ caster }) => act_at_once(caster, 'cast') },
  dvg: {
    line: (a, b) => [`${a} воодушевляет ${b}.`, `${a} inspires ${b}.`],
    names: 'both',
    casts: casts_aside,
  },
  nmk: {
    line: (a, b) => [`${a} установил духовную связь с ${b}.`, `${a} establishes Spirit link with ${b}.`],
    names: 'both',
  },
  mrr: {
    line: (a, b) => [`${a} отражают заклинание на ${b}.`, `${a} reflects the spell onto ${b}.`],
    names: 'both',
  },
  ooc: {
    line: (a, b) => [`${a} приказывают ${b} быстрее идти в бой.`, `${a} bully ${b} to act faster.`],
    names: 'both',
  },
  mfc: {
    line: (a, b) => [`${a} устанавливает метку природы на ${b}.`, `${a} are setting mark of Nature at ${b}.`],
    names: 'both',
    leaves: mark_for_army,
  },
  cre: {
    line: (_, b) => [`${b} заряжаются энергией.`, `${b} charge with energy.`],
    names: 'target',
    leaves: (record) => give_effect(record.target, 'cre', endless, field(record, 9, 6)),
    waits: true,
  },
  smb: {
    line: (a) => [`${a} используют симбиоз.`, `${a} perform symbiosis.`],
    leaves({ caster }) {
      if (caster) battle.lastattacker = caster.obj_index;
      give_effect(caster, 'smb', endless, 1);
    },
    casts: ({ caster }) => cast(caster),
    waits: true,
  },
  ctb: {
    line: (a) => [`${a} призывают диких зверей.`, `${a} summon wild beasts.`],
    leaves: is_spent,
    casts: ({ caster }) => cast(caster),
  },
};

const shoot_specially: MagicHandler = ({ caster }) => {
  if (caster) caster.special_attack = true;
};

function escort_with_shot(record: MagicRecord): void {
  if (!record.target) return;
  tell_ability(record, { line: escorts, names: 'both' });
  shoot_specially(record);
}

function find_hidden(record: MagicRecord): void {
  const { caster } = record;
  const line: Told['line'] = (a) => [
    caster?.traits.hero
      ? `${a} обнаружил скрытые существа во время использования магии.`
      : `${a} обнаружили скрытые существа.`,
    `${a} had found hidden creatures.`,
  ];
  tell_ability(record, { line, casts: caster && caster.nownumber > 0 ? casts : undefined, waits: true });
}

/** Only the stack's own player is told why it doesn't obey. */
function disobey(record: MagicRecord): void {
  if (record.caster?.owner !== battle.playero) return;
  tell_ability(record, { line: (a) => [`${a} - самоуправство.`, `${a} act waywardly.`] });
}

export const told_ability_handlers: MagicHandlers = {
  ...Object.fromEntries(
    Object.entries(told).map(([code, row]) => [code, (record) => tell_ability(record, row)]),
  ),
  els: shoot_specially,
  km2: escort_with_shot,
  rin: find_hidden,
  bal: disobey,
};
