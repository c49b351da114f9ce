// The login screen's modes: name and password, the saved characters, or those of a Google account.
import { shell } from '../../battle/shell_border.ts';
import { message_markup } from '../message_markup.ts';
import {
  client_hide_element,
  client_show_element,
  element,
  is_shown,
  set_input,
  show_element_if,
} from '../page.ts';
import { client } from '../state.ts';
import { client_loc_const_login } from '../texts/messages.ts';

type LoginMode = 'password' | 'saved' | 'google';

/** Elements that show in one mode only. */
const blocks: Record<string, LoginMode> = {
  my_player_select_list: 'saved',
  google_player_select_list: 'google',
  login_password_field: 'password',
  field_add_account: 'saved',
};

function set_mode(mode: LoginMode) {
  client_hide_element('login_code_field');
  client_hide_element('field_forgot_pass');
  client.client_my_selected_player = -1;
  client.google_selected_player = -1;
  client_login_show_error('&nbsp;');
  for (const [id, its_mode] of Object.entries(blocks)) show_element_if(id, mode === its_mode);
  show_element_if('google_button', mode === 'password' && shell.client_android);
  show_element_if('field_change_account', mode === 'password' && client.kdv_client_players.length > 0);
}

/** Returns true while a list of characters shows in place of name and password. */
export const is_character_list_shown = () => !is_shown('login_password_field');

export const client_reset_login_view = () => set_mode('password');

export function client_show_my_players() {
  set_mode('saved');
  const entries = client.kdv_client_players
    .filter(({ nick, id, token }) => nick && id && token)
    .map(({ id, nick }) => character_entry(nick, () => my_player_select_it(id)));
  element('my_player_select')?.replaceChildren(...entries);
  entries[0]?.click();
}

const my_player_select_it = (pl_id: number) => {
  client.client_my_selected_player = pl_id;
};

export interface GoogleCharacter {
  nick: string;
  level: number | string;
  id: number | string;
  blocked: number | string;
}

export function google_show_players(list: GoogleCharacter[]) {
  set_mode('google');
  const entries = list
    .filter(({ nick, level, id }) => nick && level && id)
    .map(({ nick, level, id, blocked }) => {
      const text = `${nick} [${level}]`;
      if (Number(blocked) !== 1) return character_entry(text, () => google_player_select_it(Number(id)));
      const entry = character_entry(text);
      entry.classList.add('google_player_element_blocked');
      return entry;
    });
  element('google_player_select')?.replaceChildren(...entries);
}

const google_player_select_it = (pl_id: number) => {
  client.google_selected_player = pl_id;
};

/** Makes an entry of a list of characters. Names come from players, so they are inserted as text, never as markup. */
function character_entry(text: string, select?: () => void) {
  const entry = document.createElement('button');
  entry.type = 'button';
  entry.className = 'google_player_element';
  entry.textContent = text;
  if (select) {
    entry.addEventListener('click', () => {
      const selected = 'google_player_element_selected';
      for (const other of document.querySelectorAll(`.${selected}`)) other.classList.remove(selected);
      entry.classList.add(selected);
      select();
    });
  }
  return entry;
}

/** Shows a message, which may hold markup. */
export const client_login_show_error = (text: string) =>
  element('login_error_message')?.replaceChildren(message_markup(text));

export function show_login_message(name: keyof typeof client_loc_const_login, detail = '') {
  client_login_show_error(client_loc_const_login[name][shell.client_lang] + detail);
}

/**
 * Shows a picture code. The site may use the same address for every new code, and without the random number the browser
 * would show the old picture.
 */
export function client_login_show_code(address: string) {
  const picture = element<HTMLImageElement>('login_code_image_src');
  const joint = address.includes('?') ? '&' : '?';
  if (picture) picture.src = `${shell.kdv_client_domain}${address}${joint}rand=${Math.random()}`;
  client_show_element('login_code_field');
}

export function clear_login_code() {
  set_input('login_code_input', '');
  client_hide_element('login_code_field');
}

let kdv_password_hidden = true;

export function password_eye_release() {
  kdv_password_hidden = !kdv_password_hidden;
  element('login_password')?.setAttribute('type', kdv_password_hidden ? 'password' : 'text');
  show_element_if('password_eye_show', kdv_password_hidden);
  show_element_if('password_eye_hide', !kdv_password_hidden);
}
