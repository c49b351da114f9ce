import { beforeEach, expect, test, vi } from 'vitest';
import { battle } from '../battle/state.ts';
import type { Changes } from '../battle_objects/object_fixture.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { show_atb_raisedead } from './show_atb_raisedead.ts';
import { preview_delay } from './spell_delays.ts';
import { empty_field, stack } from './stack_fixture.ts';
import { reset_temp_magic, setn_temp_magic } from './temp_magic.ts';

vi.mock('../turn_order/bar/showatb.ts', () => ({ showatb: vi.fn() }));

/** What the initiative bar found for stack 2 each time it was drawn. */
let drawn: { nowinit: number; nownumber: number; waits?: number }[];

beforeEach(() => {
  empty_field();
  battle.activeobj = 1;
  drawn = [];
  vi.mocked(showatb).mockImplementation((waits?: number) => {
    const { nowinit, nownumber } = battle.obj[2];
    drawn.push({ nowinit, nownumber, waits });
  });
});

const spell = (effmain: number, effmult = 0, time = 0) => ({
  cost: 1,
  level: 1,
  effmain,
  effmult,
  time,
  elem: '',
});

test('a preview stays until it is taken back, a second one is passed over', () => {
  battle.magicuse = 'fast';
  stack(1, 5, 5, { spells: { fast: spell(40) } });
  const own_effects = stack(2, 6, 5, { effects: { inv: 1 } }) && { ...battle.magic[2] };
  setn_temp_magic(2, 'fst');
  setn_temp_magic(2, 'slw');
  expect(battle.magic[2]).toEqual({ ...own_effects, fst: { nowinit: 50, effect: 40 } });
  battle.obj[1].reset_init = 20;
  reset_temp_magic();
  expect(battle.magic[2]).toEqual(own_effects);
  expect(battle.obj[1]).toMatchObject({ reset_init: -1000, plus_init: 0 });
  setn_temp_magic(2, 'cld', 30);
  expect(battle.magic[2].cld).toMatchObject({ nowinit: 30 });
});

test.each([
  [10, 200],
  [100, 100],
])('%d creatures are blinded for %d units', (nownumber, time) => {
  battle.magicuse = 'blind';
  stack(1, 0, 1, { traits: 'hero', maxnumber: 10, spells: { blind: spell(100, 40) } });
  stack(2, 6, 5, { owner: 2, nownumber });
  setn_temp_magic(2, 'bld');
  expect(battle.magic[2].bld).toMatchObject({ nowinit: time });
});

test('masters of storms and of ice throw back whom they hit', () => {
  const master = stack(1, 0, 1, { traits: 'hero', spells: { lighting: { ...spell(1), elem: 'air' } } });
  const hit = stack(2, 6, 5, { owner: 2, nowinit: 30 });
  preview_delay(master, hit, 'lighting');
  expect(hit.reset_init).toBeUndefined();
  master.traits.master_of_storms = 40;
  preview_delay(master, hit, 'lighting');
  expect(hit.reset_init).toBe(28);
  battle.perks[1][3] = 2 ** (99 % 32);
  preview_delay(master, hit, 'icebolt');
  expect(battle.magic[2].cld).toMatchObject({ nowinit: 30 });
});

test.each<[why: string, expected: object, target: Changes, effects: Changes['effects'], perk?: number]>([
  ['the wounded', { nowinit: 60, nownumber: 5 }, { nownumber: 3, nowhealth: 4, nowinit: 60 }, {}],
  ['no more than there were', { nownumber: 4 }, { nownumber: 3, nowhealth: 4, maxnumber: 4 }, {}],
  ['the dead', { nowinit: 120, nownumber: 3 }, { nownumber: 0, nowhealth: 0 }, {}],
  ['by a necromancer', { nowinit: 64 }, { nownumber: 0, nowhealth: 0 }, { cls: 1, nps: 1 }],
  ['by a sorcerer', { waits: 1 }, { nownumber: 3 }, {}, 107],
])('raising %s on the bar', (_, expected, target, effects, perk = 0) => {
  battle.magicuse = 'raisedead';
  battle.heroes[1] = 1;
  battle.umelka[1] = [2, 0, 2];
  battle.perks[1][3] = perk ? 2 ** (perk % 32) : 0;
  stack(1, 0, 1, { traits: 'hero', nowinit: 20, maxnumber: 1, spells: { raisedead: spell(20, 5) }, effects });
  const raised = stack(2, 6, 5, { traits: 'undead', ...target });
  const { nowinit, nownumber } = raised;
  show_atb_raisedead(6, 5);
  expect(drawn).toEqual([expect.objectContaining(expected)]);
  expect(raised).toMatchObject({ nowinit, nownumber });
  const { plus_init, was_atb } = battle.obj[1];
  expect([plus_init, was_atb]).toEqual([perk ? 70 : undefined, 1]);
});

test('of two dead on a cell the stronger is raised', () => {
  battle.magicuse = 'raisedead';
  stack(1, 0, 1, { traits: 'hero' });
  const dead = { traits: 'undead', nownumber: 0 };
  stack(2, 6, 5, dead);
  const stronger = stack(3, 5, 4, { traits: 'undead big', nownumber: 0, maxhealth: 20 });
  battle.mapobj.fill(0);
  show_atb_raisedead(6, 5);
  expect([battle.obj[2].was_atb, stronger.was_atb]).toEqual([undefined, 1]);
});
