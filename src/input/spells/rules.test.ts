import { beforeEach, expect, test } from 'vitest';
import { _PVP_DIAGONAL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { can_land, find_carried } from './carried.ts';
import { find_rule } from './rules.ts';

beforeEach(() => open_field(12, 10));

const healthy = { level: 1, maxnumber: 5, nownumber: 5, maxhealth: 10, nowhealth: 10 };
const spell = (effmain: number, effmult = 0) => ({ cost: 0, level: 1, effmain, effmult, time: 0, elem: '' });

/** Adds an acting caster on (2, 2), and the other stacks on their own places. */
function open(magicuse: string, caster: Changes, ...stacks: Changes[]) {
  const acting = add_stack({ ...healthy, x: 2, y: 2, traits: 'alive', spells: {}, ...caster });
  const others = stacks.map((stack) => add_stack({ ...healthy, traits: 'alive', ...stack }));
  Object.assign(battle, { magicuse, activeobj: 1 });
  show_current();
  return { acting, others };
}

const enemy = { owner: 2, side: -1, x: 6, y: 5 };
const friend = { x: 6, y: 5 };
const dead = { ...friend, nownumber: 0 };

test.each<[spell: string, caster: Changes, target: Changes, is_target: boolean]>([
  ['lighting', {}, enemy, true],
  ['lighting', {}, friend, false],
  ['stormbolt', {}, { ...enemy, traits: 'hero' }, false],
  ['swarm', {}, { ...enemy, traits: 'undead' }, false],
  ['slow', {}, { ...enemy, traits: 'islow' }, false],
  ['blind', {}, { ...enemy, effects: { wfr: 1 } }, false],
  ['suffering', {}, { ...enemy, traits: 'building' }, false], // aimed like a curse
  ['bless', {}, friend, true],
  ['bless', {}, enemy, false],
  ['antimagic', {}, { ...friend, traits: 'enchantedarmor' }, false], // aimed like haste
  ['knightmark', {}, { ...friend, owner: 3 }, false],
  ['knightmark', {}, { ...friend, effects: { sum: 1 } }, false],
  ['dispel', {}, enemy, true],
  ['armageddon', {}, enemy, false],

  // The target has 60 health. The caster has 50, then 15, then 16
  ['seduction', {}, { ...enemy, nownumber: 6 }, true],
  ['seduction', { nownumber: 2, nowhealth: 5 }, { ...enemy, nownumber: 6 }, false],
  ['seduction', { nownumber: 2, nowhealth: 6 }, { ...enemy, nownumber: 6 }, true],
  ['frenzy', { spells: { frenzy: spell(40, 2) } }, enemy, true],
  ['frenzy', { spells: { frenzy: spell(40, 2) } }, { ...enemy, effects: { ant: 40 } }, false],
  ['fearmyroar', { spells: { fearmyroar: spell(50) } }, enemy, true],
  ['fearmyroar', { spells: { fearmyroar: spell(49) } }, enemy, false],

  ['heal', {}, friend, false],
  ['heal', {}, { ...friend, nowhealth: 9 }, true],
  ['repair', {}, { ...dead, traits: 'mechanical' }, true],
  ['raisedead', {}, { ...dead, traits: 'undead' }, true],
  ['resurrection', {}, { ...dead, traits: 'undead' }, false],
  ['resurrection2', { traits: 'bladeofmercy' }, dead, false], // three columns are too far
  ['summonpit', {}, { ...dead, maxhealth: 30, maxnumber: 3 }, false],
  ['summonpit', {}, { ...dead, maxhealth: 30, maxnumber: 5 }, true],
  ['corpseeater', {}, dead, false],
  ['corpseeater', { nowhealth: 3 }, dead, true],
  ['consumecorpse', {}, dead, true],

  ['stealammunition', { speed: 5 }, { ...enemy, shots: 3 }, false], // the way takes 5.5
  ['stealammunition', { speed: 6 }, { ...enemy, shots: 3 }, true],
  ['stealammunition', { speed: 6, effects: { ent: 1 } }, { ...enemy, shots: 3 }, false],
  ['teleportother', { speed: 6, effects: { ent: 1 } }, enemy, true],
  ['sacrificegoblin', { big: 1 }, { x: 4, y: 4, traits: 'cowardice' }, true],
  ['sacrificegoblin', { big: 1 }, { x: 5, y: 4, traits: 'cowardice' }, false],
  ['phantom_forces', { spells: { phantom_forces: spell(2) } }, { ...friend, level: 3 }, false],
  ['phantom_forces', { spells: { phantom_forces: spell(2) } }, friend, true],
])('%s: %o at %o: %s', (magicuse, caster, target, is_target) => {
  const { acting, others } = open(magicuse, caster, target);
  expect(find_rule(magicuse)?.accepts(others[0], acting) ?? false).toBe(is_target);
});

test('a large body needs all its cells to rise, and is fed on from cells up and left of it', () => {
  const { acting, others } = open('raisedead', { nowhealth: 3 }, { ...dead, big: 1 });
  const accepts = (name: string, cell: Cell) => find_rule(name)!.accepts(cell, acting);
  expect(accepts('raisedead', { x: 7, y: 6 })).toBe(true);
  expect([5, 6, 7].map((x) => accepts('corpseeater', { x, y: x - 1 }))).toEqual([true, true, false]);
  add_stack({ ...healthy, ...enemy, x: 7, y: 5 });
  show_current();
  expect(accepts('raisedead', { x: 7, y: 6 })).toBe(false);
  expect(accepts('consumecorpse', others[0])).toBe(false);
});

test.each<[string, number]>([
  ['fireball', 9],
  ['circle_of_winter', 8],
  ['stonespikes', 5],
  ['firewall', 3],
  ['meteor', 16],
  ['mbless', 16],
  ['mcurse', 25],
  ['griffassault', 24],
  ['ssh', 9],
])('%s covers %i cells', (magicuse, cells) => {
  const { acting } = open(magicuse, {});
  const rule = find_rule(magicuse)!;
  expect(rule.covers!({ x: 6, y: 5 }, acting)).toHaveLength(cells);
  expect([rule.accepts({ x: 6, y: 5 }, acting), rule.accepts({ x: 0, y: 5 }, acting)]).toEqual([true, false]);
});

test('across the diagonal stones protect the cells behind them, not a large body beside', () => {
  const { acting, others } = open(
    'blind',
    {},
    { ...enemy, x: 5, y: 2, big: 1 },
    { x: 4, y: 2, traits: 'stone' },
  );
  battle.btype = _PVP_DIAGONAL_EVENT;
  const accepts = (y: number) => find_rule('blind')!.accepts({ x: others[0].x, y }, acting);
  expect([accepts(2), accepts(3)]).toEqual([false, true]);
});

test('scattered shots spare the neighbours, assaults need two rows, gates their place', () => {
  const { acting } = open('ssh', {});
  const accepts = (name: string, x: number, y: number) => find_rule(name)!.accepts({ x, y }, acting);
  expect([accepts('ssh', 3, 3), accepts('ssh', 4, 2)]).toEqual([false, true]);
  expect([accepts('griffassault', 4, 10), accepts('griffassault', 4, 9)]).toEqual([false, true]);
  battle.mapg[cell_index(4, 4)] = 0;
  expect([accepts('gating', 4, 4), accepts('gating', 5, 4)]).toEqual([true, false]);
});

test('a teleport takes a stack as far as its health allows', () => {
  const figures = { spells: { teleport: spell(10, 4) }, maxnumber: 5 };
  const stack = { x: 6, y: 5, nownumber: 12, big: 1 };
  const { acting, others } = open('teleport', figures, stack);
  expect(find_carried({ x: 7, y: 6 }, acting)).toBe(others[0]);
  const lands = (x: number, y: number) => can_land(others[0], { x, y }, acting);
  expect([lands(8, 5), lands(8, 6)]).toEqual([true, false]); // reach 2
  expect([lands(7, 5), lands(5, 5)]).toEqual([true, false]); // the cell of its old anchor must become free
  battle.perks[1] = [0, 0, 2 ** 25]; // a master of twilight has a reach of 3
  expect(lands(8, 6)).toBe(true);
});

test('small stacks are carried over a short way', () => {
  const { acting, others } = open(
    'carry',
    { speed: 3 },
    { x: 4, y: 2, nownumber: 10 },
    { x: 4, y: 3, big: 1 },
  );
  expect(find_carried({ x: 4, y: 2 }, acting)).toBe(others[0]);
  expect(find_carried({ x: 4, y: 3 }, acting)).toBeUndefined();
  expect(find_carried(acting, acting)).toBeUndefined();
  const lands = (x: number, y: number) => can_land(others[0], { x, y }, acting);
  expect([lands(6, 2), lands(7, 2), lands(0, 2), lands(4, 3)]).toEqual([true, false, false, false]);
});
