// The login screen's controls.

import { shell } from '../../battle/shell_border.ts';
import { client_hide_element, element, input_text, is_shown, on_release } from '../page.ts';
import { client } from '../state.ts';
import { google_get_players_data, sign_in_with_google } from './google_login.ts';
import { ask_with_password, client_get_my_players_data, is_login_under_way } from './login_requests.ts';
import {
  clear_login_code,
  client_login_show_error,
  client_reset_login_view,
  client_show_my_players,
  is_character_list_shown,
  show_login_message,
} from './login_view.ts';
import { is_site_on_its_way } from './site_login.ts';

export function login_init() {
  on_release('btn_login', btn_login);
  on_release('google_login', google_login);
  on_release('btn_add_account', client_reset_login_view);
  on_release('btn_change_account', client_show_my_players);
  for (const id of ['login_name', 'login_password', 'login_code_input']) {
    element(id)?.addEventListener('keyup', check_login_enter);
  }
  client_hide_element('login_code_field');
  if (client.kdv_client_players.length > 0) client_show_my_players();
  element('client_login_block')?.classList.remove('invisible');
  if (!shell.client_android) client_hide_element('google_button');
}

let last_login = ''; // the name with which the player last logged in

function btn_login() {
  const pcode = is_shown('login_code_field') ? input_text('login_code_input') : undefined;
  if (pcode === '') return show_login_message('client_login_nocode_error');
  if (is_login_under_way()) return;
  const login = input_text('login_name');
  const is_repeated = is_character_list_shown() || login === last_login;
  if (is_repeated && is_site_on_its_way()) return;
  if (is_character_list_shown()) return log_selected_character_in();

  const pass = input_text('login_password');
  if (!login) return show_login_message('client_login_nologin_error');
  if (!pass) return show_login_message('client_login_nopass_error');
  last_login = login;
  ask_with_password(login, pass, pcode);
  clear_login_code();
  client_login_show_error('&nbsp;');
}

function log_selected_character_in() {
  const { google_selected_player, client_my_selected_player } = client;
  if (google_selected_player !== -1) google_get_players_data(client.google_token, google_selected_player);
  else if (client_my_selected_player !== -1) client_get_my_players_data(client_my_selected_player, false);
  else show_login_message('client_login_google_select_player_error');
}

/** Handles the button of the Google sign-in. While a list of characters shows, it acts as the login button. */
function google_login() {
  if (is_character_list_shown()) btn_login();
  else void sign_in_with_google();
}

function check_login_enter({ key }: KeyboardEvent) {
  if (key === 'Enter') btn_login();
}
