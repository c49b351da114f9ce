import { beforeEach, expect, test } from 'vitest';

import { start_fake_server } from '../../battle/server/fake_server.ts';
import { loader } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { ability_score } from './ability_score.ts';
import { start_ability } from './start_ability.ts';

const requests = start_fake_server();

beforeEach(() => {
  open_field(9, 8);
  requests.length = 0;
  loader.drop();
});

/** Adds the acting stack to the field. */
function open(changes: Changes) {
  const stack = add_stack({ x: 3, y: 3, maxnumber: 5, maxhealth: 10, shots: 5, nowmanna: 9, ...changes });
  battle.activeobj = 1;
  return stack;
}

const traits = (names: string): Changes => ({ traits: names });

test.each<[Changes, number]>([
  [traits('alive'), 0],
  [traits('dash'), 1],
  [traits('fast'), 1],
  [traits('hero fast'), 2],
  [traits('fast slow'), 2],
  [traits('firstblood'), 0],
  [traits('hero teleport'), 2],
  [traits('teleport'), 0],
  [traits('caster'), 2],
  [traits('scattershot dash'), 1],
  [{ traits: 'scattershot dash', shots: 0 }, 0],
  [{ traits: 'slam', effects: { cdn: 1 } }, 0],
  [{ traits: 'dash skyandearth', effects: { cdn: 1 } }, 0],
  [{ traits: 'wheeloffortune', effects: { usd: 2 } }, 1],
  [{ traits: 'wheeloffortune', effects: { usd: 3 } }, 0],
  [{ traits: 'rushdave', effects: { usd: 1 } }, 0],
  [{ traits: 'divingassault', effects: { usd: 1 } }, 1],
  [{ traits: 'battledive', effects: { ent: 1 } }, 0],
  [{ traits: 'demonic', cansummon: true, effects: { dem: 1 } }, 1],
  [{ traits: 'demonic', cansummon: true }, 0],
  [traits('demonic explosion'), 2],
  [{ traits: 'randomcasterd caster', nowmanna: 0 }, 0],
])('%o scores %i', (changes, score) => {
  expect(ability_score(open(changes))).toBe(score);
});

test('nobody scatters shots beside an enemy', () => {
  const stack = open(traits('scattershot dash'));
  const enemy = add_stack({ x: 4, y: 4, owner: 2, side: -1 });
  expect(ability_score(stack)).toBe(0);
  enemy.nownumber = 0;
  expect(ability_score(stack)).toBe(1);
});

test.each([
  ['deathwail madshot', 'madshot', ''],
  ['layhands invisibility', 'invisible', 'layhands'],
  ['explodingspikes', 'spikes', ''],
  ['siphonmana demonic', '', 'gating'], // no hero has mana
  ['rushdave', '', 'griffassault'],
  ['slam mightyslam', '', 'mightyslam'],
  ['calllightning', '', 'lighting'],
  ['carrier', '', 'carry'],
  ['burstofenergy', '', ''], // nobody has fallen
])('"%s" orders "%s" and aims "%s"', (names, order, mode) => {
  expect(start_ability(open(traits(names)))).toBe(order !== '');
  expect(battle.magicuse).toBe(mode);
  expect(requests.map(({ address }) => /magical=(\w+)/.exec(address)?.[1])).toEqual(order ? [order] : []);
});

test('an order for nothing aims at nothing; while it is out no other goes', () => {
  const stack = open(traits('dash'));
  start_ability(stack);
  start_ability(stack);
  expect(requests).toHaveLength(1);
  expect(requests[0].address).toMatch(/magical=dash&my_monster=1&x=3&y=3&ax=1&ay=1&.*&magicp=0&rand=/);
});

/** Returns the cells that can be aimed at, by row. */
function marked(): Record<number, string> {
  const rows: Record<number, string> = {};
  for (let y = 1; y <= battle.defyn; y++) {
    const row = battle.map.slice(y * battle.defxn + 1, (y + 1) * battle.defxn - 1);
    if (row.includes(250)) rows[y] = row.map((code) => (code === 250 ? 'x' : '.')).join('');
  }
  return rows;
}

test.each<[string, Changes, Record<number, string>]>([
  ['beside the enemy', {}, { 2: '....xxx..', 3: '....x.x..', 4: '....xxx..' }],
  ['not past a friend, when it is long', { traits: 'leap6' }, { 4: '....x....' }],
  ['not so far', { speed: 1 }, {}],
  ['not out of roots', { effects: { ent: 1 } }, {}],
])('a leap lands %s', (_, changes, cells) => {
  const leaper = open({ x: 1, y: 3, speed: 4, traits: 'leap', ...changes });
  add_stack({ x: 6, y: 3, owner: 2, side: -1 });
  add_stack({ x: 3, y: 3 });
  show_current();
  start_ability(leaper);
  expect(marked()).toEqual(cells);
});

test('a healer can only raise the fallen of his own army, and only where they have room', () => {
  const healer = open({ traits: 'resurrection hero', x: -1, y: 1 });
  add_stack({ x: 2, y: 2, traits: 'alive', maxnumber: 5, maxhealth: 10 }); // unhurt
  add_stack({ x: 4, y: 2, traits: 'alive', nownumber: 0, maxnumber: 5 });
  add_stack({ x: 6, y: 2, traits: 'alive', nownumber: 0, maxnumber: 5, owner: 2, side: -1 });
  add_stack({ x: 2, y: 5, traits: 'alive', big: 1, nownumber: 0, maxnumber: 5 });
  add_stack({ x: 6, y: 5, traits: 'alive', big: 1, nownumber: 0, maxnumber: 5 });
  add_stack({ x: 7, y: 6, traits: 'undead', maxnumber: 9 }); // stands on the last body
  show_current();
  start_ability(healer);
  expect(marked()).toEqual({ 2: '...x.....', 5: '.xx......', 6: '.xx......' });
});
