import { beforeEach, expect, test, vi } from 'vitest';
import { setCookies } from '../battle/page/cookies.ts';
import { take_fake_phone } from './fake_phone.ts';
import { client_add_player, client_get_players } from './login/saved_characters.ts';
import { client_getCookie, client_setCookies } from './settings_store.ts';
import { client } from './state.ts';

const list = 'kdv_client_players';

beforeEach(() => {
  localStorage.clear();
  take_fake_phone();
});

test('a setting reads back from either copy; false reads as 0', () => {
  client_setCookies('kdv_client_fullscreen', false);
  expect(client_getCookie('kdv_client_fullscreen')).toBe(0);
  client_setCookies('kdv_client_lang', '50%; yes');
  expect(client_getCookie('kdv_client_lang')).toBe('50%; yes');
  localStorage.setItem('kdv_client_lang', '');
  expect(client_getCookie('kdv_client_lang')).toBe('50%; yes');
  expect(client_getCookie('kdv_alt_server')).toBeUndefined();
});

test('a setting is kept when the phone has no memory left for the local store', () => {
  client_setCookies('kdv_client_lang', 1);
  const write = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  client_setCookies('kdv_client_lang', 2);
  write.mockRestore();
  expect(client_getCookie('kdv_client_lang')).toBe('2');
});

test('a character takes the place of its old record; a record without a token is not stored', async () => {
  localStorage.setItem(
    list,
    '[{"id":"5","nick":"Ann","token":"a","token_id":1},{"id":6,"nick":"Bob","token":""}]',
  );
  await client_get_players();
  client_add_player(5, 'Anna', 'b', '2');
  expect(localStorage.getItem(list)).toBe('[{"id":5,"nick":"Anna","blocked":0,"token":"b","token_id":"2"}]');
});

test('secure storage takes over what an older version left in the open', async () => {
  const { kept } = take_fake_phone({ secure: true });
  setCookies(list, '[{"id":5,"nick":"Ann","token":"secret","token_id":"1"}]');
  await client_get_players();
  expect(client.kdv_client_players).toHaveLength(1);
  expect(kept.get(list)).toContain('secret');
  expect(document.cookie + JSON.stringify(localStorage)).not.toContain('secret');

  client.kdv_client_players = [];
  await client_get_players();
  expect(client.kdv_client_players[0].token).toBe('secret');
});

test('an unreadable list counts as empty', async () => {
  localStorage.setItem(list, '[{"id":');
  await client_get_players();
  expect(client.kdv_client_players).toEqual([]);

  localStorage.clear();
  const { kept } = take_fake_phone({ secure: true });
  kept.get = () => {
    throw new Error('the key is lost');
  };
  await client_get_players();
  expect(client.kdv_client_players).toEqual([]);
});
