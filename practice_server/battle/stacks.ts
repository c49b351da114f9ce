// Makes the server's stacks and heroes, and writes their object records.
import type { RecordHead } from '../../src/battle/records/object_record.ts';
import { object_record_text, type RecordTail } from '../../src/battle/records/write_object_record.ts';
import { creatures } from './creatures.ts';

export type Stack = Partial<RecordHead> & Omit<RecordTail, 'version'> & { abilities: string[] };

/** Returns true for a stack that covers two by two cells. */
export const is_big = ({ abilities }: Stack): boolean => abilities.includes('big');

export function make_creatures(model: string, count: number): Stack {
  const [id, name, level, health, mindam, maxdam, speed, maxinit, attack, defence, words, shots, range] =
    creatures[model];
  return {
    ...{ model, name, abilities: words.split(' '), id, level, shots, range },
    ...{ mindam, maxdam, speed, maxinit, attack, defence, nowhealth: health, nownumber: count },
  };
}

const archers = { pers_elfani: 59, wpers_elfani: 54 };
const other_hero = 60;

/** Makes a hero. Heroes shoot from behind their armies and can't be struck. */
export const make_hero = (model: string, name: string, strength: number): Stack => ({
  ...{ model, name, abilities: ['hero', 'alive', 'shooter'] },
  ...{ id: archers[model as keyof typeof archers] ?? other_hero, level: 1, nowhealth: 10, nownumber: 1 },
  ...{ mindam: strength, maxdam: strength + 4, maxinit: 10, attack: 2, defence: 2, shots: 99, range: 99 },
});

export function record_of(
  { model, name, abilities, spells, effects, perks, ...numbers }: Stack,
  index: number,
): string {
  const { nowhealth: health, nownumber: count } = numbers;
  const head = { obj_index: index + 1, maxhealth: health, realhealth: health, maxnumber: count };
  const tail = { model, version: 1, name, abilities, spells, effects, perks };
  return object_record_text({ ...head, morale: 1, ret: 1, exp: 10, ...numbers }, tail);
}
