import { beforeEach, expect, test } from 'vitest';
import type { SpellKnowledge } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { forecast_blow } from '../blow/forecast_blow.ts';
import { empty_field, stack } from '../stack_fixture.ts';
import { hits_of_spell } from './hits_of_spell.ts';
import { spell_damage } from './spell_damage.ts';

beforeEach(empty_field);

const knowledge = (effmain: number, effmult = 0): SpellKnowledge => ({
  ...{ cost: 10, level: 1, effmain, effmult, time: 0, elem: '' },
});

/** Makes a hero of army 1 whose spell deals 100. */
const hero = (spell: string, changes: Changes = {}) =>
  stack(1, 0, 1, { traits: 'hero', spells: { [spell]: knowledge(100) }, ...changes });

/** Lists the stacks that a spell hits, with the damage to each. */
const hits = (spell: string, x: number, y: number, is_empowered = false) =>
  hits_of_spell(1, x, y, spell, is_empowered)
    ?.map(({ defender: { obj_index }, eff, element, iname }) => {
      return `${obj_index}:${spell_damage(1, obj_index, eff, element, iname)}`;
    })
    .join(' ');

test.each<[why: string, damage: number, target: Changes, hero_effects: Changes['effects']]>([
  ['resistance, pierced by half', 96, { traits: 'organic', effects: { ant: 40 } }, { _ea: 20, _Ia: 50 }],
  [
    'living armour that nothing pierces',
    72,
    { traits: 'organicarmor', effects: { ant: 40 } },
    { _ea: 20, _Ia: 50 },
  ],
  ['a building', 5, { traits: 'building' }, {}],
  ['a summoned spirit of stone', 25, { traits: 'spirit', effects: { sta: 1, sum: 1 } }, {}],
  ['rage', 50, { traits: 'ragingblood', effects: { rag: 600 } }, {}],
])('lightning against %s', (_, damage, target, effects) => {
  hero('lighting', { effects });
  stack(2, 6, 5, { owner: 2, ...target });
  expect(hits('lighting', 6, 5)).toBe(`2:${damage}`);
});

test('magnetism beside the target draws lightning away', () => {
  hero('lighting', { effects: { _ea: 20, _Ia: 50 } });
  stack(2, 6, 5, { owner: 2, effects: { ant: 40 } });
  stack(3, 6, 6, { owner: 2, traits: 'magnetism', nownumber: 30 });
  expect(hits('lighting', 6, 5)).toBe('2:85');
});

test('an empowered fireball hits a large enemy once and spares friends', () => {
  const spells = { fireball: knowledge(20, 6) };
  stack(1, 0, 1, { traits: 'hero darkpower', maxnumber: 10, spells });
  stack(2, 5, 5, { owner: 2, traits: 'big' });
  stack(3, 7, 7);
  expect([hits('fireball', 6, 6), hits('fireball', 6, 6, true), hits('fireball', 10, 1)]).toEqual([
    '2:80',
    '2:120',
    '',
  ]);
});

test.each<[spell: string, plain: string, empowered: string]>([
  ['meteor', '2:72 3:72', '2:108 3:108'], // two enemies and a friend below it
  ['firewall', '2:100', '2:100'],
  ['stonespikes', '2:100 3:100', '2:150 3:150'],
  ['circle_of_winter', '3:100', '3:150'],
  ['magicfist', '2:20', '2:20'],
  ['mpoison', '2:100 3:0', '2:100 3:0'],
  ['stormbolt', 'none', 'none'],
])('%s', (spell, plain, empowered) => {
  hero(spell);
  stack(2, 6, 5, { owner: 2, traits: 'organicarmor' });
  stack(3, 7, 5, { owner: 2, traits: 'absolutepurity' });
  stack(4, 7, 6);
  expect([hits(spell, 6, 5) ?? 'none', hits(spell, 6, 5, true) ?? 'none']).toEqual([plain, empowered]);
});

test('a chain of lightning jumps to the nearest, also through a friend', () => {
  hero('chainlighting', { spells: { chainlighting: knowledge(99) } });
  stack(2, 6, 5, { owner: 2 });
  expect(hits('chainlighting', 6, 5)).toBe('2:99');
  stack(3, 7, 5);
  stack(4, 9, 5, { owner: 2 });
  stack(5, 12, 5, { owner: 2 });
  stack(6, 12, 11, { owner: 2 });
  expect(hits('chainlighting', 6, 5)).toBe('2:99 4:24 5:12');
});

test('a creature casts by its number', () => {
  stack(1, 5, 5, { nownumber: 32, spells: { implosion: knowledge(10, 2) } });
  stack(2, 6, 5, { owner: 2 });
  expect(hits('implosion', 6, 5)).toBe('2:33'); // 10 + 2 × 32^0.7
});

test('mages are stronger against the game, a faction can withstand them', () => {
  hero('fireball');
  stack(2, 6, 5, { owner: 2 });
  battle.umelka = [[0], [3, 0, 0, 9], [0]];
  expect(spell_damage(1, 2, 100, 'fire', 'fireball')).toBe(100);
  battle.plid2 = -2;
  expect(spell_damage(1, 2, 100, 'fire', 'fireball')).toBe(200);
  battle.umelka[2] = [7, 0, 0, 10];
  expect(spell_damage(1, 2, 100, 'fire', 'fireball')).toBe(140);
  battle.btype = 16;
  expect(spell_damage(1, 2, 100, 'fire', 'fireball')).toBe(70);
});

test('a crashing leap adds cold to the blow', () => {
  stack(1, 5, 5, { traits: 'crashingleap' });
  stack(2, 6, 5, { owner: 2, effects: { ant: 50 } });
  expect(forecast_blow(1, 6, 5, 5, 5, 2, 0, 1, 'lep')?.damage).toEqual([120, 230]);
});
