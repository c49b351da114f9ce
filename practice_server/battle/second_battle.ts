// Draws the armies of the second battle up on the field.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { RecordHead } from '../../src/battle/records/object_record.ts';
import { object_record_text } from '../../src/battle/records/write_object_record.ts';
import { creatures } from './creatures.ts';
import { second_armies } from './second_armies.ts';

const army = { player: 1, enemy: 2, ally: 3 };
const columns = { [army.player]: [1, 2], [army.enemy]: [9, 8] }; // of shooters, and of those before them
const first_counter = { [army.player]: 60, [army.enemy]: 95, [army.ally]: 90 }; // the player's side begins

type Stack = Partial<RecordHead> & { model: string; name: string; abilities: string[] };

export function second_battle_objects(faction: number): string {
  const { hero, own, enemy_hero, enemies } = second_armies[faction] ?? second_armies[1];
  const stacks = [
    make_hero(hero, army.player, 0, 3, 'Вы#You', 14),
    make_hero('wpers_elfani', army.ally, 0, 6, 'Эльфийка#She-elf', 7),
    ...own.map(draw_up(army.player)),
    make_hero(enemy_hero, army.enemy, 10, 4, 'Командир#Commander', 7),
    ...enemies.map(draw_up(army.enemy)),
  ];
  return stacks.map(record_of).join('');
}

const draw_up =
  (owner: number) =>
  ([model, count]: [string, number], place: number): Stack => {
    const [id, name, level, health, mindam, maxdam, speed, maxinit, attack, defence, words, shots, range] =
      creatures[model];
    const abilities = words.split(' ');
    const column = columns[owner][shots ? 0 : 1];
    const row = 2 + 2 * place;
    const is_big = abilities.includes('big');
    const cell = { x: Math.min(column, is_big ? 8 : 9), y: Math.min(row, is_big ? 7 : 8) };
    return {
      ...{ model, name, abilities, owner, id, level, mindam, maxdam, speed, maxinit, attack, defence },
      ...{ nowhealth: health, nownumber: count, shots, range, ...cell },
      nowinit: first_counter[owner] + 3 * place,
    };
  };

const archers = { pers_elfani: 59, wpers_elfani: 54 };
const other_hero = 60;

/** Heroes shoot from behind their armies, and nobody strikes them. */
const make_hero = (
  model: string,
  owner: number,
  x: number,
  y: number,
  name: string,
  strength: number,
): Stack => ({
  ...{ model, name, abilities: ['hero', 'alive', 'shooter'], owner, x, y },
  ...{ id: archers[model as keyof typeof archers] ?? other_hero, level: 1, nowhealth: 10, nownumber: 1 },
  ...{ mindam: strength, maxdam: strength + 4, maxinit: 10, nowinit: first_counter[owner] - 10 },
  ...{ attack: 2, defence: 2, shots: 99, range: 99 },
});

function record_of({ model, name, abilities, ...numbers }: Stack, index: number): string {
  const { nowhealth: health, nownumber: count } = numbers;
  const head = { ...numbers, obj_index: index + 1, maxhealth: health, realhealth: health, maxnumber: count };
  const tail = { model: painted(model, abilities, numbers.owner!), version: 1, name, abilities };
  return object_record_text({ ...head, morale: 1, ret: 1, exp: 10 }, tail);
}

const models = join(import.meta.dirname, '../../art/models');

/** Another figure stands in for one that nobody has painted yet. */
function painted(model: string, abilities: string[], owner: number): string {
  if (existsSync(join(models, `${model}.ts`))) return model;
  const is_enemy = owner === army.enemy;
  if (abilities.includes('shooter')) return is_enemy ? 'sceletonarcherani' : 'archerani';
  return is_enemy ? 'zombieani' : 'footmanani';
}
