import { beforeEach, expect, test, vi } from 'vitest';

const check_possible_attack = vi.hoisted(() => vi.fn());
vi.mock('./turn_options.ts', () => ({ check_possible_attack, checkthrower() {} }));

import { battle } from '../battle/state.ts';
import { add_stack, open_field } from './army_fixture.ts';
import { checkrune } from './runes.ts';
import { calcinitiative } from './turn_opening.ts';
import { hide_war_buttons, show_war_buttons } from './war_buttons.ts';

// The page has none of these buttons, but which of them are shown is recorded all the same.
beforeEach(() => {
  open_field(9, 8);
  battle.completed = true;
});

const shown = () => Object.keys(battle.buttons_visible).filter((id) => battle.buttons_visible[id]);

const _QUESTWAR = 82;

test.each([
  ['a plain turn', {}, ['info_on', 'wait_button', 'defend_button']],
  ['the site has places of its own', { classic_chat: 1 }, ['info_on', 'wait_button2', 'defend_button2']],
  ['quests can be given up', { btype: _QUESTWAR }, ['info_on', 'btn_defeat', 'wait_button', 'defend_button']],
  [
    'on phones they can be folded',
    { android: true },
    ['info_on', 'wait_button', 'defend_button', 'btn_collapse'],
  ],
  ['records are waiting', { command: 'i0010100' }, ['info_on']],
  ['the server plays', { fast_battle_off: true, fastbut_ok: 1 }, []],
  ['the battle is over', { battle_ended: true, fastbut_ok: 1 }, ['info_on']],
])('%s', (_, state, expected) => {
  battle.activeobj = add_stack().obj_index;
  Object.assign(battle, { android: false, ...state });
  show_war_buttons();
  expect(shown()).toEqual(expected);
});

test.each([
  ['shooter', { shots: 3 }, true, true],
  ['shooter', { shots: 3 }, false, false],
  ['shooter', { shots: 0 }, true, false],
  ['shooter shootonly', { shots: 3 }, true, false],
  ['shooter', { shots: 3, speed: 0 }, true, false],
  ['shooter', { shots: 3, effects: { hyp: 50, hy3: 2 } }, false, true],
  ['strikeandreturn', {}, false, true],
  ['', { shots: 3 }, true, false],
])('Shift for "%s" %j, enemies in reach: %s', (traits, changes, can_strike, expected) => {
  check_possible_attack.mockReturnValue(can_strike);
  battle.activeobj = add_stack({ traits, ...changes }).obj_index;
  add_stack({ side: -1 });
  show_war_buttons();
  expect([battle.shift_ok, shown().includes('shift_on')]).toEqual([expected, expected]);
});

test('a shooter gets no Shift button for what the stack before it could reach', () => {
  check_possible_attack.mockReturnValue(true);
  battle.activeobj = add_stack({ traits: 'shooter', shots: 3 }).obj_index;
  battle.completed = false;
  show_war_buttons();
  expect(shown()).not.toContain('shift_on');
});

test('the Shift mode stays on when the buttons are shown anew, and ends with the turn', () => {
  const mode = () => [battle.shift_ok, battle.shift_button, shown().filter((id) => id.startsWith('shift'))];
  battle.activeobj = add_stack({ traits: 'strikeandreturn' }).obj_index;
  show_war_buttons();
  battle.shift_button = true;
  show_war_buttons(); // as when a previewed attack is cancelled
  expect(mode()).toEqual([true, true, ['shift_off']]);
  hide_war_buttons();
  expect(mode()).toEqual([false, true, []]);
  show_war_buttons(); // an order has failed, and the player has to repeat it
  expect(mode()).toEqual([true, true, ['shift_off']]);
  calcinitiative(-1);
  expect(mode()).toEqual([true, false, ['shift_on']]);
});

test('wait and defend stay visible unless all buttons are hidden', () => {
  battle.activeobj = add_stack().obj_index;
  show_war_buttons();
  hide_war_buttons();
  expect(shown()).toEqual(['info_on', 'wait_button', 'defend_button']);
  hide_war_buttons(true);
  expect(shown()).toEqual(['info_on']);
});

test.each([
  [{}, '', [1, 0, 0]],
  [{ nownumber: 8 }, 'fireshield', [0, 1, 0]],
  [{ nownumber: 7 }, '', [1, 1, 1]],
])('runes 0, 1 and 7 for %j with "%s"', (changes, traits, expected) => {
  const runes = { rs0: 1, rs1: 1, rs7: 1 };
  battle.heroes[1] = add_stack({ traits: 'hero', effects: runes }).obj_index;
  const stack = add_stack({ nownumber: 10, maxnumber: 10, traits, effects: { run: 1 }, ...changes });
  checkrune(stack.obj_index);
  expect([0, 1, 7].map((rune) => battle.runes_enable[rune])).toEqual(expected);
  expect(shown()).toHaveLength(1);
  checkrune(battle.heroes[1]);
  expect(shown()).toEqual([]);
  battle.playero = 0; // somebody who only watches
  checkrune(stack.obj_index);
  expect(shown()).toEqual([]);
});
