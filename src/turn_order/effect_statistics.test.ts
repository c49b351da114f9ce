import { beforeEach, expect, test, vi } from 'vitest';
import type { EffectEntry } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { cell_index } from '../battle/rules/cell_maps.ts';
import { return_abilities } from '../battle/rules/lent_abilities.ts';
import { battle } from '../battle/state.ts';
import { add_stack, open_field } from './army_fixture.ts';
import { dispelmagic } from './dispelmagic.ts';
import { convertfromselfmagic } from './effect_statistics.ts';

beforeEach(() => open_field(9, 8));

const water = 'waterflowsfreely';

test.each([
  [{ slw: 30 }, '', { initmodifier: 0.7 }],
  [{ slw: 30 }, water, { initmodifier: 1 }],
  [{ seg: -25 }, '', { initmodifier: 0.97, speedaddon: -5 }],
  [{ seg: -25 }, water, { initmodifier: 1, speedaddon: -5 }],
  [{ seg: 25 }, water, { initmodifier: 1.02, speedaddon: 5 }],
  [{ bls: 30, crs: 20 }, '', { mindamaddon: 0.1, maxdamaddon: 0 }],
  [{ bls: 20, crs: 30 }, '', { mindamaddon: 0, maxdamaddon: 0.1 }],
  [{ rn2: 1, net: 1 }, '', { speedmodifier: 0 }],
  [{ rn2: 1, net: 1 }, 'blindedbyrage', { speedmodifier: 2 }],
  [{ wnd: 1 }, '', { initmodifier: 0.7, speedmodifier: 0.5 }],
  [{ def: 30, frd: 50 }, '', { defencemodifier: 0.65 }],
  [{ rn0: 512 }, '', { attackaddon: 5, defenceaddon: 12 }],
  [{ hyp: 10 }, '', { initmodifier2: 0.3 }],
  [{ sta: 1, cld: 1 }, '', { stoned: 100, colded: 100 }],
  [{ fod: 1, lea: 4 }, '', { luckaddon: -1, moraleaddon: 0, attackaddon: 1, defenceaddon: 1 }],
])('%j on a stack with "%s"', (effects, traits, expected) => {
  const stack = add_stack({ effects, traits });
  convertfromselfmagic(1);
  convertfromselfmagic(1); // the second call adds nothing
  for (const [name, value] of Object.entries(expected)) {
    expect(stack[name as keyof typeof stack], name).toBeCloseTo(value);
  }
});

test('absolute rage speeds up a whole army', () => {
  battle.perks[1][4] = 2 ** (141 % 32);
  const armies: Record<string, number>[] = [{}, { abs: 1 }, { ab2: 1 }];
  const speeds = armies.map((effects) => {
    const stack = add_stack({ effects });
    if ('ab2' in effects) dispelmagic(stack.obj_index, 'ab2', 0);
    convertfromselfmagic(stack.obj_index);
    return stack.speedaddon;
  });
  expect(speeds).toEqual([2, 2, 0]);
});

test('a lent ability ends with its effect, but a stack keeps its own abilities', () => {
  const own = [add_stack(), add_stack({ traits: 'flyer' })];
  const flyers = () => own.map(({ traits }) => Boolean(traits.flyer));
  for (const { obj_index } of own) {
    battle.magic[obj_index] = { sns: { nowinit: 50, effect: 2 } };
    convertfromselfmagic(obj_index);
    convertfromselfmagic(obj_index);
  }
  expect(flyers()).toEqual([true, true]);
  for (const { obj_index } of own) dispelmagic(obj_index, 'sns', 2);
  expect(flyers()).toEqual([false, true]);

  // A record in between says that the first one can fly by itself
  battle.magic[1].sns = { nowinit: 50, effect: 2 };
  convertfromselfmagic(1);
  return_abilities(own[0]);
  own[0].traits.flyer = 1;
  dispelmagic(1, 'sns', 2);
  expect(flyers()).toEqual([true, true]);
});

test.each([
  ['brf', 1, { nowhealth: 110, maxhealth: 111 }, { nowhealth: 100, maxhealth: 101 }],
  ['blt', 4, { attack: 9 }, { attack: 5 }],
  ['inv', 1, { setInvis: 45 }, { setInvis: 0 }],
  [
    'dua',
    1,
    { mindam: 15, maxdam: 20, defence: 2, maxinit: 11 },
    { mindam: 5, maxdam: 10, defence: 10, maxinit: 10 },
  ],
])('ending "%s" takes back what it did for good', (code, value, before, after) => {
  operations.init_filters = vi.fn();
  const stack = add_stack({ effects: { [code]: value }, ...before });
  dispelmagic(1, code, value);
  expect(stack).toMatchObject(after);
  expect(battle.magic[1][code]).toBe(0);
});

test('a leader takes with him what he gave his army', () => {
  const led = [1, 1, 2].map((owner) => add_stack({ owner, effects: { lea: 3, le2: 1 } }));
  for (const { obj_index } of led) convertfromselfmagic(obj_index);
  dispelmagic(1, 'le2', 1);
  expect(led.map(({ attackaddon }) => attackaddon)).toEqual([0, 0, 3]);
});

test('a fire wall appears once and burns down with its effect', () => {
  add_stack();
  const wall: EffectEntry = { nowinit: 100, effect: 4, caster: 6 };
  battle.magic[1] = { F07: wall, F08: { ...wall } };
  operations.set_spell_data = vi.fn();
  const cell = cell_index(4, 6);
  convertfromselfmagic(1);
  expect(battle.firewalls[cell]).toBeFalsy();
  convertfromselfmagic(1, 1);
  convertfromselfmagic(1, 1);
  expect(vi.mocked(operations.set_spell_data).mock.calls).toEqual([['firewall', cell, true, 4, 6, false]]);
  expect(battle.firewalls[cell]).toBe(107);

  const sprite = { doing: 'magic', frame: 9, inited_show: true };
  Object.assign(battle.spells, { [`firewall${cell}`]: sprite });
  dispelmagic(1, 'F07', 4);
  expect([sprite.doing, battle.firewalls[cell], battle.firewallshowed[cell]]).toEqual(['die', 0, 0]);
});
