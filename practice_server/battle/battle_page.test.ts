// Battles between the server and a client that follows the same rules, from the first order to the end.
import { readdirSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';

vi.mock('../../src/playback/floating_number/minus.ts', () => ({ minus: vi.fn() }));
vi.mock('../../src/engine/figures/def_pos.ts', () => ({
  def_pos: (figure: { doing: string }) => {
    figure.doing = '';
  },
}));
vi.mock('../../src/turn_order/bar/showatb.ts', () => ({ showatb: vi.fn() }));
vi.mock('../../src/playback/battle_end/showfinish.ts', () => ({ showfinish: vi.fn() }));
vi.mock('../../src/playback/tutorial/path_arrows.ts', () => ({ check_somebody_to_push: vi.fn() }));
vi.mock('../../src/turn_order/turn_opening.ts', async () => {
  const { run_clock } = await import('../../src/turn_order/initiative_clock.ts');
  return { calcinitiative: run_clock };
});

import { read_object_record } from '../../src/battle/records/object_record.ts';
import { covered_cells } from '../../src/battle/rules/cells.ts';
import { first_battle_text } from '../../src/client/tutorial/first_battle.ts';
import { open_battles } from './battle_page.ts';
import { type Newcomer, take_newcomer } from './newcomer_fixture.ts';
import type { OwnBattle } from './own_battle.ts';
import { second_battle_objects } from './second_battle.ts';

const report = vi.fn();
let server: ReturnType<typeof open_battles>;

beforeEach(() => {
  report.mockClear();
  server = open_battles(report);
});

function begin_first_battle(): Newcomer {
  const newcomer = take_newcomer(86);
  newcomer.take({ text: first_battle_text });
  return newcomer;
}

/** Returns where each object stands, how strong it is and when it acts. */
const armies = ({ obj_array, obj }: OwnBattle) =>
  obj_array!.map((number) => {
    const { x, y, nownumber, nowhealth, nowinit, shots } = obj![number];
    return { number, x, y, nownumber, nowhealth, nowinit, shots };
  });

/** Plays a battle to its end. Returns how many turns the player had, and the last answer. */
function play_to_end(newcomer: Newcomer): [turns: number, text: string] {
  for (let turns = 1; ; turns++) {
    const turn = newcomer.own.lastturn!;
    const answer = server.answer(newcomer.order());
    newcomer.take(answer);
    expect(newcomer.own.lastturn, 'the order is obeyed').toBeGreaterThan(turn);
    const fight = server.battles.get(newcomer.own.warid!)!;
    if (fight.is_over) return [turns, answer.text!];
    expect(armies(newcomer.own)).toEqual(armies(fight.own));
  }
}

test('the first battle is won by following the arrows, and both sides see the same', () => {
  const [turns, text] = play_to_end(begin_first_battle());
  expect(text).toMatch(/f<font size="18"><b>Победа!.*\|#f_en<font size="18"><b>Victory!.*\|#;$/);
  expect(turns).toBeLessThan(12);
  expect(report).not.toHaveBeenCalled();
});

const factions = [1, 2, 3, 4, 5, 10];

test.each(factions)('the second battle of faction %d can be won in the same way', (race) => {
  const newcomer = take_newcomer(87);
  newcomer.take(server.answer(new URLSearchParams(`stage=1&race=${race}&lastturn=-2`)));
  const [turns, text] = play_to_end(newcomer);
  expect(text).toContain('Victory!');
  expect(turns).toBeLessThan(40);
  expect(report).not.toHaveBeenCalled();
});

test.each(factions)(
  'second battle of faction %d: no figure stands before the count of another stack',
  (race) => {
    const records = second_battle_objects(race).split(';').slice(0, -1);
    const cells = records.flatMap((text, stack) => {
      const { head, traits } = read_object_record(text.slice(1));
      const { hero, big = 0 } = traits;
      return hero
        ? []
        : covered_cells({ ...head, big, bigx: 0, bigy: 0 }).map((cell) => ({ ...cell, stack }));
    });
    const hidden = cells.filter(({ x, y, stack }) =>
      cells.some((other) => other.stack !== stack && other.x === x && other.y > y && other.y < y + 3),
    );
    expect(hidden).toEqual([]);
  },
);

test('every figure that is painted fights in one of the two battles', () => {
  const painted = readdirSync('art/models').flatMap((file) => /^(\w+ani)\.ts$/.exec(file)?.[1] ?? []);
  const fighting = factions.map(second_battle_objects).join();
  expect(painted.filter((model) => !fighting.includes(`${model}|`))).toEqual([]);
});

test('an order that is lost, or comes twice, costs nothing', () => {
  const newcomer = begin_first_battle();
  newcomer.take(server.answer(newcomer.order()));
  const order = newcomer.order();
  const { text } = server.answer(order); // this answer gets lost
  expect(server.answer(order).text).toBe(text);
  order.set('lastturn', '0');
  expect(server.answer(order).text).toContain(text!.replace('t=950turns=', ''));
  play_to_end(newcomer);
});

test.each([
  ['out of reach', { x: '9', y: '1' }],
  ['its own cell', { x: '1', y: '4' }],
  ['half a cell', { x: '3.5', y: '4' }],
  ['a friend', { attack: '1', x: '1', y: '3', ax: '1', ay: '2' }],
  ['nobody', { attack: '1', x: '3', y: '3', ax: '4', ay: '4' }],
  ['an enemy from afar', { attack: '1', x: '3', y: '3', ax: '9', ay: '2' }],
  ['beyond the field', { attack: '1', x: '0', y: '-1', ax: '99', ay: 'x' }],
  ["another's stack", { my_monster: '3' }],
  ['no stack at all', { my_monster: 'x' }],
  ['a spell', { magical: 'fireball' }],
])('an impossible order changes nothing: %s', (_, changes) => {
  const newcomer = begin_first_battle();
  const order = newcomer.order();
  order.delete('attack');
  for (const [key, value] of Object.entries(changes)) order.set(key, value);
  expect(server.answer(order)).toMatchObject({ text: 't=950', headers: { kdv_war_id: '1001' } });
  expect(report).not.toHaveBeenCalled();
});

test('waiting, defending and giving up', () => {
  const newcomer = begin_first_battle();
  const give = (key: string) => {
    const order = newcomer.order();
    order.delete('attack');
    order.set(key, '1');
    const { text = '', headers } = server.answer(order);
    newcomer.take({ text, headers });
    return text;
  };
  expect(give('wait')).toMatch(/^t=950turns=>2:w007i0070050;/);
  expect(give('defend')).toMatch(/:Sdef007000100000030i0070100;/);
  expect(give('finishbattle')).toMatch(/:(k\d{3})*k007f<font size="18"><b>Поражение/);
});

test('a battle answers only the guest who began it', () => {
  const newcomer = begin_first_battle();
  newcomer.take(server.answer(newcomer.order()));
  const order = newcomer.order();
  order.set('kdv_demo_pl_id_hash', 'guessed');
  expect(server.answer(order)).toEqual({});
});

test('when client and server disagree about who acts, the server says so and corrects the client', () => {
  const newcomer = begin_first_battle();
  newcomer.take(server.answer(newcomer.order()));
  const { own } = newcomer;
  const acting = own.obj![own.activeobj!];
  const fight = server.battles.get(own.warid!)!;
  fight.own.obj![3].owner = 1;
  fight.own.obj![3].nownumber = 1;
  const order = newcomer.order();
  order.set('my_monster', '3');
  acting.nowinit = 90;
  newcomer.take(server.answer(order));
  expect(report).toHaveBeenCalledWith(expect.stringMatching(/the client has 3 act, the server 7/));
  expect(armies(own).map(({ nowinit }) => nowinit)).toEqual(armies(fight.own).map(({ nowinit }) => nowinit));
});
