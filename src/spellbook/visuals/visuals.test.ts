import { beforeEach, expect, test } from 'vitest';

import { operations } from '../../battle/operations.ts';
import { setmap } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { get_obj_z } from '../../battle_objects/depth_key.ts';
import { get_scaleX, get_Y } from '../../engine/draw/node_place.ts';
import { animate_spells } from '../../field/ticks/spell_sprites.ts';
import { part_with_pictures } from '../../playback/actions/release_damage.ts';
import { move_teleported } from '../../playback/actions/teleported.ts';
import { add } from '../../playback/playback_fixture.ts';
import { dispelmagic } from '../../turn_order/dispelmagic.ts';
import { busy_sprites, give_pictures, open_magic_field } from '../sprite_fixture.ts';
import { set_spell_data } from '../sprites/set_spell_data.ts';
import { show_chain_lighting } from './chain_lighting.ts';
import { checkdemonic } from './demon_gate.ts';
import { checksnares, showsnare, showstorm } from './markers.ts';
import { showmagic } from './showmagic.ts';
import { showdefwait } from './status_badge.ts';

beforeEach(open_magic_field);

/** Object 1 at (1, 1) casts at object 2. */
function cast(spell: string, target = add({ x: 5, y: 4 })) {
  return showmagic({ spell, caster: 1, target: target.obj_index, to: target });
}

const places = () => busy_sprites().map(({ x, y }) => `${x},${y}`);
const play_ticks = (count: number) => {
  for (let tick = 0; tick < count; tick++) animate_spells();
};

test('a picture waits for the cast, strikes for its caster and vanishes', () => {
  give_pictures('bless');
  const caster = add({ x: 1, y: 1 });
  caster.donow = 'c';
  expect(cast('bless', add({ x: 5, y: 4, big: 1 }))).toBe(1);
  const { bless } = battle.spells;
  play_ticks(1);
  Object.assign(caster, { donow: '', doing: 'cast' });
  play_ticks(2);
  expect(bless).toMatchObject({ x: 5.5, y: 4.5, s_x: 1.4, add_y: -90, mvisible: false, frame: 0 });
  caster.cast_start = 1;
  play_ticks(2);
  expect(caster.attacker).toBe(0);
  play_ticks(1);
  expect([caster.attacker, bless.mvisible]).toEqual([1, true]);
  play_ticks(5);
  expect([bless.doing, bless.mvisible]).toEqual(['', false]);
});

test('a picture without a cast does not wait until its caster has walked on', () => {
  give_pictures('waves');
  const stack = add({ x: 5, y: 4 });
  showmagic({ spell: 'waves', caster: stack.obj_index, target: stack.obj_index, to: stack });
  stack.donow = 'm';
  play_ticks(1);
  expect(battle.spells.waves.mvisible).toBe(true);
});

test('a picture without a caster starts at once', () => {
  give_pictures('waves');
  const stack = add({ x: 5, y: 4 });
  showmagic({ spell: 'waves', caster: 0, target: stack.obj_index, to: stack });
  stack.donow = 'a';
  play_ticks(1);
  expect(battle.spells.waves).toMatchObject({ doing: 'magic', mvisible: true });
});

test('over the upper rows a picture is smaller and hangs lower, so that it stays on the stage', () => {
  give_pictures('bless');
  const raised = [1, 8].map((y) => {
    cast('bless', add({ x: 5, y, big: 1 }));
    const { s_y, add_y } = busy_sprites().at(-1)!;
    return [s_y, add_y];
  });
  expect(raised[0][0]).toBeLessThan(1.4);
  expect(raised[0][1]! / raised[0][0]!).toBeCloseTo(-90 / 1.4);
  expect(raised[1]).toEqual([1.4, -90]);
});

test('a flying spell is scaled for the row where it strikes', () => {
  give_pictures('fireball', 'bless');
  add({ x: 1, y: 1, size_scale: 1 });
  const target = add({ x: 5, y: 8 });
  cast('fireball', target);
  cast('bless', target);
  const { fireball, bless } = battle.spells;
  expect(get_scaleX(fireball.mobject)).toBeCloseTo(get_scaleX(bless.mobject));
});

test('a spell aimed at a cell of a large stack bursts in front of the stack', () => {
  give_pictures('fireball');
  add({ x: 1, y: 1, size_scale: 1 });
  const stack = add({ x: 5, y: 4, big: 1, nownumber: 1 });
  setmap(5, 4, 1, stack.obj_index);
  showmagic({ spell: 'fireball', caster: 1, target: 0, to: { x: 5, y: 4 } });
  expect(battle.spells.fireball.z).toBeGreaterThan(get_obj_z(stack, stack.y));
});

test('a picture that still plays releases nothing of the next blow', () => {
  give_pictures('bless');
  const caster = add({ x: 1, y: 1 });
  cast('bless');
  play_ticks(1);
  part_with_pictures(caster);
  play_ticks(4);
  expect([battle.spells.bless.attacker, caster.attacker]).toEqual([1, 0]);
});

test.each([
  ['firewall', 'firewall'], // has no picture of the cast
  ['fireball', 'bless'], // its files have not loaded
  ['setsnares', 'bless'],
])('without a picture of %s the cast itself releases the damage', (spell, model) => {
  give_pictures(model);
  const caster = add({ x: 1, y: 1 });
  expect(cast(spell)).toBe(0);
  expect(caster.no_magic).toBe(true);
  give_pictures('bless');
  cast('bless');
  expect(caster.no_magic).toBe(false);
});

test('without a picture a teleport waits for the cast all the same', () => {
  const caster = add({ x: 1, y: 1 });
  const stack = add({ x: 5, y: 4 });
  const to = { x: 5, y: 4 };
  showmagic({ spell: 'teleport', caster: 1, target: stack.obj_index, to, leads_to: { x: 2, y: 7 } });
  caster.doing = 'cast';
  move_teleported();
  expect(stack).toMatchObject({ x: 5, y: 4 });
  caster.attacker = 1;
  move_teleported();
  expect(stack).toMatchObject({ x: 2, y: 7 });
});

test.each([
  ['stonespikes', '4,4 5,3 5,4 5,5 6,4'],
  ['circle_of_winter', '4,3 4,4 4,5 5,3 5,5 6,3 6,4 6,5'],
  ['meteor', '4,3 4,4 4,5 4,6 5,3 5,4 5,5 5,6 6,3 6,4 6,5 6,6 7,3 7,4 7,5 7,6'],
])('%s covers %s', (spell, cells) => {
  give_pictures(spell);
  add({ x: 1, y: 1 });
  cast(spell);
  expect(places().toSorted().join(' ')).toBe(cells);
  const track = spell === 'meteor' ? /^magic[1-4]$/ : /^magic$/;
  for (const { doing_next } of busy_sprites()) expect(doing_next).toMatch(track);
});

test('chain lightning goes on to the further targets when it strikes the first', () => {
  operations.show_chain_lighting = show_chain_lighting;
  give_pictures('chainlighting');
  const caster = add({ x: 1, y: 1 });
  caster.doing = 'cast';
  const [a, b, c] = [3, 5, 7].map((x) => add({ x, y: 4 }));
  caster.chain = [0, a.obj_index, b.obj_index, c.obj_index];
  cast('chainlighting', a);
  play_ticks(1);
  expect(places()).toEqual(['3,4']);
  caster.cast_start = 1;
  play_ticks(1);
  expect(places()).toEqual(['3,4', '5,4', '7,4']);
  expect(busy_sprites().every(({ doing }) => doing === 'magic')).toBe(true);
});

test('chain lightning strikes the middle of a large stack, whichever of its cells it is aimed at', () => {
  give_pictures('chainlighting');
  add({ x: 1, y: 1 });
  const target = add({ x: 5, y: 4, big: 1 });
  showmagic({ spell: 'chainlighting', caster: 1, target: target.obj_index, to: { x: 6, y: 5 } });
  expect(places()).toEqual(['5.5,4.5']);
});

test('a trap stays until it goes off', () => {
  add({ x: 1, y: 1, traits: 'setsnares', effects: { snx: 4, sny: 6, snr: 1 } });
  checksnares(1);
  expect(battle.spells).toEqual({}); // its picture has not come yet
  give_pictures('setsnares');
  checksnares(1);
  checksnares(1);
  const trap = battle.spells.setsnares1;
  expect(trap).toMatchObject({ x: 4, y: 6, doing: '', mvisible: true });
  showsnare(1, 'setsnares', 4, 6, 'cast');
  play_ticks(7);
  expect(trap.mvisible).toBe(false);
});

test('demon gates and storms appear as soon as their pictures have loaded', () => {
  Object.assign(operations, { checkdemonic, checksnares });
  add({ x: 3, y: 3, traits: 'demonic', effects: { sum: 2 } });
  add({ x: 1, y: 1, effects: { stm: 0, stx: 6, sty: 4 } });
  checkdemonic(1);
  checksnares(2);
  give_pictures('demongate', 'stormcaller');
  const shown = Object.values(battle.spells).filter(({ mvisible }) => mvisible);
  expect(shown.map(({ spellname, x, y }) => `${spellname} ${x},${y}`)).toEqual([
    'demongate 3,3',
    'stormcaller 6,4',
    'stormcaller 6,3',
    'stormcaller 6,5',
  ]);
});

test('a storm lifts, too, when the effects that hold its place end first', () => {
  Object.assign(operations, { showstorm });
  give_pictures('stormcaller');
  add({ x: 1, y: 1, effects: { stx: 6, sty: 4, stm: 0 } });
  checksnares(1);
  const clouds = () => Object.values(battle.spells).filter(({ mvisible }) => mvisible).length;
  expect(clouds()).toBe(3);
  for (const code of ['stx', 'sty', 'stm']) dispelmagic(1, code, 0);
  expect(clouds()).toBe(0);
});

test('every spring of a trap plays the same', () => {
  add({ x: 1, y: 1 });
  give_pictures('setsnares');
  const springs = [1, 2].map(() => {
    showsnare(1, 'setsnares', 4, 6, 'cast');
    play_ticks(1);
    const { doing } = battle.spells.setsnares1;
    play_ticks(7);
    return doing;
  });
  expect(springs).toEqual(['cast', 'cast']);
});

test('neighbouring fire walls burn in different ways', () => {
  give_pictures('firewall');
  for (const cell of [1, 2, 3, 4, 5]) set_spell_data('firewall', cell, true, cell, 1, false);
  const ways = [1, 2, 3, 4, 5].map((cell) => battle.spells[`firewall${cell}`].doing);
  expect(new Set(ways).size).toBe(4);
  expect(ways[4]).toBe(ways[0]);
});

test('badges: one critical blow at a time, any number of others, none in the tutorial', () => {
  give_pictures('effs');
  add({ x: 3, y: 3 });
  for (const badge of ['crit', 'crit', 'luck', 'luck']) showdefwait(1, badge);
  showdefwait(1, 'rage', 2);
  expect(busy_sprites().map(({ doing }) => doing)).toEqual(['crit', 'luck', 'luck', 'rage2']);
  battle.btype = 86;
  showdefwait(1, 'wait', -1);
  expect(busy_sprites()).toHaveLength(4);
});

test('over the uppermost row a badge of a large stack hangs lower', () => {
  give_pictures('effs');
  const raised = [1, 8].map((y) => {
    const { obj_index } = add({ x: 3, y, big: 1 });
    showdefwait(obj_index, 'luck');
    return -get_Y(busy_sprites().at(-1)!.layer);
  });
  expect(raised[0]).toBeLessThan(raised[1]);
  expect(raised[1]).toBe(210);
});

test('gated demons hide behind their gate', () => {
  give_pictures('demongate');
  const demons = add({ x: 3, y: 3, big: 1, traits: 'demonic', effects: { sum: 2 } });
  checkdemonic(1);
  expect(demons.mvisible).toBe(false);
  expect(battle.spells.demongate1).toMatchObject({ x: 3.5, y: 3.5, doing: 'cast', mvisible: true });
});
