import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { test_object } from '../../battle_objects/object_fixture.ts';
import { blow_line, type Outcome } from './blow_lines.ts';
import { source_line } from './damage_sources.ts';
import { lose_health } from './losses.ts';

beforeEach(() => {
  Object.assign(battle, { obj: {}, perks: { 1: new Array(8).fill(0) }, ishtml: 0 });
});

test.each([
  { stack: [10, 10, 10], figures: [15], left: [9, 5] },
  { stack: [10, 5, 10], figures: [5], left: [9, 10] },
  { stack: [7, 4, 4], figures: [3, 4], left: [6, 1] },
  { stack: [2, 10, 10], figures: [500], left: [1, 1], perk: true },
  { stack: [1, 10, 10], figures: [500], left: [0, 0], perk: true },
  { stack: [9, 10, 10], figures: [1], left: [0, 0], effects: { phm: 0 } },
  { stack: [9, 7, 10], figures: [-1], left: [9, 7] },
])('$stack, hit for $figures, is left with $left', ({ stack, figures, left, perk, effects }) => {
  const [nownumber, nowhealth, maxhealth] = stack;
  const object = test_object({ nownumber, nowhealth, maxhealth, effects });
  if (perk) battle.perks[1][0] = 1 << 28;
  for (const figure of figures) object.nownumber = lose_health(object, figure);
  expect([object.nownumber, object.nowhealth]).toEqual(left);
});

interface Line {
  by?: string; // abilities of the damager
  magicdamage?: string;
  outcome?: Outcome;
  lines: [russian: string, english: string];
}

test.each<Line>([
  { lines: ['Они нанесли 7 повреждений Враг.', 'Они deal 7 damage to Враг.'] },
  { by: 'hero', lines: ['Герой Они нанес 7 повреждений Враг.', 'Они deals 7 damage to Враг.'] },
  { by: 'hero', outcome: 'miss', lines: ['Герой Они не попал в Враг.', 'Они misses the Враг.'] },
  {
    magicdamage: 'X',
    lines: ['Они нанесли 7 повреждений Враг магией X.', 'Они deal 7 damage to Враг with the X spell.'],
  },
  {
    magicdamage: 'X',
    outcome: 'evasion',
    lines: ['Враг уклонились от магии X запущенной Они.', 'Враг evade the X spell cast by Они.'],
  },
  {
    magicdamage: 'fireshield',
    by: 'crystal',
    lines: [
      'Они нанесли 7 повреждений Враг щитом энергии.',
      'Они deal 7 damage to Враг with the energy shield.',
    ],
  },
])('$lines.1', ({ by, magicdamage = '', outcome = 'hit', lines }) => {
  test_object({ obj_index: 1, nametxt: 'Они', traits: by });
  const target = test_object({ obj_index: 2, nametxt: 'Враг', damaged: 1, magicdamage });
  expect(blow_line(target, 7, outcome)).toEqual(lines);
});

test.each([
  [-1, 'Враг receives 7 damage from decay.'],
  [-5, 'Враг suffer from ferocious wound, -7 hit points lost.'],
  [-8, 'Враг take 7 damage from Они` rapture in pain.'],
  [-15, 'Враг get 7 damages from acid blood of .'], // the stack with that blood no longer exists
])('damage from source %i', (damaged, line) => {
  battle.lang = 1;
  test_object({ obj_index: 1, nametxt: 'Они' });
  const target: BattleObject = test_object({ obj_index: 2, nametxt: 'Враг', damaged, pleasure: 1, acid: 99 });
  expect(in_language(source_line(target, 7))).toBe(line);
});
