// The characters saved on the device, with the tokens that log them in. They are kept in the platform's secure storage,
// or in the page's local store where there is none. They never go into a cookie.
import { getCookie, setCookies } from '../../battle/page/cookies.ts';
import { forget_locally, keep_locally, read_locally } from '../../device/local_store.ts';
import { phone, type SecureStorage } from '../../device/phone.ts';
import { config } from '../config.ts';
import { client_setCookies } from '../settings_store.ts';
import { client, type SavedCharacter } from '../state.ts';

const key = 'kdv_client_players';

let storage: SecureStorage | undefined;

export async function client_get_players() {
  storage = await phone.secure_storage();
  const open_copy = read_locally(key) || getCookie(key) || undefined;
  // If the phone can't read its secure copy any more, for example after a restored backup, the list is empty and the
  // player logs in again.
  const secure_copy = open_copy ? undefined : await storage?.read(key).catch(() => undefined);
  client.kdv_client_players = read_players(open_copy ?? secure_copy);
  if (!open_copy) return;
  forget_cookies();
  // There is an open copy when an older version left it, or when the secure storage failed at the last writing.
  if (storage) await client_save_players();
}

export const find_saved_character = (id: number) =>
  client.kdv_client_players.find((character) => character.id === id);

/** Saves a character. It replaces a record with the same id. */
export function client_add_player(pl_id: number, nick: string, token: string, token_id: string) {
  const character: SavedCharacter = { id: pl_id, nick, blocked: 0, token, token_id };
  const place = client.kdv_client_players.findIndex(({ id }) => id === pl_id);
  if (place < 0) client.kdv_client_players.push(character);
  else client.kdv_client_players[place] = character;
  void client_save_players();
}

async function client_save_players() {
  const text = JSON.stringify(client.kdv_client_players.filter(({ token }) => token));
  try {
    if (!storage) throw new Error('no secure storage');
    await storage.write(key, text);
    forget_locally(key);
  } catch {
    // A new character has no password yet, and would be lost without its token.
    keep_locally(key, text);
  }
}

/** Reads a stored list of characters. An unreadable one counts as empty. */
function read_players(text: string | undefined): SavedCharacter[] {
  let stored: unknown;
  try {
    stored = JSON.parse(text ?? '');
  } catch {
    return [];
  }
  if (!Array.isArray(stored)) return [];
  return stored
    .filter((entry) => typeof entry === 'object' && entry)
    .map(({ id, nick, token, token_id }) => ({
      id: Number(id),
      nick: String(nick ?? ''),
      blocked: 0,
      token: String(token ?? ''),
      token_id: String(token_id ?? ''),
    }));
}

/** Removes the tokens that older versions wrote into cookies, which travel with every request. */
function forget_cookies() {
  setCookies(key, '', -1);
  if (phone.platform_id() === 'ios') {
    phone.set_web_view_cookie(new URL(config.sites.english).hostname, key, '');
  }
}

/** Notes that a character has logged in or registered on this device. */
export function kdv_client_set_registered() {
  client_setCookies('kdv_registered', 1);
  client.kdv_client_registered = 1;
}
