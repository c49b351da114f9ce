// What object records change in objects and in the battle. The files of the figures never load in these tests.
import { beforeEach, expect, test, vi } from 'vitest';

vi.mock('../engine/figures/back_to_rest.ts', () => ({ back_to_rest() {} }));
vi.mock('./setrage.ts', { spy: true });

import type { BattleObject } from '../battle/battle_object.ts';
import { type Operations, operations } from '../battle/operations.ts';
import { getmap, make_cell_maps, setmap } from '../battle/rules/cell_maps.ts';
import { type BattleState, back_to_load_values, battle } from '../battle/state.ts';
import type { CanvasNode } from '../engine/draw/draw_node.ts';
import { Make_Sprite } from '../engine/draw/make_nodes.ts';
import { get_visible, set_Alpha, set_visible } from '../engine/draw/node_place.ts';
import { anim, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { scene } from '../field/scene.ts';
import { landscape_stone } from './make_figure.ts';
import { type RecordChanges, record_text } from './object_fixture.ts';
import { set_obj_data } from './set_obj_data.ts';
import { setrage } from './setrage.ts';

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, { war_scr: 'pole', inserted: true, stage_width: 1920, is_shadow: 0 });
  make_cell_maps();
  Object.assign(scene, { subpath: 'i/', unit_layer: Make_Sprite(), obj_z_array: [], non_obj_z_array: [] });
  Object.assign(scene, { ground: {} });
  for (const name of Object.keys(operations)) delete operations[name as keyof Operations];
  operations.check_initialized = () => false;
  for (const model of ['orcani', 'wall1ani']) {
    statix[model] = {} as never;
    anim[model] = {};
    for (const key of [model, `${model}p`])
      image_obj[key] = { link: '', loaded: false, numTries: 0, objs: [] };
  }
});

function apply(changes: RecordChanges = {}, my_i = 0): BattleObject {
  const text = record_text(changes).slice(1);
  set_obj_data(text, my_i);
  return battle.obj[my_i || Number(text.slice(0, 3))];
}

test('a record makes an object, the next one brings it up to date', () => {
  battle.lang = 1;
  const object = apply({ abilities: 'shooter|big|' });
  expect(object).toMatchObject({
    ...{ obj_index: 7, side: 1, nownumber: 5, x: 3, y: 4, version: 20, nametxt: 'Orcs', scaling: 1 },
    ...{ name: 'unit7', filename: 'orcani', big: 1, dead: 0, attackmodifier: 1, hypned: 0 },
    ...{ destx: 3, desty: 4 }, // its own cell, so that a cast without a target doesn't turn it round
  });
  expect(battle.obj_array).toEqual([7]);
  expect(scene.obj_z_array).toEqual([object]);

  Object.assign(object, { attackmodifier: 2, bookpage: 1 });
  expect(apply({ count: 3, x: 5, abilities: 'flyer|' })).toBe(object);
  expect(object).toMatchObject({
    nownumber: 3,
    x: 5,
    l_nownumber: 5,
    l_x: 3,
    attackmodifier: 1,
    bookpage: 1,
  });
  expect(object.traits).toEqual({ shooter: 1, big: 1, flyer: 1 });
  expect(battle.obj_array).toEqual([7]);
  apply({ effects: 'C013' });
  expect(object.traits.shooter).toBe(0);
});

test.each<[string, RecordChanges, Partial<BattleObject>, Partial<BattleState>?]>([
  ['MIL3', { count: 15 }, { nownumber: 3_000_015 }],
  ['bos3 meg1 siz80', {}, { boss: 3, mega: 1, newsize: 80 }],
  ['inv1', { owner: 2 }, { setInvis: 45, is_enemy: true }],
  ['inv1', {}, { setInvis: 45, is_enemy: false }],
  ['ddd1 sum1', {}, { side: 20, summonedc: 0 }],
  ['sum1', {}, { summonedc: 1 }],
  ['sum1', { abilities: 'bonus|' }, { summonedc: 0 }],
  ['cmm1 ins2', {}, {}, { camp_mirror: 1, fullinsert: 1 }],
  ['', { abilities: 'hero|songtimes|' }, {}, { heroes: [0, 7, 0, 0, 0, 0, 0, 0, 0, 0, 0], songtimes: true }],
  ['dua1', {}, { trans_pos: 1, doing: 'trans' }],
])('effects "%s" on %o', (effects, changes, expected, state = {}) => {
  expect(apply({ ...changes, effects })).toMatchObject(expected);
  expect(battle).toMatchObject(state);
});

test('effects end with the record that lacks them', () => {
  apply({ effects: 'bos3 meg1 siz80 inv1' });
  expect(apply()).toMatchObject({ boss: 0, mega: 0, newsize: 0, setInvis: 0 });
  expect(battle.magic[7]).toEqual({});
});

test('a stack loses its second form with the record that lacks it', () => {
  operations.dispelmagic = vi.fn();
  apply({ effects: 'dua1' });
  apply({ effects: 'dua1' });
  expect(operations.dispelmagic).not.toHaveBeenCalled();
  apply();
  expect(operations.dispelmagic).toHaveBeenCalledWith(7, 'dua', 0);
});

test.each([
  [199, 0],
  [200, 1],
  [999, 2],
  [1000, 3],
])('%i rage points are level %i', (points, level) => {
  apply({ effects: `rag${points}` });
  expect(setrage).toHaveBeenLastCalledWith(7, level);
});

test.each<[string, 0 | 1, RecordChanges, Partial<BattleState>?]>([
  ['an empty stack', 1, { count: 0 }],
  ['a rock', 0, { count: 0, abilities: 'rock|' }],
  ['a gate with health', 0, { count: 0, abilities: 'gate|' }],
  ['a gate without', 1, { health: 0, abilities: 'gate|' }],
  ['an empty slot of the placement', 0, { count: 0 }, { inserted: false }],
  ['of the second army', 1, { count: 0, owner: 2 }, { inserted: false }],
])('%s: dead %i', (_, dead, changes, state) => {
  Object.assign(battle, state);
  expect(apply(changes)).toMatchObject({ dead, doing: dead ? 'die' : '' });
  expect(apply(changes).dead).toBe(dead);
});

test('a stack that falls frees its cells, but only once', () => {
  apply({ abilities: 'big|' });
  const cells = [3, 4].flatMap((x) => [4, 5].map((y) => [x, y] as const));
  const occupy = () => cells.forEach(([x, y]) => void setmap(x, y, 210, 7));
  const occupied = () => cells.map(([x, y]) => getmap(x, y));
  occupy();
  apply({ count: 0 });
  expect(occupied()).toEqual([0, 0, 0, 0]);
  occupy(); // by another stack
  battle.obj[7].mvisible = false; // its body has vanished
  apply({ count: 0 });
  expect(occupied()).toEqual([210, 210, 210, 210]);
  expect(battle.obj[7].mvisible).toBe(false);
});

test.each([true, false])('a revived stack has its shadow again if it had one: %s', (shadow) => {
  const object = apply();
  apply({ count: 0 });
  const shadow_layer = Make_Sprite();
  Object.assign(object, { shadow, shadow_layer, inited_show: true });
  set_visible(shadow_layer, false);
  apply();
  expect(get_visible(shadow_layer)).toBe(shadow);
});

test('an enemy that has faded away is seen again when it is no longer invisible', () => {
  const enemy = apply({ owner: 2 });
  const opacity = () => (enemy.under_layer as CanvasNode).opacity();
  enemy.inited_show = true;
  set_Alpha(enemy.under_layer, 0);
  apply({ owner: 2, effects: 'inv1' });
  expect(opacity()).toBe(0);
  apply({ owner: 2 });
  expect(opacity()).toBe(1);
});

test('an open gate is lowered once', () => {
  const gate = apply({ abilities: 'gate|', effects: 'opn1' });
  expect(gate).toMatchObject({ nownumber: 0, doing: 'down' });
  expect(battle.isgate).toBe(7);
  gate.doing = '';
  expect(apply({ effects: 'opn1' }).doing).toBe('');
});

test('walls go on below the field', () => {
  apply({ model: 'wall1ani', y: battle.defyn + 3 });
  expect(battle.obj_array.map((number) => [number, battle.obj[number].y - battle.defyn])).toEqual([
    [7, 3],
    [308, 4],
    [309, 5],
    [310, 6],
    [311, 7],
  ]);
});

test('before the battle the slots say how many there are', () => {
  battle.inserted = false;
  apply({ obj_index: 2, id: 5, count: 9 });
  apply({ obj_index: 1, id: 5, count: 4 });
  apply({ obj_index: 3, id: 0 });
  expect(battle.obj_array).toEqual([1, 2]);
  expect(battle.stekdata[5]).toBe(record_text({ obj_index: 2, id: 5, count: 9 }).slice(1));
  expect(battle.steknumber.slice(1)).toEqual([4, 9, 5]);
  // The second half of a split stack, made from the record of its creature
  battle.steknumber[3] = 6;
  expect(apply({ obj_index: 2, id: 5, count: 9 }, 3)).toMatchObject({ obj_index: 3, nownumber: 6 });
});

test('objects bring the castle: its look by faction, its moat in column 8', () => {
  for (const name of ['r_zamok', 'doroga', 'rov']) {
    statix[name] = {} as never;
    image_obj[name] = { link: name, loaded: false, numTries: 0, objs: [] };
  }
  apply({ effects: 'dor0 zam2 rov1' });
  const { doroga_im, zamok_im, rov_im } = scene.ground;
  expect([doroga_im, zamok_im, rov_im].map((entry) => entry?.link)).toEqual(['doroga', 'r_zamok', 'rov']);
  expect(battle).toMatchObject({ iscastle: 1, hide_castle_doroga: true, isgrounds: 7 });
  expect(battle.grounds.filter(Boolean).length).toBe(battle.defyn);
  expect(battle.grounds[battle.defxn + 8]).toBe(7);
});

test.each(['bigx2|', 'bigx99999999999|'])('an object blocks all cells that it covers: %s', (abilities) => {
  apply({ x: 12, y: 12, abilities });
  expect(battle.iswalls).toBe(true);
  expect([11, 12, 13].map((x) => battle.walls[x][12])).toEqual([0, 2, 2]);
});

test.each([
  [514, 1, 1, 29, 0],
  [999, 3, 4, 62, 1],
  [-1, 1, 1, 4, 0],
])('battle %i, cell (%i, %i): stone %i, facing %i', (warid, x, y, attach_stone, stone_sk) => {
  expect(landscape_stone(x, y, warid)).toEqual({ attach_stone, stone_sk });
});

test.each<[string, number, number[], Partial<BattleState>]>([
  ['armies 1 and 3', 2, [1, 3], {}],
  ['not those of the enemy', 1, [1, 2, 4], {}],
  ['not the guest in a castle', 2, [1, 3, 5], { btype: 121 }],
  ['travellers go alone', 1, [1, 3], { btype: 120 }],
])('beside the viewer stand %s: %i', (_, yourside, owners, state) => {
  Object.assign(battle, state);
  for (const owner of owners) apply({ obj_index: owner, owner });
  expect(battle.yourside).toBe(yourside);
});

test('where many armies meet, all others are enemies', () => {
  Object.assign(battle, { btype: 24, playero: 2, player: 12 });
  expect([2, 1, 4, 3].map((owner) => apply({ obj_index: owner, owner }).side)).toEqual([-1, 1, 1, 1]);
});
