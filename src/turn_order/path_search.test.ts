import { beforeEach, expect, test } from 'vitest';
import { can_stand, cell_index } from '../battle/rules/cell_maps.ts';
import { get_unit_speed } from '../battle/rules/unit_speed.ts';
import { battle } from '../battle/state.ts';
import { add_stack, open_field } from './army_fixture.ts';
import { show_current } from './move_zone.ts';

beforeEach(() => open_field(9, 8));

/** Lays a moat or spikes across the whole field. They belong to a new object off the field. */
function dig(code: string, column: number): void {
  battle.isgrounds = add_stack({ x: 100, effects: { [code]: 1 } }).obj_index;
  for (let row = 1; row <= 8; row++) battle.grounds[cell_index(column, row)] = battle.isgrounds;
}

function build(kind: number, column: number): void {
  battle.iswalls = true;
  for (let row = 1; row <= 8; row++) battle.walls[column][row] = kind;
}

function stand_gate(changes = {}): void {
  for (const row of [1, 2, 3, 6, 7, 8]) battle.walls[5][row] = 1;
  battle.gateobj = add_stack({ traits: 'gate', x: 5, y: 4, bigy: 1, ...changes }).obj_index;
}

const water = 3;

test.each([
  ['one point leads straight on only', { speed: 1 }, undefined, [0, -1, -1]],
  ['after a diagonal step half a point leads nowhere', { speed: 2 }, undefined, [1, 0, -1]],
  ['steps add up', { speed: 3 }, undefined, [2, 1, 0.5]],
  ['roots hold', { effects: { ent: 1 } }, undefined, [-1, -1, -1]],
  ['a war machine stays', { traits: 'warmachine' }, undefined, [-1, -1, -1]],
  ['a boat keeps to its row', { traits: 'ladia' }, undefined, [4, 3, -1]],
  ['a moat ends the way', {}, () => dig('rov', 4), [0, -1, -1]],
  ['but not that of a flyer', { traits: 'flyer' }, () => dig('rov', 4), [4, 3, 2.5]],
  ['spikes let their own side pass', {}, () => dig('csp', 4), [4, 3, 2.5]],
  ['walls are closed', {}, () => build(1, 5), [4, -1, -1]],
  ['a flyer crosses them', { traits: 'flyer' }, () => build(1, 4), [-1, 3, 2.5]],
  ['an amphibian crosses water', { traits: 'amphibian' }, () => build(water, 4), [-1, 3, 2.5]],
  ['other stacks close cells', {}, () => add_stack({ x: 4, y: 4 }), [-1, 2, 2.5]],
  ['a flyer does not end on them', { traits: 'flyer' }, () => add_stack({ x: 4, y: 4 }), [-1, 3, 2.5]],
  ['a wide stack needs room beside it', { bigx: 1 }, () => add_stack({ x: 6, y: 4 }), [4, -1, 2.5]],
  ['a closed gate of side 1 lets all pass', { side: -1 }, stand_gate, [4, 3, 2.5]],
  ['that of side -1 does not', { side: -1 }, () => stand_gate({ side: -1 }), [4, -1, -1]],
  ['unless it is open', {}, () => stand_gate({ side: -1, effects: { opn: 1 } }), [4, 3, 2.5]],
])('%s', (_, stack, prepare, expected) => {
  prepare?.();
  const { obj_index } = add_stack({ x: 3, y: 4, ...stack });
  battle.activeobj = obj_index;
  show_current();
  const reached = [
    [4, 4],
    [5, 4],
    [5, 5],
  ].map(([x, y]) => battle.wmap_a[cell_index(x, y)]);
  expect(reached).toEqual(expected);
});

test('a square stack leaves the moat in which it stands, and does not enter it again', () => {
  dig('rov', 4);
  battle.activeobj = add_stack({ x: 3, y: 4, big: 1 }).obj_index;
  show_current();
  const row = [1, 2, 3, 4, 5, 6, 7, 8].map((x) => battle.wmap[cell_index(x, 4)]);
  expect(row).toEqual([3, 4, 5, 4, 3, 2, 1, 0]);
  expect(battle.wmap[cell_index(3, 2)]).toBe(0);
});

test('a wide stack with its right half in the moat does not leave it at full speed', () => {
  dig('rov', 4);
  battle.activeobj = add_stack({ x: 3, y: 4, bigx: 1 }).obj_index;
  show_current();
  expect([4, 5, 6].map((x) => battle.wmap[cell_index(x, 4)])).toEqual([0, -1, -1]);
});

test.each([0, 1])('a stack in the open gate blocks it, whichever of the two is listed first', (place) => {
  const stand = [() => add_stack({ x: 5, y: 4 }), () => stand_gate({ effects: { opn: 1 } })];
  for (const i of [place, 1 - place]) stand[i]();
  battle.activeobj = add_stack({ x: 3, y: 4 }).obj_index;
  show_current();
  expect([can_stand({ x: 4, y: 4 }), can_stand({ x: 5, y: 4 })]).toEqual([true, false]);
});

test('speed with effects and rage', () => {
  const { obj_index } = add_stack({ speed: 4, ragespeed: 1, speedaddon: -2, speedmodifier: 0.5 });
  expect(get_unit_speed(obj_index)).toBe(2);
});
