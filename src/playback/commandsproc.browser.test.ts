import { beforeEach, expect, test, vi } from 'vitest';
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { hide_button } from '../battle/page/page_elements.ts';
import { start_fake_server } from '../battle/server/fake_server.ts';
import { shell } from '../battle/shell_border.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import war_simple_page from '../client/pages/war_simple.html?raw';
import { calcComs } from './calc_coms.ts';
import { commandsproc } from './commandsproc.ts';

vi.mock('./calc_coms.ts', () => ({ calcComs: vi.fn() }));

const calls = {
  show_sound_dialog: vi.fn(),
  onMouseMoveFlash: vi.fn(),
};
const requests = start_fake_server();
const acting = (traits = {}) => ({ obj_index: 1, traits }) as BattleObject;
const header = () => document.getElementById('mission_header')!.textContent;
const text = () => document.getElementById('win_Mission_txt')!;

beforeEach(() => {
  back_to_load_values();
  vi.clearAllMocks();
  requests.length = 0;
  Object.assign(operations, calls);
  document.body.innerHTML = war_simple_page;
  const state = { android: true, initialized: true, inserted: true, firstbattle: 2, btype: 86, lang: 1 };
  Object.assign(battle, state, { player: -1, warid: -1, obj: { 1: acting() }, keys: { 17: true } });
});

test('the first battle greets the player when the first own turn comes, once', () => {
  commandsproc();
  expect(header()).toBe('');
  battle.activeobj = 1;
  commandsproc();
  commandsproc();
  expect(header()).toBe('Welcome to the world of heroes!');
  expect(text().querySelector('b')).not.toBeNull();
  expect(requests.map(({ address }) => address.replace(/rand=.*/, ''))).toEqual([
    'battle.php?reg_anim_finish=1&pl_id=-1&warid=-1&',
  ]);
  expect(battle.buttons_visible.wait_button).toBe(0);
  expect(calcComs).toHaveBeenCalledTimes(3);
});

test('the second battle names its task, also when nothing is reported of the first; a pause holds only the records', () => {
  Object.assign(battle, { btype: 87, activeobj: 1, gpause: true, lang: 0, no_reg_stat: true });
  text().style.fontSize = '65%';
  commandsproc();
  expect(header()).toBe('Задание: захватить шахту');
  expect(text().style.fontSize).toBe('');
  expect(requests[0].address).toContain('?reg_loaded=2&');
  expect(calcComs).not.toHaveBeenCalled();
});

test('the end of the second battle is told when all has been played and no other task is open', () => {
  Object.assign(battle, { btype: 87, activeobj: 1 });
  commandsproc();
  const task = header();
  const told_at = (state: Partial<typeof battle>) => {
    Object.assign(battle, state);
    commandsproc();
    return header() !== task;
  };
  expect(told_at({ finished: true, completed: true })).toBe(false);
  hide_button('win_Mission');
  expect(told_at({ completed: false })).toBe(false);
  expect(told_at({ completed: true })).toBe(true);
  expect(battle.continue_reg).toBe(true); // the window's button leads to the registration
});

test.each([
  { demomode: false, acts: {}, hints: [2, 3, 4] },
  { demomode: false, acts: { shooter: 1 }, hints: [2, 3, 6] },
  { demomode: false, acts: { hero: 1, shooter: 1 }, hints: [2, 3, 5] },
  { demomode: true, acts: {}, hints: [2] },
  { demomode: true, acts: { hero: 1 }, hints: [2, 5] },
  { demomode: false, finished: true, acts: {}, hints: [] },
])("hints in a beginner's battle: $acts, demonstration $demomode, over $finished", (given) => {
  const { acts, hints, ...state } = given;
  Object.assign(battle, { ...state, firstbattle: 1, btype: 0, activeobj: 1, obj: { 1: acting(acts) } });
  const shown: number[] = [];
  for (let call = 0; call < 8; call++) {
    const before = [...battle.showed_hint];
    commandsproc();
    shown.push(...battle.showed_hint.flatMap((is_shown, hint) => (is_shown && !before[hint] ? [hint] : [])));
    commandsproc(); // nothing new opens over an open window
    hide_button('win_Mission');
  }
  expect(shown).toEqual(hints);
});

test('the keys are read in every fourth call, never on touch screens', () => {
  for (let call = 0; call < 8; call++) commandsproc();
  expect(calls.onMouseMoveFlash).not.toHaveBeenCalled();
  battle.android = false;
  for (let call = 0; call < 8; call++) commandsproc();
  expect(calls.onMouseMoveFlash).toHaveBeenCalledTimes(2);
  expect(battle).toMatchObject({ shiftdown: false, ctrldown: true });
});

test('only the web site asks for sounds, and not in a tutorial battle', () => {
  Object.assign(battle, { soundeff: -1 });
  commandsproc();
  battle.btype = 0;
  shell.kdv_app_client = false;
  commandsproc();
  expect(calls.show_sound_dialog).toHaveBeenCalledTimes(1);
  shell.kdv_app_client = true;
  commandsproc();
  expect(battle.soundeff).toBe(1);
});
