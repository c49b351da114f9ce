import { beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../../battle/operations.ts';
import { KeyisDown, key } from '../../battle/page/key_state.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { check_keys } from './check_keys.ts';

const { pressed, press } = vi.hoisted(() => {
  const pressed: string[] = [];
  return { pressed, press: (name: string) => ({ [name]: () => void pressed.push(name) }) };
});

vi.mock('../../spellbook/abilities/ability_buttons.ts', () => press('oneskillbutton_onRelease'));
vi.mock('../../spellbook/book/book_window.ts', () => ({
  ...press('magicbook_button_release'),
  hide_magic_book() {
    pressed.push('hide_magic_book');
    battle.buttons_visible.oneskill_button = 1; // the stack has a single spell
  },
}));
vi.mock('../../spellbook/runes/rune_buttons.ts', () => press('rune_button_off_onRelease'));
vi.mock('../../playback/replay_controls.ts', () => ({
  ...press('pause_button_onRelease'),
  ...press('play_button_onRelease'),
}));
vi.mock('../modes.ts', () => press('info_off_onRelease'));
vi.mock('../orders/turn_buttons.ts', () => ({
  ...press('defend_button_release'),
  ...press('wait_button_release'),
}));

beforeEach(() => {
  globalThis.document ??= { getElementById: () => null } as unknown as Document;
  back_to_load_values();
  pressed.length = 0;
  Object.assign(operations, press('btn_SendChatMessage_release'), press('hide_windows'));
});

test.each<[string, number, string[], string[]]>([
  ['nothing is shown', key.space, [], []],
  [
    'one press defends and pauses',
    key.space,
    ['defend_button', 'pause_button', 'play_button'],
    ['defend_button_release', 'pause_button_onRelease'],
  ],
  ['the second layout counts too', key.w, ['wait_button2'], ['wait_button_release']],
  [
    'C opens the book and starts the ability',
    key.c,
    ['magicbook_button', 'magicbook_button_close', 'oneskill_button'],
    ['magicbook_button_release', 'oneskillbutton_onRelease'],
  ],
  [
    'C closes the book, and does not start the ability whose button then appears',
    key.c,
    ['magicbook_button_close2'],
    ['hide_magic_book'],
  ],
  ['Enter needs the chat', key.enter, [], []],
  [
    'Escape takes back a chosen spell',
    key.escape,
    ['magicbook_button_close'],
    ['hide_magic_book', 'hide_windows'],
  ],
  [
    'Escape closes a window over a chosen spell, and the spell stays',
    key.escape,
    ['magicbook_button_close', 'win_InfoCreature'],
    ['hide_windows'],
  ],
])('%s', (_, code, shown, expected) => {
  for (const id of shown) battle.buttons_visible[id] = 1;
  check_keys(code);
  expect(pressed).toEqual(expected);
});

test('while the player types, keys only close windows and send the message', () => {
  battle.chatfocus = true;
  Object.assign(battle.buttons_visible, { info_off: 1, defend_button: 1 });
  for (const code of [key.escape, key.space, key.d, key.enter]) check_keys(code);
  expect(pressed).toEqual(['info_off_onRelease', 'hide_windows', 'btn_SendChatMessage_release']);
});

test('a key that is to be ignored counts as up', () => {
  battle.keys[key.shift] = true;
  expect(KeyisDown(key.shift)).toBe(true);
  battle.keys[key.shift] = -1;
  expect(KeyisDown(key.shift)).toBe(false);
});
