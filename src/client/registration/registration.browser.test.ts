import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import start_page from '../../../index.html?raw';
import { type FakeRequest, start_fake_server } from '../../battle/server/fake_server.ts';
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { take_fake_phone } from '../fake_phone.ts';
import { handle_site_window } from '../site_window/opening.ts';
import { site_window_handlers } from '../site_window/window_events.ts';
import { show_registration } from './open_registration.ts';

let requests: FakeRequest[];

const element = (id: string) => document.getElementById(id)!;
const asked_for = (page: string) => requests.filter(({ address }) => address.includes(page));

beforeEach(() => {
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  Object.assign(shell, { kdv_client_domain: 'https://site.test/', client_lang: 1, client_android: false });
  take_fake_phone({ platform: 'ios' });
  handle_site_window(site_window_handlers);
  requests = start_fake_server();
});

afterEach(() => vi.useRealTimers());

/** Opens a new registration page, enters a good name and presses Play. */
function register(name: string) {
  show_registration();
  hand_out_data();
  enter(name);
  element('btn_reg').click();
}

function hand_out_data() {
  const headers = { kdv_reg_ex: '1+1', kdv_reg_idr: `id${asked_for('regwar.php').length}` };
  asked_for('regwar.php').at(-1)!.answer('data is ready!', { headers });
}

function enter(name: string) {
  (element('nickname') as HTMLInputElement).value = name;
  element('nickname').dispatchEvent(new Event('input'));
  asked_for('checkusername.php').at(-1)!.answer(' <b>OK</b>');
}

test('a late refusal of an earlier registration does not disturb the next one', () => {
  register('Ann');
  register('Bob');
  const [ann, bob] = asked_for('reg2.php');
  expect(bob.body).toContain('nickname=Bob');
  ann.answer('{"ok":0}');
  expect(element('div_nick').textContent).not.toContain('could not');
  bob.answer('{"ok":1,"pl_id":7,"pl_nik":"Bob","token":"a","token_id":"1"}');
  expect(localStorage.getItem('kdv_client_players')).toContain('"nick":"Bob"');
});

test('after a refusal the player is told, and tries again with new data and a name checked anew', () => {
  register('Ann');
  asked_for('reg2.php')[0].answer('{"ok":0}');
  expect(element('div_nick').textContent).toBe('The character could not be created. Please try again.');
  asked_for('checkusername.php').at(-1)!.answer('<b>Ann</b> is taken');
  expect(element('div_nick').textContent).toBe('Ann is taken');

  enter('Anna');
  element('btn_reg').click(); // before the new data have come
  expect([asked_for('reg2.php').length, asked_for('regwar.php').length]).toEqual([1, 2]);
  hand_out_data();
  element('btn_reg').click();
  expect(asked_for('reg2.php')[1].body).toMatch(/idr=id2&nickname=Anna/);
});

test('a random name takes the place of the name in the field, unless the player has changed it meanwhile', () => {
  show_registration();
  enter('Ann');
  const name_after = (meanwhile: () => void) => {
    element('btn_RandName').dispatchEvent(new MouseEvent('mouseup'));
    meanwhile();
    asked_for('kdv_nick_gen.php').at(-1)!.answer('random_nick:Beldric 7');
    return (element('nickname') as HTMLInputElement).value;
  };
  expect(name_after(() => enter('Anna'))).toBe('Anna');
  expect(name_after(() => {})).toBe('Beldric 7');
});

test('a random name that does not come takes no answer away from the name in the field', () => {
  show_registration();
  (element('nickname') as HTMLInputElement).value = 'Ann of Arn';
  element('nickname').dispatchEvent(new Event('input'));
  element('btn_RandName').dispatchEvent(new MouseEvent('mouseup'));
  asked_for('kdv_nick_gen.php')[0].fail();
  asked_for('checkusername.php')[0].answer(' <b>OK</b>');
  expect(element('div_nick').textContent).toContain('Nice nickname');
});

test('Play does not register again while the site opens', () => {
  register('Ann');
  site_window_handlers.load_error('', -2); // so the site needs a new window
  asked_for('reg2.php')[0].answer('{"ok":1,"pl_id":7,"pl_nik":"Ann","token":"a","token_id":"1"}');
  element('btn_reg').click();
  expect(asked_for('reg2.php')).toHaveLength(1);
});

test('a name that the player changes during the Google sign-in is not registered', async () => {
  shell.client_android = true;
  let sign_in = (_token: string) => {};
  vi.spyOn(phone, 'google_sign_in').mockReturnValue(
    new Promise((resolve) => {
      sign_in = resolve;
    }),
  );
  register('Ann');
  (element('nickname') as HTMLInputElement).value = 'Ann of';
  element('nickname').dispatchEvent(new Event('input'));
  sign_in('token');
  await new Promise((done) => setTimeout(done)); // the app takes it
  expect(asked_for('reg2.php')).toEqual([]);
});

test('Enter plays, and does not hide why the registration failed', () => {
  show_registration();
  hand_out_data();
  enter('Ann');
  const send_key = (type: string) =>
    element('nickname').dispatchEvent(new KeyboardEvent(type, { key: 'Enter' }));
  send_key('keydown');
  (element('myForm') as HTMLFormElement).requestSubmit();
  asked_for('reg2.php')[0].answer('', { status: 500 });
  send_key('keyup');
  expect(element('div_nick').textContent).toBe('Server connection error. Please try again');
});

test('when no answer comes Play sends again, and the first answer still brings its character', () => {
  vi.useFakeTimers();
  register('Ann');
  vi.advanceTimersByTime(15_000);
  expect(element('div_nick').textContent).toBe('Server connection error. Please try again');
  element('btn_reg').click();
  const [first, second] = asked_for('reg2.php');
  expect(second.body).toContain('nickname=Ann');
  first.answer('{"ok":1,"pl_id":8,"pl_nik":"Ann","token":"a","token_id":"1"}');
  expect(localStorage.getItem('kdv_client_players')).toContain('"id":8');
});

test('a name that the site was not heard about is asked about again by Play', () => {
  vi.useFakeTimers();
  show_registration();
  (element('nickname') as HTMLInputElement).value = 'Ann';
  element('nickname').dispatchEvent(new Event('input'));
  vi.advanceTimersByTime(15_000);
  expect(element('div_nick').textContent).toBe('Server connection error. Please try again');
  element('btn_reg').click();
  asked_for('checkusername.php')[1].answer(' <b>OK</b>');
  expect(element('div_nick').textContent).toContain('Nice nickname');
});
