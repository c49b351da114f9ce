/*
 * Checks the forecast of damage and kills on small battlefields built for each test. Most cases go
 * through strike, which puts the attacker, the target and any heroes into the shared battle state
 * and then calls forecast_blow. Its plain blow deals exactly 100, so an expected damage reads as a
 * percentage of it. The last test goes through attackmonster instead and follows how the totals
 * grow.
 */
import { beforeEach, expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { open_first_battle } from '../../turn_order/army_fixture.ts';
import { attackmonster, clear_forecast } from '../attackmonster.ts';
import { kills_of } from '../losses.ts';
import { empty_field, stack } from '../stack_fixture.ts';
import { forecast_blow } from './forecast_blow.ts';

// All tests write to the one shared battle object, so the field is set up anew before each;
// otherwise stacks of an earlier case could still stand beside the target and change its damage.
beforeEach(empty_field);

test.each([
  { target: 'skeletons', defender: 3, kills: [6, 6], damage: [27, 39] },
  { target: 'zombies', defender: 4, kills: [1, 2], damage: [27, 39] },
  { target: 'crossbowmen', defender: 6, kills: [4, 6], damage: [27, 38] },
])("the first battle's warrior strikes $target", ({ defender, kills, damage }) => {
  open_first_battle();
  const { x, y } = battle.obj[defender];
  // Object 7 is taken to strike from the cell left of the target, wherever it stands at the
  // moment.
  expect(forecast_blow(7, x, y, x - 1, y, defender)).toEqual({ kills, damage });
});

test('kills count on the wounded top creature', () => {
  // The top creature has 3 health left and the others 10 each, so the second falls only at 13
  // damage. The stack has 43 health in all, and 50 damage still kills no more than its 5
  // creatures.
  const target = stack(2, 6, 5, { nownumber: 5, nowhealth: 3 });
  expect([12, 13, 50, 0].map((damage) => kills_of(target, damage))).toEqual([1, 2, 5, 0]);
});

type Stack = string | Changes; // a string lists its abilities

interface Situation {
  a?: Stack; // the attacker, on (5, 5)
  d?: Stack; // the defender
  hera?: Changes['effects'];
  herd?: Changes['effects'];
  from?: [x: number, y: number]; // it walks there first; the way to (7, 6) is three cells
  shot?: 1; // over four cells
  state?: Partial<typeof battle>;
}

const changes_of = (some: Stack = {}): Changes => (typeof some === 'string' ? { traits: some } : some);

/** Forecasts the blow of one creature. It deals exactly 100 if nothing changes it. */
function strike({ a, d, hera, herd, from = [5, 5], shot, state }: Situation) {
  const x = shot ? 9 : 6;
  // The case's own changes are spread last, so they override these defaults.
  stack(1, 5, 5, { nownumber: 1, mindam: 100, maxdam: 100, range: 4, ...changes_of(a) });
  stack(2, x, 5, { owner: 2, ...changes_of(d) });
  // A hero is created only when the case names its effects. An empty object therefore still gives
  // a hero, which the ram needs to break a stone.
  if (hera) stack(11, 0, 1, { traits: 'hero', effects: hera });
  if (herd) stack(12, 0, 2, { traits: 'hero', effects: herd, owner: 2 });
  Object.assign(battle, state);
  // Leaves 2 move points on the cell (7, 6), so a stack with 5 points has spent 3 when it strikes
  // from there. The cell (6, 5) gets no entry and is read as -1, which makes 5 + 1 = 6 points and
  // a charge of 160.
  battle.wmap2[6 * battle.defxn + 7] = 2;
  return forecast_blow(1, x, 5, ...from, 2, shot);
}

// A single number means that the least and the greatest damage are equal. Attack and defence are
// both 5 unless a case changes them, so an attack of 10 gives 1 + 0.05 * 5 = 1.25, and a defence
// of 10 gives 1 / 1.25 = 0.8.
test.each<[why: string, damage: number | [number, number], situation: Situation]>([
  ['attack above defence', 125, { a: { attack: 10 } }],
  ['defence above attack', 80, { d: { defence: 10 } }],
  ['a hero always strikes alike', 100, { a: { attack: 50, traits: 'hero' } }],
  ['a weak blow still hurts', 1, { a: { maxdam: 0.3, mindam: 0.3 } }],
  ['rage and effects strengthen', 150, { a: { rageattack: 4, attackaddon: 1, ragedamage: 20 } }],
  ['a narrowed spread', [120, 170], { a: { maxdam: 200, mindamaddon: 0.2, maxdamaddon: 0.3 } }],
  ['a blessing by the hero', 200, { a: { maxdam: 200 }, hera: { BLS: 1 } }],
  ['a ram without a hero strikes a stone as anything', 100, { a: 'taran', d: 'stone' }],
  ['a ram with one breaks it', [63245, 126491], { a: 'taran', d: 'stone', hera: {} }],

  ['pierced defence', 80, { a: { attack: 0, traits: 'ignoredefence' }, d: { defence: 5.05 } }],
  ['armour that nothing pierces', 50, { a: 'preciseshot', d: { defence: 25, traits: 'armoured' } }],
  ['roots harden the attack', 145, { a: { effects: { rof: 1 }, defence: 9.9 } }],
  [
    'a sacred weapon',
    125,
    { a: { attack: 12, traits: 'sacredweapon' }, d: { defence: 10, effects: { slw: 1, crs: 1 } } },
  ],
  [
    'leadership',
    125,
    { a: { attack: 11, traits: 'crushingleadership', morale: 5 }, d: { defence: 10, morale: 1 } },
  ],

  ['safe position without a step', 150, { a: 'safeposition' }],
  ['charge over three cells', 130, { a: 'charge safeposition', from: [7, 6] }],
  ['shields against a joust', 81, { a: 'jousting', d: 'shieldwall', from: [7, 6] }],
  ['an occupied cell counts as one point more than it has', 160, { a: 'charge', from: [6, 5] }],

  ['a shooter strikes a neighbour', 50, { a: 'shooter' }],
  ['a shot in range', 100, { a: 'shooter', shot: 1 }],
  ['a shot beyond it', 50, { a: { traits: 'shooter', range: 3 }, shot: 1 }],
  ['range is measured from the nearest cell', 100, { a: { traits: 'shooter big', range: 3 }, shot: 1 }],
  ['a precise shot within three cells', 125, { a: 'shooter preciseshot big', shot: 1 }],
  ['shields against shots', 50, { a: 'shooter', d: 'lshield', shot: 1 }],
  ['but not against blows', 100, { d: 'lshield' }],

  ['both heroes', 100, { hera: { bna: 50 }, herd: { fld: 20, bnd: 20 } }],
  ['a hero that resists a faction', 93, { a: { id: 2 }, herd: { rcd: 1 } }],
  ['creatures of no faction are not resisted', 100, { a: { id: 9999 }, herd: { fld: 0 } }],
  ['marked by army 1', 120, { d: { effects: { mf1: 20, mf2: 70 } } }],
  ['faction skill', 91, { state: { umelka: [[0], [3], [7, 0, 0, 3]] } }],
  ['fire against one who withstands it', 145, { d: 'ifire', hera: { _af: 50 } }],

  ['rage absorbs', 50, { d: { traits: 'ragingblood', effects: { rag: 600 } } }],
  ['pleasure counts after all else', [14, 23], { a: { mindam: 15, maxdam: 25 }, d: 'pleasureinpain' }],
])('%s', (_, damage, situation) => {
  // Turns both notations into a pair: 100 becomes [100, 100], while [120, 170] is doubled,
  // flattened to four numbers and cut back to the first two.
  expect(strike(situation)?.damage).toEqual([damage, damage].flat().slice(0, 2));
});

// Damage below the stack's 43 health is raised to the next multiple of 10, the health of one
// creature. A full multiple goes up too, so 20 becomes 30; 43 kills the whole stack anyway and
// stays.
test.each([
  [20, 30],
  [25.5, 30],
  [43, 43],
])('a deadly strike of %d finishes a creature: %d', (strength, damage) => {
  const a = { traits: 'deathstrike', mindam: strength, maxdam: strength };
  expect(strike({ a, d: { nownumber: 5, nowhealth: 3 } })?.damage).toEqual([damage, damage]);
});

test('friends beside the defender share the blow and dampen magic', () => {
  stack(3, 6, 4, { owner: 2, traits: 'shieldguard' });
  stack(4, 9, 4, { owner: 2, traits: 'dampenmagic' });
  expect(strike({})?.damage).toEqual([50, 50]);
  stack(5, 10, 5, { owner: 2 });
  // This replaces the attacker's abilities, so it must follow strike, which creates object 1.
  // Object 4 stands diagonally beside the new target and brings the least damage to 0, even though
  // a blow otherwise does at least 1.
  battle.obj[1].traits = { magicattack: 1 };
  expect(forecast_blow(1, 10, 5, 5, 5, 5, 1)).toEqual({ damage: [0, 100], kills: [0, 10] });
});

test('totals grow, the last target keeps its own figures', () => {
  stack(1, 5, 5);
  stack(2, 6, 5, { owner: 2 });
  stack(3, 6, 6, { owner: 2, traits: 'hero' });
  clear_forecast();
  // With a koef of 0.5 this blow adds 50 to 100 damage and 5 kills; the full one after it adds 100
  // to 200 and 10.
  attackmonster(1, 6, 5, 5, 5, 2, 0, 0.5);
  attackmonster(1, 6, 5, 5, 5, 2);
  // A hero, a missing object and the indexes 0 and -1 give no forecast. They come last, so they
  // would overwrite the last target's figures if they counted.
  for (const nobody of [3, 1000, 0, -1]) attackmonster(1, 6, 6, 5, 5, nobody);
  const { PhysicalDamage, PhysicalDamage2, tPhysicalDamage, tPhysicalDamage2, tUronkills } = battle;
  expect([PhysicalDamage, PhysicalDamage2, tPhysicalDamage, tPhysicalDamage2]).toEqual([100, 200, 150, 300]);
  expect([tUronkills, battle.Uronkills]).toEqual([15, 10]);
});
