// Asks the site whether a character may log in, by name and password or by its saved token. A positive answer
// brings the character's token; the login inside the site's window follows.
import { type Answer, make_request_channel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { show_element_if } from '../page.ts';
import { app_request_tail, form_body, is_yes, read_json_object } from '../requests.ts';
import { client } from '../state.ts';
import {
  client_login_show_code,
  client_login_show_error,
  is_character_list_shown,
  show_login_message,
} from './login_view.ts';
import { find_saved_character } from './saved_characters.ts';
import { finish_login, type LoginGrant, login_start, select_for_login } from './site_login.ts';

interface LoginAnswer extends LoginGrant {
  /** A message, which may hold markup. */
  txt: string;
  /** 0 means success; with 4 the player can restore the password. */
  error: number | string;
  /** Address of a picture code on the site. */
  captcha: string;
  pliv: number | string;
  ok: number | string | boolean;
}

const login_loader = make_request_channel({
  load: login_loader_data_onLoad,
  error: () => show_login_message('client_login_connection_error'),
});

let asked_from_list = false; // a list of characters showed when the request was sent

export const is_login_under_way = () => login_loader.loading;

/** Logs in with name and password. `pcode` is the typed picture code, if the site has asked for one. */
export function ask_with_password(login: string, pass: string, pcode?: string) {
  ask({
    login,
    pass,
    LOGIN_redirect: 1,
    mobile_app_login: 1,
    from_mobile_app: config.proof_of_origin,
    mobile_app_action: 'silent_login',
    ...app_request_tail(),
    ...(client.pliv && { pliv: client.pliv }),
    ...(pcode && { pcode }),
  });
}

/**
 * Logs a saved character in. With `to_login` this happens at once inside the site's window, otherwise after the site
 * has checked the character's token. Returns false when the character isn't saved.
 */
export function client_get_my_players_data(selected_player: number, to_login: boolean) {
  const character = find_saved_character(selected_player);
  if (!character) return false;
  const { id, token, token_id } = character;
  select_for_login(id, token, token_id);
  if (to_login) {
    login_start();
    return true;
  }
  ask({
    from_mobile_app: config.proof_of_origin,
    LOGIN_redirect: 1,
    mobile_app_login: 1,
    mobile_app_action: 'silent_check_token',
    ...app_request_tail(),
    pl_id: id,
    token,
    token_id,
    ...(client.pliv && { pliv: client.pliv }),
  });
  return true;
}

/**
 * Begins the last login to the site anew. On the login screen the player may have touched another character since, but
 * he hasn't logged that one in.
 */
export function repeat_login() {
  if (!client_get_my_players_data(client.kdv_current_player_id, true)) login_start();
}

function ask(fields: Record<string, string | number>) {
  asked_from_list = is_character_list_shown();
  login_loader.post(`${shell.kdv_client_domain}login.php`, form_body(fields));
}

function login_loader_data_onLoad({ status, text }: Answer) {
  if (status === 200 && !text) return;
  const answer = status === 200 ? read_json_object<LoginAnswer>(text) : undefined;
  if (!answer) {
    show_login_message('client_login_server_error');
    return;
  }
  const error = Number(answer.error ?? 0);
  if (answer.txt) client_login_show_error(answer.txt);
  else if (error > 0) show_login_message('client_login_error', ` ${error}`);
  else client_login_show_error('&nbsp;');
  // The code's field would block another way to log in that the player has chosen meanwhile.
  if (answer.captcha && asked_from_list === is_character_list_shown()) client_login_show_code(answer.captcha);
  if (Number(answer.pliv) > 0) client.pliv = Number(answer.pliv);
  show_element_if('field_forgot_pass', error === 4);
  if (error === 0 && is_yes(answer.ok)) finish_login(answer);
}
