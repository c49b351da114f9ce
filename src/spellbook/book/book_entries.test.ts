import { beforeEach, expect, test } from 'vitest';
import type { SpellKnowledge } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { book_entries } from './book_entries.ts';
import { is_castable, mana_factor, spell_cost } from './spell_cost.ts';
import { duration, effect_text, entry_name } from './spell_figures.ts';

beforeEach(() => {
  open_field(9, 8);
  battle.lang = 1;
});

/** Returns the first entry that the book lists: name, cost, effect, duration, and whether it can be cast. */
function first_entry(changes: Changes, known: Partial<SpellKnowledge> = {}) {
  add_stack({ nowmanna: 50, maxmanna: 50, maxnumber: 10, ...changes });
  const spell = { cost: 10, level: 1, effmain: 20, effmult: 1, time: 0, elem: 'air', ...known };
  battle.obj[1].spells = Object.fromEntries(changes.traits!.split(' ').map((name) => [name, spell]));
  const economy = mana_factor(1);
  const [entry] = book_entries(1);
  return [
    entry_name(1, entry).join(''),
    spell_cost(1, entry, economy),
    effect_text(1, entry),
    duration(1, entry.spell),
    is_castable(1, entry, economy),
  ];
}

/** Gives army 1 these perks. */
function hold(...perks: number[]): void {
  const words = new Array(8).fill(0);
  for (const perk of perks) words[perk >> 5] |= 1 << (perk & 31);
  battle.perks[1] = words;
}

test.each<[string, Changes, Partial<SpellKnowledge>, number[], unknown[]]>([
  ['a hero', { traits: 'hero bless' }, { time: 2 }, [], ['Bless', 10, '20%', 10, true]],
  ['a weak effect', { traits: 'hero bless' }, { time: 2, effmain: 5 }, [], ['Bless', 10, '15', 10, true]],
  ['two savings', { traits: 'hero fireball' }, {}, [110, 111], ['Fireball', 6, '30', undefined, true]],
  ['a creature', { traits: 'fireball', nownumber: 5 }, {}, [87], ['Fireball', 5, '23', undefined, true]],
  [
    'no power',
    { traits: 'hero slow', maxnumber: 0 },
    { time: 1, effmain: 0 },
    [],
    ['Delay', 10, '', 0.5, true],
  ],
  ['dark arts', { traits: 'hero slow', maxnumber: 1 }, { time: 1 }, [78, 89], ['Delay', 10, '20%', 9, true]],
  ['too dear', { traits: 'hero fireball', nowmanna: 9 }, {}, [], ['Fireball', 10, '30', undefined, false]],
  [
    'mana fed',
    { traits: 'manafeed', nownumber: 3 },
    { effmain: 0 },
    [],
    ['Mana transfer', 3, '', undefined, true],
  ],
  [
    'explosion',
    { traits: 'explosion', nownumber: 1 },
    { effmain: 0 },
    [],
    ['Explosion', undefined, '18', undefined, true],
  ],
  [
    'the school of the day',
    { traits: 'hero bless', effects: { dnn: 1 } },
    { time: 2 },
    [],
    ['Bless (empowered)', 10, '20%', 11, true],
  ],
])('%s', (_, changes, known, perks, expected) => {
  hold(...perks);
  expect(first_entry(changes, known)).toEqual(expected);
});

test.each<[Changes, string]>([
  [{ traits: 'slow explosion manafeed', nowmanna: 0 }, 'slow'],
  [{ traits: 'teleport demonic leap' }, 'leap'],
  [{ traits: 'seduction invisibility', effects: { usd: 1, '2in': 1 } }, ''],
  [{ traits: 'demonic', effects: { dem: 1 } }, 'gating'],
  [{ traits: 'demonic', effects: { dem: 1 }, alreadysummon: true }, ''],
  [{ traits: 'hero fast slow', effects: { dnn: 1 } }, 'slow fast mfast'],
])('%o may choose "%s"', (changes, expected) => {
  hold(139); // master of day and night
  add_stack({ nowmanna: 9, ...changes });
  expect(
    book_entries(1)
      .map(({ spell }) => spell)
      .join(' '),
  ).toBe(expected);
});

test('stacks on the field make spells dearer or cheaper', () => {
  add_stack({ traits: 'hero' });
  add_stack({ traits: 'energychannel' });
  expect(mana_factor(1)).toBe(0.75);
  add_stack({ owner: 2, side: -1, traits: 'manaeater manacurser', nownumber: 70 });
  expect(mana_factor(1)).toBe(1.3);
  expect(mana_factor(2)).toBe(1.4);
});
