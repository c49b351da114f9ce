// Tests the controls of the site's battle page by pressing them as a player does.
import { beforeEach, expect, test, vi } from 'vitest';
import { getCookie, setCookies } from '../battle/page/cookies.ts';
import { start_fake_server } from '../battle/server/fake_server.ts';
import { loader } from '../battle/server/orders.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { preload_music, stop_music } from '../engine/sound/music.ts';
import type { Ground } from '../field/ground/ground.ts';
import { scene } from '../field/scene.ts';
import { key_down_event, key_up_event } from '../input/keys/key_events.ts';
import { add_stack, open_field } from '../turn_order/army_fixture.ts';
import { show_sound_dialog } from './dialog/yes_no_dialog.ts';
import { init_html_data } from './page_controls.ts';
import { check_timer } from './turn_timer.ts';

vi.mock('../engine/sound/music.ts', { spy: true });

const requests = start_fake_server();
const element = (id: string) => document.getElementById(id)!;
const is_shown = (id: string) => element(id).style.display !== 'none';
const check_box = (id: string) => element(id) as HTMLInputElement;

const release_at = (time: number) =>
  Object.defineProperty(new MouseEvent('mouseup', { bubbles: true }), 'timeStamp', { value: time });

let now = 0;

/**
 * Presses a control, a second after the last one. As in a browser, the release comes first and then the click, which
 * changes a check box.
 */
function press(id: string): void {
  now += 1000;
  element(id).dispatchEvent(release_at(now));
  element(id).click();
}

const hidden = ['win_dialog', 'win_Settings', 'log_panel', 'win_InfoHero', 'win_InfoCreature', 'timer'];
const buttons = [
  'win_dialog_button1',
  'win_dialog_button2',
  'btn_defeat',
  'defend_button',
  'btn_settings',
  'info_on',
  'info_off',
];
const rows = { soundon: 'sound_on', show_log: 'show_log', submit_hod: 'submit_hod' };

beforeEach(() => {
  open_field(9, 8);
  vi.mocked(preload_music).mockReset();
  vi.mocked(stop_music).mockClear();
  requests.length = 0;
  loader.loading = false;
  Object.assign(shell, { kdv_app_client: false, server_name: 's/', notch_width: 0 });
  document.body.innerHTML = [
    ...hidden.map((id) => `<div id="${id}" style="display: none"></div>`),
    ...buttons.map((id) => `<button id="${id}"></button>`),
    ...[1, 2, 3].map(
      (n) => `<button id="speed${n}_button" style="display: ${n > 1 ? 'none' : ''}"></button>`,
    ),
    ...Object.entries(rows).map(
      ([row, box]) => `<label id="${row}_settings"><input type="checkbox" id="${box}_checkbox"></label>`,
    ),
    '<p id="win_dialog_txt"></p><div id="submit_hod_settings_whole"></div><input type="range" musicvol_slider>',
  ].join('');
  Object.assign(battle, { android: false, lang: 1, player: 7, player2: 5 });
  init_html_data();
});

test('a second battle in the page binds nothing twice', () => {
  init_html_data();
  battle.animspeed_def2 = 6;
  const speeds = [1, 2, 3].map((button) => {
    press(`speed${button}_button`);
    return battle.animspeed_def;
  });
  expect(speeds).toEqual([12, 3, 6]);
});

test('a player is asked before the battle is given up; without an acting stack the question stays', () => {
  press('btn_defeat');
  expect(element('win_dialog').style.display).toBe('');
  expect(element('win_dialog_txt').textContent).toBe('Are you sure?');
  expect([1, 2].map((n) => element(`win_dialog_button${n}`).innerHTML)).toEqual([
    '<span>No</span>',
    '<span>Yes</span>',
  ]);
  press('win_dialog_button2');
  expect([requests.length, is_shown('win_dialog')]).toEqual([0, true]);
  battle.activeobj = add_stack().obj_index;
  press('win_dialog_button2');
  expect(requests[0].address).toContain('&finishbattle=1');
  expect(is_shown('win_dialog')).toBe(false);
});

test('a double click on "Defend" commands one stack, and steady clicking the next one, too', () => {
  Object.assign(battle, { activeobj: add_stack().obj_index, completed: true });
  const orders_after = (time: number) => {
    element('defend_button').dispatchEvent(release_at(time));
    return requests.length;
  };
  loader.loading = true;
  expect(orders_after(1000), 'refused, because another order is out').toBe(0);
  loader.loading = false;
  expect(orders_after(1100)).toBe(1);
  loader.loading = false; // the next stack's turn has come up
  expect([1300, 1450, 1600].map(orders_after)).toEqual([1, 1, 2]);
});

test.each([
  ['no', 1, 0, stop_music],
  ['yes', 2, 1, preload_music],
])('sounds: %s is done, stored and told to the server', (_, button, soundeff, music) => {
  battle.soundeff = -1;
  show_sound_dialog();
  const question = element('win_dialog_txt').firstChild;
  show_sound_dialog(); // as every tick does
  expect(element('win_dialog_txt').firstChild).toBe(question);
  press(`win_dialog_button${button}`);
  expect(battle.soundeff).toBe(soundeff);
  expect(music).toHaveBeenCalledOnce();
  expect(requests[0]).toMatchObject({ address: 'set_sound.php', body: `issound=${soundeff === 1}` });
  expect(getCookie('combat_sound_on')).toBe(soundeff ? 'true' : 0);
});

test('the settings window shows the preferences, and each change holds at once and later', () => {
  Object.assign(battle, { music_volume: 30, show_log: true });
  press('btn_settings');
  expect(is_shown('win_Settings')).toBe(true);
  expect(check_box('show_log_checkbox').checked).toBe(true);
  expect(document.querySelector<HTMLInputElement>('[musicvol_slider]')!.value).toBe('30');
  expect(is_shown('submit_hod_settings_whole')).toBe(false); // only a touch can be confirmed
  press('show_log_settings');
  expect([battle.show_log, check_box('show_log_checkbox').checked]).toEqual([false, false]);
  expect(getCookie('combat_show_log')).toBe(0);
  check_box('show_log_checkbox').click(); // as Space does, without a release
  expect([battle.show_log, check_box('show_log_checkbox').checked]).toEqual([true, true]);
  press('btn_settings');
  expect(is_shown('win_Settings')).toBe(false);
  setCookies('combat_show_log', '', -1);
});

test('a stored wish for the full screen is served first, and nothing opens while the battle loads', () => {
  const fill = vi.spyOn(document.documentElement, 'requestFullscreen').mockResolvedValue();
  battle.set_fullscreen = true;
  press('btn_settings');
  expect(fill).toHaveBeenCalledOnce();
  battle.buttons_visible.win_Loader = 1;
  press('btn_settings');
  expect(is_shown('win_Settings')).toBe(false);
});

test('the information mode closes an open window before it begins', () => {
  Object.assign(battle.buttons_visible, { win_InfoCreature: 1, win_InfoHero: 1 });
  press('info_on');
  expect(battle.buttons_visible).toMatchObject({ win_InfoCreature: 1, win_InfoHero: 0 });
  press('info_on');
  press('info_on');
  expect([battle.info_button, is_shown('info_off'), is_shown('info_on')]).toEqual([true, true, false]);
  press('info_off');
  expect([battle.info_button, battle.buttons_visible.win_InfoCreature]).toEqual([false, 0]);
});

test('a button that ends the Shift mode wins over the key that is still held', () => {
  const shift = new KeyboardEvent('keydown', { keyCode: 16 });
  battle.shift_ok = true;
  key_down_event(shift);
  expect(battle.shift_button).toBe(true);
  document.body.innerHTML += '<button id="shift_off"></button>';
  init_html_data();
  press('shift_off');
  key_down_event(shift); // the key repeats
  expect(battle.shift_button).toBe(false);
  key_up_event(shift);
  key_down_event(shift);
  expect(battle.shift_button).toBe(true);
});

test('a capital letter in the chat leaves the Shift mode as the player has set it', () => {
  Object.assign(battle, { shift_ok: true, shift_button: true, chatfocus: true });
  key_down_event(new KeyboardEvent('keydown', { keyCode: 16 }));
  key_up_event(new KeyboardEvent('keyup', { keyCode: 16 }));
  expect(battle.shift_button).toBe(true);
});

test('a key pressed together with Cmd counts as up once Cmd is let go', () => {
  const c = 67;
  key_down_event(new KeyboardEvent('keydown', { keyCode: c, metaKey: true }));
  key_up_event(new KeyboardEvent('keyup', { key: 'Meta', keyCode: 91 })); // a Mac reports no release of C
  expect(battle.keys[c]).toBe(false);
});

test('the seconds of a turn count down to 0, unless there is no limit', () => {
  scene.ground = { inited_ground: true } as Ground;
  const after = (seconds: number, state: Partial<typeof battle> = {}) => {
    Object.assign(battle, { total_time: 30, count_time: 0, demomode: false }, state);
    check_timer(seconds * 1000 + 999);
    return element('timer').textContent;
  };
  expect([after(0), after(12), after(50)]).toEqual(['30', '18', '0']);
  expect(is_shown('timer')).toBe(true);
  expect([after(1, { total_time: 950 }), after(1, { total_time: 949 })]).toEqual(['0', '948']);
  expect([after(1, { total_time: 100, demomode: true })]).toEqual(['948']);
});
