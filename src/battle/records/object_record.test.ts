import { beforeEach, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../state.ts';
import { read_effects } from './effects.ts';
import { read_object_record } from './object_record.ts';

// Object 7 of the first tutorial battle: 148 characters of numbers.
const head =
  '007:000001000021000200000200000007000010000000000000000005000101000009000001000001000001000004' +
  '000000000000000059000005000001000000000001000200000253';
const record = (tail: string) => read_object_record(`${head}${tail};`);

beforeEach(back_to_load_values);

test('a whole record', () => {
  const tail =
    'mercfootmanani|0020|Вы#You#Mercenary warriors|alive|enraged|lshield|shieldbash|uretalation|~^';
  expect(head).toHaveLength(148);
  expect(record(tail)).toEqual({
    head: {
      ...{ obj_index: 7, owner: 1, id: 21, maxhealth: 200, nowhealth: 200, realhealth: 200 },
      ...{ mindam: 7, maxdam: 10, nowmanna: 0, maxmanna: 0, speed: 5, nowinit: 101, maxinit: 9 },
      ...{ maxnumber: 1, nownumber: 1, x: 1, y: 4, range: 0, shots: 0, attack: 59, defence: 5 },
      ...{ morale: 1, luck: 0, ret: 1, exp: 25, level: 3 },
    },
    perks: undefined,
    lname: 'mercfootmanani',
    version: 20,
    names: ['Вы', 'You'],
    traits: { alive: 1, enraged: 1, lshield: 1, shieldbash: 1, uretalation: 1 },
    spells: {},
    effects: {},
  });
});

test('perks, spells and effects of a hero', () => {
  const spells = 'comp-0-0-0-0-0-neutral-fast-4-2-10-5-100-ne';
  const hero = record(`@4096|0|0|0|2048|0|0|0|x~hero1|0003|Ana|hero|~${spells}^inv000300000001&012`);
  expect(hero.perks).toEqual([4096, 0, 0, 0, 2048, 0, 0, 0]);
  expect(hero.names).toEqual(['Ana', 'Ana']);
  expect(hero.traits).toEqual({ hero: 1, comp: 1, fast: 1 });
  expect(hero.spells.fast).toEqual({
    ...{ cost: 4, level: 2, effmain: 10, effmult: 5, time: 100, elem: 'neutral' },
  });
  expect(hero.effects).toEqual({ inv: { nowinit: 300, effect: 1, caster: 12 } });
});

test.each([
  ['', {}],
  ['rebirth|', { rebirth: 100 }],
  ['rebirth1|', { rebirth: 100 }],
  ['rebirth50|', { rebirth: 50 }],
  ['bigx|bigy2|', { bigx: 1, bigy: 2 }],
  ['magicproof|heal30|', { magicproof: 0, heal: 30 }],
  ['leap6|constructor|', { leap6: 1, constructor: 1 }],
])('abilities "%s"', (abilities, traits) => {
  expect({ ...record(`m|1|n|${abilities}~^`).traits }).toEqual(traits);
});

test.each([
  ['april2010/2011/elfani', '0007', 'elfani', 7],
  ['2008/2008elfani', '0007', 'elfani', 7],
  ['2014/elfani', '0007', '2014/elfani', 2007],
  ['rockelkaani', '0007', 'rockelka2ani', 7],
])('model %s', (model, version, lname, number) => {
  expect(record(`${model}|${version}|n|~^`)).toMatchObject({ lname, version: number });
});

test('effects give and take abilities', () => {
  const shooter = record('m|1|n|shooter|big|~^S01100000000019C02100000000005inv000300000001&012');
  expect(shooter.traits).toEqual({ shooter: 1, big: 0, norangepenalty: 1 });
  expect(shooter.head.range).toBe(120);
  // Plain ability, other effects, numbers without an ability, an ability with its caster.
  const other = record(
    'm|1|n|norangepenalty|~^SEx000100000002SIx000100000002S01000100000999S02000100000006&003',
  );
  expect(other.traits).toEqual({ norangepenalty: 1, flyer: 3 });
  expect(other.head.range).toBe(0);
});

test('the effect list ends at its limits', () => {
  const many = Array.from({ length: 600 }, (_, i) => `${String(i).padStart(3, 'x')}000100000001`);
  expect(Object.keys(read_effects(many.join('')).effects)).toHaveLength(500);
  expect(Object.keys(read_effects('inv000100000001ab00010').effects)).toEqual(['inv']);
});

test('a quest battle may hide the creature in an effect once the battle has begun', () => {
  const tail = 'm|1|n|~^nid100000000377';
  expect(record(tail).head.id).toBe(21);
  Object.assign(battle, { btype: 82, inserted: true });
  expect(record(tail).head.id).toBe(377);
});
