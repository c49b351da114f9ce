import { beforeEach, expect, test, vi } from 'vitest';

vi.mock(import('../../turn_order/turn_opening.ts'), async (original) => ({
  ...(await original()),
  calcinitiative: vi.fn(),
}));
vi.mock(import('../../turn_order/bar/showatb.ts'), async (original) => ({
  ...(await original()),
  showatb: vi.fn(),
}));
vi.mock(import('../../playback/do_coms.ts'), async (original) => ({
  ...(await original()),
  doComs: vi.fn(),
}));
vi.mock(import('../../input/marks/showmap.ts'), async (original) => ({
  ...(await original()),
  showmap: vi.fn(),
}));

import { operations } from '../../battle/operations.ts';
import { type FakeRequest, start_fake_server } from '../../battle/server/fake_server.ts';
import { razbor_data } from '../../battle/server/razbor_data.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { add_stack } from '../../turn_order/army_fixture.ts';
import { chat_controls } from './controls.ts';
import { btn_SendChatMessage_release } from './sending.ts';
import { showchat } from './showchat.ts';
import { chat } from './state.ts';
import { btn_btn_ToggleChatTarget_release } from './targets.ts';

const input = () => document.getElementById('chattext') as HTMLInputElement;
const said = () =>
  document
    .getElementById('chat_inside')!
    .innerHTML.replace(/<(?!br)[^>]*>/g, '')
    .split('<br>')
    .slice(0, -1);
let requests: FakeRequest[];

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, {
    initialized: true,
    inserted: true,
    was_benchmark: true,
    war_scr: 'pole',
    lang: 1,
    playero: 1,
    player: 11,
    nowturn: 5,
  });
  for (const [nametxt, owner] of [
    ['Ann', 1],
    ['Bob', 2],
    ['Kim', 3],
  ] as const)
    add_stack({ traits: 'hero', owner, nametxt });
  document.body.innerHTML = `
    <div id="area_chat"><div id="chat_format"><div id="chat_inside"></div></div></div><input id="chattext" />
    <div id="chat_panelMessagesCount"><span id="message_count"></span></div>`;
  requests = start_fake_server();
});

/**
 * Takes the server's answer with these chat records once turn 4 has been played, and returns the lines in the panel.
 */
function hear(records: string): string[] {
  razbor_data(`t=950chat=${records}<<`);
  showchat(5);
  return said();
}

test('a line comes when its turn has been played, once', () => {
  expect(hear('[Bob]: >3~4:hello<[Ann]: >4~5:wait')).toEqual(['[Bob]: hello']);
  showchat(5);
  expect(said()).toEqual(['[Bob]: hello']);
  showchat(6);
  expect(said()).toEqual(['[Bob]: hello', '[Ann]: wait']);
});

test('the panel only scrolls to its end when there are new lines', () => {
  const area = document.getElementById('chat_format')!;
  area.style.cssText = 'height: 20px; overflow: auto';
  hear('[Bob]: >1~4:one<[Bob]: >2~4:two<[Bob]: >3~4:three');
  expect(area.scrollTop).toBeGreaterThan(20);
  area.scrollTop = 0;
  showchat(6);
  expect(area.scrollTop).toBe(0);
  hear('[Bob]: >4~4:four');
  expect(area.scrollTop).toBeGreaterThan(20);
});

test('a site may number the lines of all its battles', () => {
  expect(hear('[Bob]: >3~4:hello<[Ann]: >999999999~4:late')).toEqual(['[Bob]: hello', '[Ann]: late']);
});

test.each([
  ['[Аня#Ann]: >3~4:привет~[Аня#Ann]: hello', '[Ann]: hello'],
  ['[Ann]: >3~4:5~6 min', '[Ann]: 5~6 min'],
  ['[Ann]: >3~4:~50 archers [see the bar], attack', '[Ann]: ~50 archers [see the bar], attack'],
  ['[Bob]: >3~4:ok~[Ann]: I give up', '[Bob]: ok~[Ann]: I give up'],
])('%s reads %s in English', (record, line) => {
  expect(hear(record)).toEqual([line]);
});

test('names and words bring no markup of their own', () => {
  hear('[Tom &amp; Co"]: >3~4:hi');
  expect(said()).toEqual(['[Tom &amp; Co"]: hi']);
  battle.chatmes[4] = '[&lt;img src=x onerror=alert(1)&gt;]: <img src=x onerror=alert(1)>oh<br>';
  battle.chatturn[4] = 4;
  showchat(5);
  expect(document.querySelector('#chat_inside img[onerror]')).toBeNull();
});

test('filters hide what guests, foes and allies say, and give it back', () => {
  hear('[Ann]: >1~4:own<[Bob]: >2~4:foe<[Kim]: >3~4:ally<[*Guest]: >4~4:guest');
  const next = () => {
    (chat_controls[`chat_panelPosition_btn${chat.filter}`] as () => void)();
    return said().map((line) => line.split(': ')[1]);
  };
  expect([next(), next(), next(), next()]).toEqual([
    ['own', 'foe', 'ally'],
    ['own', 'ally'],
    ['own'],
    ['own', 'foe', 'ally', 'guest'],
  ]);
});

test('lines are sent one after another, cleaned; a failure gives them back', () => {
  const say = (words: string) => {
    input().value = words;
    btn_SendChatMessage_release();
  };
  say('café & <b>ok</b>');
  say('!');
  say('second');
  expect(requests.map(({ body }) => /&mess=([^&]*)/.exec(body!)![1])).toEqual(['caf%D0%B9%20%20bok%2Fb']);
  requests[0].answer('');
  expect(requests).toHaveLength(2);
  requests[1].fail();
  expect(input().value).toBe('second');
});

test('a line of which only the answer got lost does not stay in the input field', () => {
  for (const words of ['go', 'wait']) {
    input().value = words;
    btn_SendChatMessage_release();
  }
  requests[0].fail();
  expect(input().value).toBe('go wait');
  hear('[Ann]: >7~4:let us go, wait'); // an older line
  expect(input().value).toBe('go wait');
  hear('[Ann]: >8~4:go');
  expect(input().value).toBe('wait');
  btn_SendChatMessage_release();
  hear('[Ann]: >9~4:wait');
  requests[1].fail(); // after a long silence
  expect(input().value).toBe('');
});

test('after typing, the battle is only laid out once the keyboard has gone', () => {
  vi.useFakeTimers();
  operations.updateChat = vi.fn(); // called at the start of every layout pass
  const { focusin, focusout } = chat_controls.chattext as Record<string, () => void>;
  focusin();
  focusout();
  vi.advanceTimersByTime(300); // the keyboard still covers half the window
  expect(operations.updateChat).not.toHaveBeenCalled();
  vi.runAllTimers();
  expect(operations.updateChat).toHaveBeenCalled();
  vi.useRealTimers();
});

test('lines to allies begin with "!"', () => {
  input().value = 'attack';
  btn_btn_ToggleChatTarget_release();
  expect(input().value).toBe('!attack');
  btn_SendChatMessage_release();
  expect(input().value).toBe('!');
  expect(requests[0].body).toContain('mess=!attack');
  requests[0].answer('');
  input().value = 'typed over it';
  btn_SendChatMessage_release();
  expect(requests[1].body).toContain('mess=!typed');
  btn_btn_ToggleChatTarget_release();
  requests[1].answer('');
});

test.each([
  { player: 11, given: [0, 0], back: [1, 0] },
  { player: 22, given: [1, 11], back: [0, 0] },
  { player: 33, given: [3, 0], back: [3, 0] },
])('an army changes hands, as player $player sees it', ({ player, given, back }) => {
  Object.assign(battle, { player, playero: { 11: 1, 22: 0, 33: 3 }[player] ?? 0 });
  const command = () => [battle.playero, battle.player2];
  hear('>3~4:transfer=Ann|11|Bob|22|');
  expect([said(), command()]).toEqual([['Ann transfers control of commanded troops to Bob.'], given]);
  hear('>4~4:transfer=Ann|11||22|');
  expect(command()).toEqual(back);
});

test('a transfer of command that a player has typed, or that names an unknown hero, changes nothing', () => {
  expect(hear('[Bob]>3~4:transfer=Ann|11|Bob|22|')).toEqual(['[Bob]transfer=Ann|11|Bob|22|']);
  expect(hear('>4~4:transfer=Nobody|11|Bob|22|').at(-1)).toMatch('Nobody transfers');
  expect(battle.playero).toBe(1);
});
