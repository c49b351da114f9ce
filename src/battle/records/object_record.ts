// Reads an object record: the server's data of one stack, hero, war machine, building or obstacle.
// 148 characters of numbers, then a tail: perks, model, version, names, abilities "~" spells "^" effects ";".
import type { BattleObject, EffectTable, SpellKnowledge } from '../battle_object.ts';
import { tointeger } from '../numbers.ts';
import { _QUESTWAR } from '../rules/battle_type_names.ts';
import { battle } from '../state.ts';
import { read_effects } from './effects.ts';

/** Number fields of the head: first character and length. */
export const head_fields = {
  obj_index: [0, 3],
  owner: [4, 6],
  id: [10, 6],
  maxhealth: [16, 6],
  nowhealth: [22, 6],
  mindam: [28, 6],
  maxdam: [34, 6],
  nowmanna: [40, 6],
  maxmanna: [46, 6],
  speed: [52, 6],
  nowinit: [58, 6],
  maxinit: [64, 6],
  maxnumber: [70, 6],
  nownumber: [76, 6],
  x: [82, 6],
  y: [88, 6],
  range: [94, 6],
  shots: [100, 6],
  attack: [106, 6],
  defence: [112, 6],
  morale: [122, 2], // signed; the four characters before it have no meaning
  luck: [128, 2],
  ret: [130, 6],
  realhealth: [136, 6],
  exp: [142, 5],
  level: [147, 1],
} as const satisfies Partial<Record<keyof BattleObject, [number, number]>>;

export const tail_start = 148;

export type RecordHead = Record<keyof typeof head_fields, number>;

export interface ObjectRecord {
  /** Copied to the object as it is. */
  head: RecordHead;
  /** The owner's perks: eight 32-bit words. Only records of heroes contain them. */
  perks?: number[];
  lname: string;
  version: number;
  /** Russian and English name. */
  names: [string, string];
  /** Abilities and known spells that the record gives (their value) or takes away (0). */
  traits: Record<string, number>;
  spells: Record<string, SpellKnowledge>;
  effects: EffectTable;
}

/** Reads a record. `text` comes without the leading "M"; it may still end with ";". */
export function read_object_record(text: string): ObjectRecord {
  const [record] = cut(text, ';');
  const head = Object.fromEntries(
    Object.entries(head_fields).map(([field, [start, length]]) => [
      field,
      tointeger(record.slice(start, start + length)),
    ]),
  ) as RecordHead;
  head.id = getobjid(record);

  let rest = record.slice(tail_start);
  let perks: number[] | undefined;
  if (rest.startsWith('@')) {
    const [words, behind] = cut(rest.slice(1), '~');
    perks = words.split('|', 8).map(tointeger);
    rest = behind;
  }
  const [model, behind_model] = cut(rest, '|');
  const [version, behind_version] = cut(behind_model, '|');
  const [name, behind_name] = cut(behind_version, '|');
  const [abilities, behind_abilities] = cut(behind_name, '~');
  const [spell_list, effect_list] = cut(behind_abilities, '^');

  const lname = model_name(model);
  const spells = read_spells(spell_list);
  const { effects, abilities: from_effects } = read_effects(effect_list);
  const traits: ObjectRecord['traits'] = Object.create(null);
  for (const entry of abilities.split('|').filter(Boolean)) {
    const [ability, value] = read_ability(entry);
    traits[ability] = value;
  }
  for (const spell in spells) traits[spell] = 1;
  for (const [ability, value] of from_effects) {
    traits[ability] = value;
    if (ability === 'norangepenalty' && value === 1) head.range = 120;
  }
  return {
    head,
    perks,
    lname,
    version: tointeger(version) + (lname.startsWith('2014/') ? 2000 : 0),
    names: names_of(name),
    traits,
    spells,
    effects,
  };
}

/** Returns the creature's type. Quest battles may hide it in an effect "nid" once the placement is over. */
export function getobjid(record: string): number {
  const hidden = battle.btype === _QUESTWAR && battle.inserted ? record.indexOf('nid100') : -1;
  const start = hidden > 0 ? hidden + 9 : head_fields.id[0];
  return tointeger(record.slice(start, start + head_fields.id[1]));
}

/**
 * Returns the Russian and the English name. In the first battle the player's own stack has a second English name after
 * "You", which is ignored.
 */
function names_of(text: string): [string, string] {
  const [russian, english = russian] = text.split('#');
  return [russian, english];
}

/** Returns the text before and after the first `mark`. Without a mark, all of it counts as before. */
function cut(text: string, mark: string): [string, string] {
  const end = text.indexOf(mark);
  return end < 0 ? [text, ''] : [text.slice(0, end), text.slice(end + mark.length)];
}

/** Returns the model's current name. Older records name folders in which its pictures no longer are. */
function model_name(text: string): string {
  let model = text;
  for (const folder of ['april2010/', '2011/', '2010/', '2008/2008']) {
    if (model.startsWith(folder)) model = model.slice(folder.length);
  }
  return model === 'rockelkaani' ? 'rockelka2ani' : model;
}

/** Abilities whose name may end with a number, each with its value when there is none. */
const numbered_abilities: Record<string, number> = {
  magicproof: 0,
  ignoredefence: 0,
  ignoreattack: 0,
  fireproof: 0,
  waterproof: 0,
  armordamage: 0,
  master_of_ice: 0,
  master_of_fire: 0,
  master_of_storms: 0,
  heal: 0,
  bigx: 1,
  bigy: 1,
  rebirth: 100,
};

function read_ability(entry: string): [name: string, value: number] {
  const [, name, number] = /^([a-z_]+?)(-?\d*)$/.exec(entry) ?? [];
  if (!name || !Object.hasOwn(numbered_abilities, name)) return [entry, 1];
  const value = number ? tointeger(number) : numbered_abilities[name];
  return [name, name === 'rebirth' && value === 1 ? 100 : value];
}

const most_spells = 50;

/** Reads the spells: seven fields for each, separated by "-". The last element may be cut short to "ne". */
function read_spells(list: string): ObjectRecord['spells'] {
  const spells: ObjectRecord['spells'] = Object.create(null);
  const fields = list.split('-', most_spells * 7);
  for (let i = 0; i + 6 < fields.length; i += 7) {
    const [cost, level, effmain, effmult, time] = fields.slice(i + 1, i + 6).map(tointeger);
    const elem = fields[i + 6] === 'ne' ? 'neutral' : fields[i + 6];
    spells[fields[i]] = { cost, level, effmain, effmult, time, elem };
  }
  return spells;
}
