import { beforeEach, expect, test } from 'vitest';
import { host_page } from '../../battle/host_page.ts';
import { _CRE_TOUR } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import war_simple_page from '../../client/pages/war_simple.html?raw';
import { scene } from '../../field/scene.ts';
import { empty_field, stack } from '../../forecast/stack_fixture.ts';
import { ability_list } from './ability_list.ts';
import { get_name_html } from './get_name_html.ts';
import { show_any_info, show_next_info } from './show_any_info.ts';

const element = (id: string) => document.getElementById(id)!;
const text = (markup: string) => markup.replace(/<br>/g, '\n').replace(/<.*?>|&nbsp;/g, '');
const shown = (id: string) => text(element(id).innerHTML);
const is_shown = (id: string) => element(id).style.display !== 'none';

beforeEach(() => {
  document.body.innerHTML = war_simple_page;
  empty_field();
  Object.assign(battle, { inserted: true, lang: 0, warid: 1 });
  scene.subpath = 'i/';
});

test('each request for the same object opens its next window, another object begins with its own', () => {
  stack(1, 3, 3, { traits: 'hero', maxmanna: 0, nowmanna: 5 });
  stack(2, 6, 6);
  stack(3, 8, 6, { traits: 'rock' });
  const windows = ['win_InfoHero', 'win_InfoCreature', 'win_InfoCreatureEffect'];
  const open = () => windows.filter((id) => battle.buttons_visible[id]).map((id) => id.slice(8));
  const steps = [1, 1, 1, 2, 2, 2, 1, 3, 99, 0].map((i) => {
    show_any_info(i);
    return open().join();
  });
  const cycle = ['Hero', 'CreatureEffect', 'Hero', 'Creature', 'CreatureEffect', 'Creature', 'Hero'];
  expect(steps).toEqual([...cycle, 'Hero', 'Hero', 'Hero']);
  expect(shown('hero_info_mana')).toBe('5/0');
  show_next_info();
  expect(open()).toEqual(['CreatureEffect']);
});

type Case = [what: string, changes: Changes, shown: Record<string, string>];

test('where the page has hints, a caster tells its spells', () => {
  const caster = stack(2, 6, 6, { traits: 'caster magicarrow slow' });
  expect(ability_list(caster)).not.toContain('hint');
  host_page.abil_desc = {};
  expect(ability_list(caster)).toContain(
    'hint="Заклинания: &lt;br&gt;Магическая стрела&lt;br&gt;Замедление"',
  );
  battle.btype = 86;
  expect(ability_list(caster)).not.toContain('hint');
  host_page.abil_desc = undefined;
});

test.each<Case>([
  ['plain values have no notes', {}, { attack: '5', defence: '5', maxdam: '10 - 20', shots: '-', luck: '0' }],
  [
    'effects are told beside what they make',
    { attackaddon: 2, defencemodifier: 0.5, speedaddon: -1, moraleaddon: 1, luckaddon: 2, initaddon: 0.5 },
    { attack: '(+2)7', defence: '(-2)3', speed: '(-1)4', morale: '2(+1)', luck: '(+2)2', init: '(+0.5)10.5' },
  ],
  ['a lowered maximum has a note', { maxdamaddon: 0.15 }, { maxdam: '10 - (-1.5)18.5' }],
  ['a lowered minimum has none', { damageaddon: -2 }, { maxdam: '8 - (-2)18' }],
  ['a defensive stance', { traits: 'defensivestance' }, { defence: '(+5)10' }],
  ['a stance that is moved', { traits: 'defensivestance', effects: { mvd: 1 } }, { defence: '5' }],
  ['defence becomes attack', { effects: { bsr: 1 } }, { attack: '(+5)10', defence: '(-5)0' }],
  ['roots hold', { effects: { ent: 1 } }, { speed: '(-5)0' }],
  ['the undead have no morale', { traits: 'undead', moraleaddon: 2 }, { morale: '0' }],
  ['the brave have 3', { traits: 'bravery' }, { morale: '3' }],
  ['the brave with 3', { traits: 'bravery', morale: 2, moraleaddon: 1 }, { morale: '3(+1)' }],
  ['mana', { maxmanna: 9, nowmanna: 4 }, { mana: '4/9' }],
  ['mana that is none', { maxmanna: 9, nowmanna: 4, traits: 'siphonmana' }, { mana: '-' }],
])('a creature: %s', (_, changes, values) => {
  stack(1, 3, 3, { maxinit: 10, maxmanna: 0, shots: 0, ...changes });
  show_any_info(1);
  expect(Object.fromEntries(Object.keys(values).map((name) => [name, shown(`cre_info_${name}`)]))).toEqual(
    values,
  );
  expect(is_shown('cre_info_no_mana')).toBe(values.mana !== undefined && values.mana !== '-');
});

test('decay and fear of neighbours count once the armies stand', () => {
  stack(1, 3, 3);
  stack(2, 4, 4, { owner: 2, traits: 'festeringaura frightful_aura' });
  const values = () => ['attack', 'defence', 'morale'].map((name) => shown(`cre_info_${name}`));
  show_any_info(1);
  expect(values()).toEqual(['(-4)1', '(-4)1', '-4(-5)']);
  battle.inserted = false;
  show_any_info(2);
  show_any_info(1);
  expect(values()).toEqual(['5', '5', '1']);
});

test.each([
  [199, '199 / 200'],
  [200, '200 / 500'],
  [1500, '1500 / 1000'],
])('rage %i is told with its next level', (rage, told) => {
  stack(1, 3, 3, { traits: 'ragingblood', effects: { rag: rage }, maxmanna: 0 });
  show_any_info(1);
  expect(shown('cre_info_rage_num')).toBe(told);
  expect(['cre_info_rage', 'cre_info_rage2', 'cre_info_blank'].map(is_shown)).toEqual([true, true, false]);
});

test('lists abilities in their order, without those that others include', () => {
  const creature = stack(1, 3, 3, { traits: 'alive norangepenalty enraged shooter flyer teleport' });
  const names = 'Стрелок.  Ярость.  Стрельба без штрафов.  Телепортация.  ';
  expect(text(ability_list(creature))).toBe(names);
  Object.assign(creature.traits, { magicproof: 25, spirit: -1 });
  expect(text(ability_list(creature))).toBe(
    `Дух.  ${names.replace('Телепортация', '\nСопротивление магии 25%.  Телепортация')}`,
  );
  expect(ability_list(creature)).toContain('<span class="ability_off">Дух.');
  battle.lang = 1;
  expect(text(ability_list(creature))).toBe(
    'Spirit.  Shooter.  Enraged.  No range penalty.  \nMagic resistance 25%.  Teleport.  ',
  );
});

type Heading = [what: string, changes: Changes, state: object, heading: string];

test.each<Heading>([
  ['a stack', { nametxt: 'Орки' }, {}, '«Орки»  [10]'],
  ['a boss', { nametxt: 'Орк', boss: 3 }, {}, '«Орк»   [3 ур.]'],
  ['a war machine', { nametxt: 'Баллиста', traits: 'warmachine' }, {}, '«Баллиста»  '],
  ['a stack of hidden number', { nametxt: 'Орки', effects: { nnm: 1 } }, {}, '«Орки»  '],
  ['summoned demons', { traits: 'demonic', effects: { sum: 2 }, nownumber: 1 }, {}, '«»  [10]'],
  ['a hero', { nametxt: 'Ann', traits: 'hero', maxhealth: 7 }, {}, 'Ann7'],
  ['a figure without level', { nametxt: 'Ann', traits: 'hero', id: 541 }, {}, 'Ann'],
])('the heading of %s', (_, changes, state, heading) => {
  Object.assign(battle, state);
  stack(1, 3, 3, changes);
  expect(text(get_name_html(1)).replace('&laquo;', '«').replace('&raquo;', '»')).toBe(heading);
});

test('a hero has the arms of its faction and a link to its player, and no markup of its own', () => {
  stack(1, 3, 3, { traits: 'hero', nametxt: '<img src=x>', effects: { cls: 1 } });
  battle.umelka[1] = [1];
  battle.btype = _CRE_TOUR;
  battle.pl_ids[1] = -123;
  const heading = get_name_html(1);
  expect(heading).toContain("url('i/combat/factions_icons/faction_knight2.png?v=");
  expect(heading).toContain('<a href="pl_info.php?id=123" target="_blank">&lt;img src=x&gt;</a>');
  battle.heroname[1] = '*Ann';
  expect(get_name_html(1)).not.toContain('<a ');
  battle.heroname[1] = '';
  battle.pl_ids[1] = -1_000_000_000;
  expect(get_name_html(1)).not.toContain('<a ');
  battle.umelka[1] = [10];
  battle.warid = 1_080_834_999;
  expect(get_name_html(1)).not.toContain('faction_egypt');
  battle.warid++;
  expect(get_name_html(1)).toContain('faction_egypt2');
});
