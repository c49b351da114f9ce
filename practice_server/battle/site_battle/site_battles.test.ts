import { beforeEach, expect, test, vi } from 'vitest';
import '../without_page.ts';
import { read_object_record } from '../../../src/battle/records/object_record.ts';
import { read_battle_text } from '../../../src/battle/server/battle_text.ts';
import type { Character } from '../../accounts.ts';
import { rows } from './armies.ts';
import { presets } from './placement.ts';
import { playing_time, type SiteBattle } from './site_battle.ts';
import { open_site_battles } from './site_battles.ts';

let warid: number;
let fight: SiteBattle;
let server: ReturnType<typeof open_site_battles>;

/** Sends a request in the player's name. */
const ask = (fields = '', pl_id = fight.player) => {
  const query = new URLSearchParams(`warid=${warid}&pl_id=${pl_id}&${fields}`);
  return server.answer(query)!.text!;
};
const state = (text: string) => read_battle_text(text, 1)!.battle!;

beforeEach(() => {
  vi.useFakeTimers();
  server = open_site_battles(vi.fn());
  [warid, fight] = server.begin({ name: 'Ann', race: 4, sex: 0, level: 1 });
});

/** Places all stacks in the first columns of the zone, large ones with room between them. */
function placement(): [id: number, count: number, x: number, y: number][] {
  return fight.armies.player.stacks.map(({ id, nownumber, abilities }, i) => {
    const is_big = abilities.includes('big');
    return [id!, nownumber!, is_big ? 2 : 1, is_big ? 1 + 2 * (i % 5) : 1 + i];
  });
}

test('the army is placed, then the battle begins', () => {
  const text = ask('lastturn=-2');
  expect(state(text)).toMatchObject({ placement: true, seconds: 120 });
  expect(text.match(/;/g)).toHaveLength(7); // six stacks and their hero
  const stacks = fight.armies.player.stacks.filter(({ abilities }) => !abilities.includes('big'));
  fight.armies.player.stacks = stacks;
  const answer = ask(
    `lastturn=-1&setinsertion=${placement()
      .map((stack) => `${stack.join('|')}|`)
      .join('')}`,
  );
  expect(answer).toContain('insok~z');
  expect(state(answer)).toMatchObject({ placement: false });
  const [, first] = state(answer).objects.split(';'); // the record after the hero's, as the battle began
  const { id, nownumber, x, y } = read_object_record(first.slice(1)).head;
  expect([id, nownumber, x, y]).toEqual(placement()[0]);
});

/** Changes to the first stack: the index of the changed number in its placement, and the new value. */
test.each<[string, number, (before: number) => number]>([
  ['outside of its zone', 2, () => 4],
  ['below the field', 3, () => rows + 1],
  ['two on a cell', 3, (y) => y + 1],
  ['more than it has', 1, (count) => count + 1],
  ['a part of it', 1, (count) => count - 1],
  ['creatures of others', 0, () => 999],
  ['half a creature', 1, (count) => count - 0.5],
  ['no numbers', 3, () => Number.NaN],
])('an army cannot be placed: %s', (_, number, change) => {
  fight.armies.player.stacks = fight.armies.player.stacks.filter(
    ({ abilities }) => !abilities.includes('big'),
  );
  const army = placement();
  army[0][number] = change(army[0][number]);
  expect(
    ask(`lastturn=-1&setinsertion=${army.map((stack) => `${stack.join('|')}|`).join('')}`),
  ).not.toContain('insok');
  expect(fight.objects).toBe('');
});

test('when the time runs out, the computer places the army or takes the turn for the player', () => {
  vi.advanceTimersByTime(121_000);
  expect(ask('lastturn=-1')).toContain('insok~z');
  const turns = fight.turns.length;
  vi.advanceTimersByTime(80_000);
  ask('lastturn=1');
  expect(fight.turns).toHaveLength(turns);
  vi.advanceTimersByTime(80_000);
  ask('lastturn=1');
  expect(fight.turns.length).toBeGreaterThan(turns);
});

test('the computer takes over the army, stays a little ahead of the client, and gives the army back', () => {
  vi.advanceTimersByTime(121_000);
  ask('lastturn=-1');
  vi.advanceTimersByTime(30_000);
  let known = fight.turns.length - 1;
  expect(ask('fastbattle=1&fastbattlestop=0')).toMatch(/^fast-okt=/);
  expect(ask('lastturn=-2'), 'a page that is loaded anew learns of it').toMatch(/>\d+:Sato/);

  let busy_until = Date.now(); // for a client that plays what it is sent
  for (const pause of [0, 1000, 1000, 1000, 600_000, 1000, 1000, 1000, 1000, 1000]) {
    vi.advanceTimersByTime(pause);
    if (pause === 1000) expect(busy_until).toBeGreaterThan(Date.now());
    const { turns = [] } = state(ask(`lastturn=${known}`));
    busy_until = Math.max(busy_until, Date.now());
    for (const { turn, commands } of turns) {
      known = turn;
      busy_until += playing_time(commands);
    }
    expect(busy_until).toBeLessThan(Date.now() + 10_000);
  }

  expect(ask('fastbattle=0&fastbattlestop=1')).toMatch(/^hide-ok-fast/);
  expect(fight.own.obj![fight.own.activeobj!].owner).toBe(1);
  const turns = fight.turns.length;
  vi.advanceTimersByTime(80_000);
  ask(`lastturn=${known}`);
  expect(fight.turns).toHaveLength(turns);
});

test('everybody reads the chat, and only the player speaks in his name', () => {
  ask('chat=1&mess=Hello<b> ~5 !&lastmess=0');
  ask('chat=1&mess=Nonsense', 7);
  vi.advanceTimersByTime(121_000);
  ask('lastturn=-1');
  ask('chat=1&mess=Again~[Eve]');
  const said = [0, 1].map((last) => state(ask(`lastturn=-1&lastmess=${last}`, 0)).chat);
  expect(said[0]).toMatchObject([
    { id: 1, text: '[Ann]: Hellob ~5 !' },
    { id: 2, turn: fight.turns.length - 1, text: '[Ann]: Again~[Eve]' },
  ]);
  expect(said[1]).toMatchObject([{ id: 2 }]);
});

test('a message that begins with "!" reaches allies only', () => {
  ask('chat=1&mess=Hello');
  const text = ask('chat=1&mess=!cover me');
  expect(state(text)).toMatchObject({
    chat: [{ text: '[Ann]: Hello' }],
    chat2: [{ text: '[Ann]: !cover me' }],
  });
  expect(state(ask('lastmess=1&lastmess2=1'))).toMatchObject({ chat: undefined, chat2: undefined });
  const somebody: Character = { id: 7, name: 'Eve', sex: 1, race: 1, level: 1, tokens: {} };
  const overheard = server.answer(new URLSearchParams(`warid=${warid}`), somebody)!.text!;
  expect(state(overheard)).toMatchObject({ chat: [{ text: '[Ann]: Hello' }], chat2: undefined });
});

test.each([0, 1])('preset %i is a valid placement', (number) => {
  const stacks = presets(fight.armies.player).split(':')[number].split('^').slice(0, -1);
  const army = stacks.map((stack) => {
    const [level, ...place] = stack.split('#').map(Number);
    return [fight.armies.player.stacks.find((known) => known.level === level)!.id, ...place, ''].join('|');
  });
  expect(ask(`setinsertion=${army.join('')}`)).toContain('insok');
});

test('another player cannot command the army', () => {
  vi.advanceTimersByTime(121_000);
  ask('lastturn=-1');
  const turn = fight.turns.length - 1;
  ask(`move=1&defend=1&my_monster=${fight.own.activeobj}&lastturn=${turn}`, 7);
  expect(fight.turns.length - 1).toBe(turn);
  ask(`move=1&defend=1&my_monster=${fight.own.activeobj}&lastturn=${turn}`);
  expect(fight.turns.length - 1).toBeGreaterThan(turn);
});

test('a character who comes back from the replay of his battle does not begin another one', () => {
  const character = { id: 5, name: 'Ann', race: 4, sex: 0, level: 1 } as unknown as Character;
  const open = (query: string) =>
    server.page('data-start=""', { character, query: new URLSearchParams(query), russian: false });
  const [, own] = open('').headers!.Location.split('?');
  expect(open(own).text).toContain(own.replace('=', '|'));
  [warid, fight] = server.begin({ ...character, name: 'Ann' });
  fight.is_over = true;
  expect(open(`warid=${warid}`).headers!.Location).toBe('home.php');
  expect(open(`lt=-1&warid=${warid}`).text).toContain('player|0|');
});

test('a guest who reloads the page finds his battle again, and nobody else can command it', () => {
  const open = (address: string) =>
    server.page('data-start=""', { query: new URLSearchParams(address.split('?')[1]), russian: false });
  const address = open('war.php?race=4').headers!.Location;
  const player = new URLSearchParams(address).get('pl_id');
  expect(open(address).text).toContain(`player|${player}|`);
  expect(open(address.replace(/pl_id=\d+/, 'pl_id=7')).text).toContain('player|0|');
});
