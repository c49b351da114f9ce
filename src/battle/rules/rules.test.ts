import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../battle_object.ts';
import { newArr } from '../new_arr.ts';
import { addzero, fromhex, roundmy, tointeger } from '../numbers.ts';
import { back_to_load_values, battle } from '../state.ts';
import { hint_text } from '../texts/hints.ts';
import { army_color, army_color_number } from './army_colors.ts';
import { getowner, getside } from './army_control.ts';
import { isperk, pu_isperk } from './isperk.ts';
import { magic_book, spell_name } from './magic_book.ts';
import { monster_race } from './monster_race.ts';
import { perk_groups, perk_table } from './perks.ts';

beforeEach(back_to_load_values);

test('the magic book keeps its rows', () => {
  expect(magic_book).toHaveLength(102);
  expect(new Set(magic_book.map(({ spell }) => spell)).size).toBe(102);
  const row = (spell: string) => magic_book.findIndex((book_row) => book_row.spell === spell);
  expect(['bless', 'hypnos', 'sorrow', 'summoncreature6'].map(row)).toEqual([8, 44, 80, 99]);
  expect(magic_book[row('mdispel')]).toMatchObject({ load: 2, chaos: 0 });
  expect(magic_book[row('implosion')]).toMatchObject({ load: 1, chaos: 1 });
});

test('names follow the language of the battle, back and forth', () => {
  const names = () => [spell_name('summoncreature6'), spell_name('none')];
  expect(names()).toEqual(['Призыв Глаз тьмы', '']);
  battle.lang = 1;
  expect(names()).toEqual(['Summon Dark Eyes', '']);
  expect(hint_text(1)).toContain('click "Begin combat"');
  battle.android = true;
  expect(hint_text(4)).toContain('tap one');
  battle.lang = 0;
  expect(names()[0]).toBe('Призыв Глаз тьмы');
});

test('perks and their groups', () => {
  expect(perk_groups).toHaveLength(13);
  expect(Object.keys(perk_table)).toHaveLength(134);
  expect([12, 93, 139].map((perk) => perk_table[perk]!.key)).toEqual([
    'tactics',
    'master_of_life',
    'dayandnight',
  ]);
});

test('perks held by an army', () => {
  battle.perks[1] = [4096 + 2 ** 31, 0, 0, 0, 2048, 0, 0, 0];
  battle.perks[2] = [-(2 ** 31), 0, 0, 0, 0, 0, 0, 0]; // the same word, signed
  expect([12, 31, 139, 13].map((perk) => pu_isperk(1, perk))).toEqual([1, 1, 1, 0]);
  expect([31, 0, 256].map((perk) => pu_isperk(2, perk))).toEqual([1, 0, 0]);
  battle.obj[7] = { owner: 1 } as BattleObject;
  battle.heroes[1] = 7;
  expect([isperk(7, 12), isperk(0, 12, 1), isperk(7, 12, 2)]).toEqual([1, 1, 0]);
});

test('colours of the armies', () => {
  expect([army_color(3), army_color_number(3), army_color_number(20)]).toEqual(['#900000', 0x900000, 0]);
  battle.btype = 145;
  expect([army_color(3), army_color_number(3)]).toEqual(['#25c953', 0x25c953]);
});

test('factions of creatures', () => {
  expect([1, 2, 74, 83, 84, 747, 776].map((id) => monster_race[id])).toEqual([2, 1, 7, 7, 0, 6, 0]);
  expect(monster_race.filter(Boolean)).toHaveLength(185);
});

test('a hypnotised stack belongs to its hypnotist', () => {
  const stack = { obj_index: 1, owner: 1, side: 1 } as BattleObject;
  battle.obj[5] = { obj_index: 5, owner: 2, side: -1 } as BattleObject;
  const effect = (value: number) => ({ nowinit: 100, effect: value });
  battle.magic[1] = { hyp: effect(0), hy3: effect(5) };
  expect([getside(stack), getowner(stack)]).toEqual([-1, 2]);
  battle.magic[1] = { hyp: effect(0), hy3: effect(0) };
  expect(getside(stack)).toBe(1);
  battle.magic[1] = { hyp: 0, hy3: effect(5) };
  expect(getside(stack)).toBe(1);
});

test('numbers of the server', () => {
  expect(['000020', '-00003', '', ' 5 ', '1a', '0x10'].map(tointeger)).toEqual([20, -3, 0, 5, NaN, NaN]);
  expect(['A', '1Fz', 'z'].map(fromhex)).toEqual([10, 31, NaN]);
  expect([0.5, -0.5, 2.5, 1.49].map(roundmy)).toEqual([1, -1, 3, 1]);
  expect([7, -1, -5, 12345].map((value) => addzero(value, 3))).toEqual(['007', '-01', '-05', '123']);
});

test('a copy shares nothing and keeps its kind', () => {
  const effects = Object.assign(Object.create(null), { inv: { nowinit: 300, effect: 1 }, list: [1, [2]] });
  const copy = newArr(effects);
  effects.inv.effect = 9;
  effects.list[1][0] = 9;
  expect(copy.inv.effect).toBe(1);
  expect(copy.list).toEqual([1, [2]]);
  expect(Object.getPrototypeOf(copy)).toBeNull();
});
