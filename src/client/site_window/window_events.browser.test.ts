import { beforeEach, expect, test, vi } from 'vitest';
import start_page from '../../../index.html?raw';
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { take_fake_phone } from '../fake_phone.ts';
import { client_reset_login_view } from '../login/login_view.ts';
import { save_and_log_in } from '../login/site_login.ts';
import { client_continue_game_click, error_button_click } from '../main_menu.ts';
import { client_hide_all_and_show, kdv_show_main_menu } from '../screens.ts';
import { btn_change_account2, client_set_lang2, settings_button_click } from '../settings_screen.ts';
import { client, make_client_state } from '../state.ts';
import { handle_site_window, InAppBrowser_start, load_site_cache } from './opening.ts';
import { site_window_handlers } from './window_events.ts';

const site = 'https://www.s.example/';
const other_site = 'https://www.e.example/';

const shown_screens = () =>
  [...document.querySelectorAll<HTMLElement>('.client_screen')]
    .filter(({ hidden }) => !hidden)
    .map(({ id }) => id);

/** Opens the site's window, and has the site's page load and show. */
function open_site(platform = 'android') {
  const phone = take_fake_phone({ platform });
  shell.client_android = platform === 'android';
  InAppBrowser_start(`${site}home.php`, 'awaited');
  const [window] = phone.windows;
  window.load_start(`${site}home.php`);
  window.load_stop(`${site}home.php`);
  expect([window.shown, shown_screens()]).toEqual([true, []]);
  return { ...phone, window };
}

const login_of_ann = { pl_id: 7, pl_nik: 'Ann', token: 'secret', token_id: '1' };

/** Returns the app's page with the login form, which a window has opened. */
const login_form = ({ address }: { address: string }) => atob(address.split(',')[1]);

/** Makes Ann the current character, whom the app can log in by itself. */
function save_ann() {
  client.kdv_current_player_id = 7;
  client.kdv_client_players = [{ id: 7, nick: 'Ann', blocked: 0, token: 'secret', token_id: '1' }];
}

beforeEach(() => {
  vi.useFakeTimers();
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  config.sites = { russian: site, english: other_site, mirror: 'https://m.e.example/' };
  Object.assign(client, make_client_state());
  shell.kdv_client_domain = site;
  shell.client_lang = 0;
  handle_site_window(site_window_handlers);
});

test('Android: commands and places outside are dropped before they load', () => {
  const { window, opened_outside } = open_site();
  const load = vi.fn();
  window.before_load(`${site}map.php`, load);
  window.before_load(`${site}home.php?app_rate_it`, load);
  window.load_start(`${site}home.php?app_rate_it`);
  expect(load).toHaveBeenCalledTimes(2);
  window.before_load('https://other.example/', load);
  expect(opened_outside).toEqual([config.store_page, 'https://other.example/']);

  window.before_load(`${site}home.php?go_main_menu`, load);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_main']]);
  expect(load).toHaveBeenCalledTimes(2);
});

test('switching the account closes the window without showing the main menu', () => {
  const { window } = open_site();
  window.before_load(`${site}home.php?app_switch_account`, vi.fn());
  window.exit();
  expect([window.closed, shown_screens()]).toEqual([true, ['client_login']]);
});

test.each([
  ['android', true],
  ['ios', false],
])("%s: the window has none of a browser's controls", (platform, overscroll) => {
  const { window } = open_site(platform);
  expect(window.options).toEqual({
    full_screen: false,
    address_bar: false,
    toolbar: false,
    zoom: true,
    viewport_scaling: true,
    overscroll,
  });
});

test('a page that is still loading does not follow the player to the main menu', () => {
  const { window } = open_site();
  client.kdv_client_registered = 1;
  window.load_start(`${site}map.php`);
  kdv_show_main_menu();
  window.load_stop(`${site}map.php`);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_main']]);
  client_continue_game_click();
  expect([window.shown, shown_screens()]).toEqual([true, []]);
  window.load_start(`${site}home.php`);
  window.load_error(`${site}home.php`, -2);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_error']]);
  window.load_start(`${site}home.php`);
  expect([window.shown, shown_screens()]).toEqual([true, []]);
  vi.advanceTimersByTime(60_000);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_error']]);
});

test('pressing "Continue" again does not make a slow site start anew', () => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.exit();
  client_continue_game_click();
  vi.advanceTimersByTime(3000);
  client_continue_game_click();
  vi.advanceTimersByTime(3000);
  expect(windows).toHaveLength(2);
});

test.each([500, 1500])('"Continue" %d ms after a change of language still leads to the new site', (pause) => {
  const { window, windows } = open_site();
  Object.assign(client, { kdv_client_registered: 1, kdv_client_logined: true });
  client_set_lang2();
  expect(window.closed).toBe(true);
  vi.advanceTimersByTime(pause);
  kdv_show_main_menu();
  client_continue_game_click();
  vi.advanceTimersByTime(1000);
  const last = windows.at(-1)!;
  expect(last.address).toBe(`${site}change_language.php?to=EN`);
  last.load_start(`${other_site}home.php`);
  last.load_stop(`${other_site}home.php`);
  expect([last.shown, shown_screens()]).toEqual([true, []]);
});

test('"Continue" does not open the store again for a player who has rated the game', () => {
  const { window, windows, opened_outside } = open_site();
  client.kdv_client_registered = 1;
  window.before_load(`${site}home.php?app_rate_it`, vi.fn());
  window.load_start(`${site}home.php?app_rate_it`);
  window.load_stop(`${site}home.php?app_rate_it`);
  window.before_load(`${site}home.php?go_main_menu`, vi.fn());
  client_continue_game_click();
  vi.advanceTimersByTime(1000);
  windows[1].load_start(windows[1].address);
  expect(opened_outside).toEqual([config.store_page]);
});

test('a site that loads slowly does not close the settings opened meanwhile', () => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.exit();
  client_continue_game_click();
  settings_button_click();
  windows[1].load_start(`${site}home.php`);
  windows[1].load_stop(`${site}home.php`);
  expect([windows[1].shown, shown_screens()]).toEqual([false, ['client_settings']]);
});

test('a login that is answered late leaves the player in the battle that he has begun meanwhile', () => {
  const { window, windows } = open_site();
  window.exit();
  client_hide_all_and_show('client_war');
  save_and_log_in(login_of_ann);
  windows[1].load_stop(windows[1].address);
  windows[1].load_stop(`${site}home.php`);
  expect([windows[1].shown, shown_screens()]).toEqual([false, ['client_war']]);
});

test('a login that the site asks for behind another screen stays there until "Continue"', async () => {
  const { window } = open_site();
  client.kdv_client_registered = 1;
  save_ann();
  window.load_start(`${site}change_language.php?to=EN`);
  settings_button_click();
  window.load_start(`${other_site}home.php`);
  await vi.advanceTimersByTimeAsync(0);
  window.load_start(`${site}login.php`);
  window.load_stop(`${site}home.php`);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_settings']]);
  client_continue_game_click();
  expect([window.shown, shown_screens()]).toEqual([true, []]);
});

test('a login that the site asks for after "Continue" ends on the site', async () => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  save_ann();
  window.exit();
  client_continue_game_click();
  windows[1].load_start(`${other_site}home.php`);
  await vi.advanceTimersByTimeAsync(0);
  windows[1].load_start(`${site}login.php`);
  windows[1].load_stop(`${site}home.php`);
  expect([windows[1].shown, shown_screens()]).toEqual([true, []]);
});

test('iOS: a site that sends the player elsewhere even after a login is opened outside only once', async () => {
  const { window, windows, opened_outside } = open_site('ios');
  save_ann();
  window.load_start(`${other_site}home.php`);
  window.load_start(`${site}login.php`);
  await vi.advanceTimersByTimeAsync(0);
  window.load_start(`${other_site}home.php`);
  vi.advanceTimersByTime(3000);
  expect([windows.length, opened_outside.length, shown_screens()]).toEqual([1, 1, ['client_main']]);
});

test('after a login that was cut short, the player is logged in again', async () => {
  const { window, windows, opened_outside } = open_site();
  client.kdv_client_registered = 1;
  window.exit();
  save_and_log_in(login_of_ann);
  btn_change_account2();
  kdv_show_main_menu();
  client_continue_game_click();
  vi.advanceTimersByTime(1000);
  windows[2].load_start(`${other_site}home.php`);
  await vi.advanceTimersByTimeAsync(0);
  expect([opened_outside, windows[2].scripts.length]).toEqual([[], 2]);
});

test('"Continue" waits for a slow login, which a change of language has moved to the new site', () => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.exit();
  save_and_log_in(login_of_ann);
  windows[1].load_start(windows[1].address);
  kdv_show_main_menu();
  client_set_lang2();
  windows[1].load_start(`${site}login.php`);
  client_continue_game_click();
  vi.advanceTimersByTime(2000);
  expect(login_form(windows[2])).toContain(`${other_site}login.php`);
  windows[2].load_stop(windows[2].address);
  windows[2].load_stop(`${other_site}home.php`);
  expect([windows.length, windows[2].shown, shown_screens()]).toEqual([3, true, []]);
});

test.each([
  ['the connection error', () => {}, error_button_click],
  ['"Continue"', kdv_show_main_menu, client_continue_game_click],
])('%s repeats a login that has failed', (_, leave, go_on) => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.exit();
  client_hide_all_and_show('client_loader');
  save_and_log_in(login_of_ann);
  client_reset_login_view(); // the player has pressed "Add account" meanwhile
  windows[1].load_error(`${site}login.php`, -2);
  windows[1].load_stop(`${site}login.php`); // Android reports both
  expect(shown_screens()).toEqual(['client_error']);
  leave();
  go_on();
  vi.advanceTimersByTime(1000);
  expect(login_form(windows[2])).toContain('secret');
  windows[2].load_stop(windows[2].address);
  windows[2].load_stop(`${site}home.php`);
  expect([windows[2].shown, shown_screens()]).toEqual([true, []]);
});

test('a site that has forgotten the player behind another screen asks for a login at "Continue"', () => {
  const { window } = open_site();
  client.kdv_client_registered = 1;
  kdv_show_main_menu();
  window.load_start(`${site}login.php`);
  window.load_stop(`${site}login.php`);
  expect(shown_screens()).toEqual(['client_main']);
  client_continue_game_click();
  expect([window.closed, shown_screens()]).toEqual([true, ['client_login']]);
});

test('going back from the site to the page that fills its cache leads to the main menu, and "Continue" home', () => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.load_start(`${site}kdv_cache_load.php?step=2`);
  window.load_stop(`${site}kdv_cache_load.php?step=2`);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_main']]);
  client_continue_game_click();
  window.exit();
  vi.advanceTimersByTime(1000);
  expect(windows[1].address).toContain(`${site}home.php?app_ver=`);
});

test('iOS: a place outside leaves a new window on the page before; the old one counts no more', () => {
  const { window, windows, opened_outside } = open_site('ios');
  window.load_start('https://other.example/');
  expect(opened_outside).toEqual(['https://other.example/']);
  expect(windows[1].address).toBe(`${site}home.php`);
  window.load_error('https://other.example/', -1);
  window.exit();
  expect(shown_screens()).toEqual(['client_loader']);
});

test("another edition's home page logs the current character in again, but only once", () => {
  const { window, opened_outside } = open_site();
  save_ann();
  window.load_start(`${other_site}home.php`);
  expect(window.scripts[0]).toContain('value=\\"secret\\"');

  const { length } = window.scripts;
  window.load_start(`${site}login.php`);
  window.load_start(`${other_site}home.php`);
  expect(opened_outside, 'where a login leads, the next would lead as well').toEqual([
    `${other_site}home.php`,
  ]);
  expect(window.scripts).toHaveLength(length);
});

test('a page of another host never shows in the window, nor does it get the login', async () => {
  const { window, windows, opened_outside } = open_site();
  save_ann();
  window.before_load('https://friend.example/', vi.fn());
  window.load_start(`${site}map.php`);
  window.load_start('https://evil.example/pay'); // a posted form
  window.load_stop(`${site}map.php`);
  expect([window.shown, shown_screens()]).toEqual([false, ['client_loader']]);
  window.load_start('data:text/html;base64,PGI+'); // opened by that page
  window.load_stop('data:text/html;base64,PGI+');
  expect([window.shown, shown_screens()]).toEqual([false, ['client_main']]);
  expect(opened_outside).toEqual(['https://friend.example/', 'https://evil.example/pay']);
  window.load_start(`${other_site}home.php`);
  await vi.advanceTimersByTimeAsync(1000);
  expect(window.scripts.join()).not.toContain('secret');
  expect(login_form(windows[1])).toContain('secret');
});

test.each([
  ['"Continue"', kdv_show_main_menu, client_continue_game_click],
  ['the connection error', () => vi.advanceTimersByTime(60_000), error_button_click],
])('%s takes a new window where a page of another host has stayed', (_, leave, go_on) => {
  const { window, windows } = open_site();
  client.kdv_client_registered = 1;
  window.load_start('https://pay.example/');
  window.load_stop('https://pay.example/');
  leave();
  expect(shown_screens()).not.toEqual([]);
  go_on();
  expect([window.shown, window.closed]).toEqual([false, true]);
  vi.advanceTimersByTime(1000);
  expect(windows[1].address).toBe(`${site}home.php`);
});

test.each([
  ['android', 'opens', 1],
  ['ios', 'opens', 1],
  ['android', 'is open', 2],
  ['ios', 'is open', 2],
])('%s: a site that sends everybody to another host while it %s soon gives up', (platform, when, times) => {
  const { window, windows, opened_outside } = open_site(platform);
  client.kdv_client_registered = 1;
  if (when === 'opens') {
    window.exit();
    client_continue_game_click();
  }
  for (let i = 0; i < 9; i++) {
    windows.at(-1)!.load_start(`${site}home.php`);
    windows.at(-1)!.load_start('https://closed.example/');
    vi.advanceTimersByTime(1000);
  }
  expect([opened_outside.length, shown_screens()]).toEqual([times, ['client_main']]);
});

test.each([
  ['android', 'before_load'],
  ['android', 'load_start'],
  ['ios', 'load_start'],
] as const)('%s: a page that is loaded ahead never opens outside (%s)', (platform, event) => {
  const { windows, opened_outside } = take_fake_phone({ platform });
  client_hide_all_and_show('client_register');
  InAppBrowser_start(`${site}kdv_cache_load.php`, 'hidden');
  windows[0][event]('https://closed.example/', vi.fn());
  expect([opened_outside, shown_screens()]).toEqual([[], ['client_register']]);
});

test('a changed full-screen setting opens a new window after a pause', () => {
  const { window, windows } = open_site();
  client.kdv_client_fullscreen = true;
  InAppBrowser_start(`${site}map.php`, 'awaited');
  expect(window.closed).toBe(true);
  window.exit();
  vi.advanceTimersByTime(999);
  expect(windows).toHaveLength(1);
  vi.advanceTimersByTime(1);
  expect(windows[1]).toMatchObject({ address: `${site}map.php`, options: { full_screen: true } });
});

/** Brings the app to the point where the site has registered Ann and her first login has been posted in the window. */
async function register_ann() {
  const { window, windows } = open_site();
  client.kdv_client_check_register = 2;
  save_and_log_in(login_of_ann);
  await vi.advanceTimersByTimeAsync(0);
  return { window, windows };
}

test('a new character that the site lets in counts as registered', async () => {
  const { window } = await register_ann();
  window.load_stop(`${site}kdv_cache_load.php?step=2`);
  expect(client.kdv_client_registered).toBe(-1);
  window.load_stop(`${site}home.php`);
  expect([client.kdv_client_registered, shown_screens()]).toEqual([1, []]);
});

test("another edition's home page stays in the window after a login there", async () => {
  const { window, opened_outside } = open_site();
  save_and_log_in(login_of_ann);
  await vi.advanceTimersByTimeAsync(0);
  window.load_start(`${site}login.php`);
  window.load_stop(`${site}home.php`);
  window.load_start(`${other_site}home.php`);
  expect(opened_outside).toEqual([]);
});

test('an error page in place of a new character: its login is tried again, then left to the player', async () => {
  const { window } = await register_ann();
  window.load_start(`${site}login.php`);
  window.load_stop(`${site}login.php`);
  await vi.advanceTimersByTimeAsync(0);
  // Two logins: each inserts a page that contains the call, and then makes the call itself
  expect(window.scripts.filter((script) => script.includes('submit()'))).toHaveLength(4);
  expect([window.shown, shown_screens()]).toEqual([true, []]);
  window.load_start(`${site}login.php`);
  window.load_stop(`${site}login.php`);
  expect(shown_screens()).toEqual(['client_login']);
  expect(document.getElementById('my_player_select')!.textContent).toBe('Ann');
});

test('a new character that the site refuses does not call the player away from another screen', async () => {
  const { window } = await register_ann();
  settings_button_click();
  window.load_stop(`${site}login.php`);
  window.load_stop(`${site}login.php`);
  expect(shown_screens()).toEqual(['client_settings']);
});

test.each([
  ['a newcomer', -1],
  ['a player with an older character', 1],
])('"Continue" lets the new character of %s in after he has closed the slow site', async (_, registered) => {
  const { window, windows } = await register_ann();
  client.kdv_client_registered = registered;
  window.exit();
  client_continue_game_click();
  expect(login_form(windows[1])).toContain('secret');
  windows[1].load_stop(windows[1].address);
  windows[1].load_stop(`${site}home.php`);
  expect([windows[1].shown, shown_screens()]).toEqual([true, []]);
});

test('"Continue" waits for the first login of a new character', async () => {
  const { window } = await register_ann();
  kdv_show_main_menu();
  client_continue_game_click();
  window.load_stop(`${site}home.php`);
  expect([window.shown, shown_screens()]).toEqual([true, []]);
});

test('a page that is loaded ahead does not take the place of a login', async () => {
  const { window } = await register_ann();
  const { length } = window.scripts;
  load_site_cache();
  expect(window.scripts).toHaveLength(length);
});

test('a login in the open window that brings no page is given up', async () => {
  await register_ann();
  vi.advanceTimersByTime(29_000);
  expect(shown_screens()).toEqual([]);
  vi.advanceTimersByTime(1000);
  expect(shown_screens()).toEqual(['client_error']);
});
