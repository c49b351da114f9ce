import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import start_page from '../../../index.html?raw';
import { type FakeRequest, start_fake_server } from '../../battle/server/fake_server.ts';
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { take_fake_phone } from '../fake_phone.ts';
import { handle_site_window } from '../site_window/opening.ts';
import { site_window_handlers } from '../site_window/window_events.ts';
import { client, make_client_state } from '../state.ts';
import { login_init } from './login_screen.ts';

let requests: FakeRequest[];

const element = (id: string) => document.getElementById(id)!;
const press = (id: string) => element(id).dispatchEvent(new MouseEvent('mouseup'));

beforeEach(() => {
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  Object.assign(shell, { kdv_client_domain: 'https://site.test/', client_lang: 1, client_android: true });
  Object.assign(client, make_client_state());
  client.kdv_client_players = [{ id: 7, nick: 'Ann', blocked: 0, token: 'a', token_id: '1' }];
  take_fake_phone();
  handle_site_window(site_window_handlers);
  requests = start_fake_server();
  login_init();
  press('btn_add_account');
});

// An open request would keep the next test from logging in.
afterEach(() => {
  for (const request of requests) request.fail();
});

test.each(['before', 'after'])(
  'a saved character chosen %s a picture code has come logs in without it',
  (when) => {
    (element('login_name') as HTMLInputElement).value = 'Bob';
    (element('login_password') as HTMLInputElement).value = 'secret';
    press('btn_login');
    if (when === 'before') press('btn_change_account');
    requests[0].answer('{"error":1,"captcha":"code.php"}');
    if (when === 'after') {
      expect(element('login_code_field').hidden).toBe(false);
      press('btn_change_account');
    }
    element('login_code_image_src').dispatchEvent(new Event('load'));
    press('btn_login');
    expect(requests[1]?.body).toContain('silent_check_token');
  },
);

const google_list = '{"reply":"list","list":[{"nick":"Eve","level":3,"id":9,"blocked":0}]}';

test('a second press on the Google login does not wipe away the chosen character', async () => {
  let give_second = (_token: string) => {};
  const second = new Promise<string>((resolve) => {
    give_second = resolve;
  });
  vi.spyOn(phone, 'google_sign_in').mockResolvedValueOnce('first').mockReturnValue(second);
  press('google_login');
  press('google_login');
  await expect.poll(() => requests.length).toBe(1);
  requests[0].answer(google_list);
  element('google_player_select').querySelector('button')!.click();
  give_second('second');
  await new Promise((done) => setTimeout(done)); // the app takes it
  press('btn_login');
  expect(requests.map(({ body }) => /&token=(\w+).*?(pl_id=9)?$/.exec(body!)?.slice(1))).toEqual([
    ['first', undefined],
    ['first', 'pl_id=9'],
  ]);
});

test('a late list of Google characters leaves the saved characters on the screen', async () => {
  vi.spyOn(phone, 'google_sign_in').mockResolvedValue('token');
  press('google_login');
  await expect.poll(() => requests.length).toBe(1);
  press('btn_change_account');
  requests[0].answer(google_list);
  press('btn_login');
  expect(requests[1].body).toContain('pl_id=7');
});

test('pressing a login button again does not begin a slow login anew', async () => {
  client.kdv_client_registered = 1;
  vi.spyOn(phone, 'google_sign_in').mockResolvedValue('token');
  press('google_login');
  await expect.poll(() => requests.length).toBe(1);
  press('google_login');
  await new Promise((done) => setTimeout(done)); // the phone signs in again
  expect(requests).toHaveLength(1);

  press('btn_change_account');
  press('btn_login');
  requests[1].answer('{"error":0,"ok":1,"pl_id":7,"pl_nik":"Ann","token":"a","token_id":"1"}');
  press('btn_login');
  expect(requests).toHaveLength(2);
});

test('while the site opens for one name, the player can still log in with another', () => {
  client.kdv_client_registered = 1;
  const log_in_as = (name: string) => {
    (element('login_name') as HTMLInputElement).value = name;
    (element('login_password') as HTMLInputElement).value = 'secret';
    press('btn_login');
  };
  log_in_as('Ann');
  requests[0].answer('{"error":0,"ok":1,"pl_id":7,"pl_nik":"Ann","token":"a","token_id":"1"}');
  log_in_as('Ann');
  expect(requests).toHaveLength(1);
  log_in_as('Bob');
  expect(requests[1]?.body).toContain('login=Bob');
});
