// Google sign-in, on Android: the site names the characters of a Google account, the user picks one, and the site
// hands out its token.
import { type Answer, make_request_channel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { config } from '../config.ts';
import { app_request_tail, form_body, read_json_object } from '../requests.ts';
import { refInAppBrowser_show } from '../site_window/showing.ts';
import { client } from '../state.ts';
import { select_for_login } from './login_requests.ts';
import {
  client_login_show_error,
  type GoogleCharacter,
  google_show_players,
  show_login_message,
} from './login_view.ts';
import { client_add_player, kdv_client_set_registered } from './saved_characters.ts';
import { login_start } from './site_login.ts';

interface GoogleLoginAnswer {
  reply: 'list' | 'done' | 'noplayers';
  list: GoogleCharacter[];
  pl_id: number | string;
  pl_nik: string;
  token: string;
  token_id: string;
  error: number | string;
}

const google_loader = make_request_channel({
  load: google_loader_data_onLoad,
  error: () => show_login_message('client_login_connection_error'),
});

export async function sign_in_with_google() {
  client.google_token = '';
  try {
    client.google_token = (await phone.google_sign_in(config.google_web_client_id)) ?? '';
  } catch {
    // The user declined, or the phone has no Google services.
  }
  if (client.google_token) google_get_players_data(client.google_token, 0);
  else show_login_message('client_login_google_error');
}

/** `selected_player` 0 asks for the list of characters, another id logs that character in. */
export function google_get_players_data(token: string, selected_player: number) {
  const fields = {
    from_mobile_app: config.proof_of_origin,
    action: 'google_silent_login',
    token,
    ...app_request_tail(),
    ...(selected_player > 0 && { pl_id: selected_player }),
  };
  google_loader.post(`${shell.kdv_client_domain}login_gg.php`, form_body(fields));
}

function google_loader_data_onLoad({ status, text }: Answer) {
  if (status !== 200) return show_login_message('client_login_server_error');
  if (!text) return;
  const answer = read_json_object<GoogleLoginAnswer>(text);
  if (!answer) return show_login_message('client_login_google_data_error');
  if (answer.reply === 'list' && answer.list) {
    client_login_show_error('&nbsp;');
    google_show_players(answer.list);
  } else if (answer.reply === 'done') log_in_on_site(answer);
  else if (answer.reply === 'noplayers') show_login_message('client_login_google_no_players');
  else show_login_message('client_login_google_unknown_error', String(answer.error ?? -1));
}

function log_in_on_site({ pl_id, pl_nik = '', token = '', token_id = '' }: Partial<GoogleLoginAnswer>) {
  client_login_show_error('&nbsp;');
  const id = pl_id ? Number(pl_id) : -1;
  select_for_login(id, token, token_id);
  login_start();
  client.kdv_client_login_page = false;
  if (client.kdv_client_registered === -1) {
    shell.kdv_client_browser_showed = true;
    refInAppBrowser_show();
  }
  kdv_client_set_registered();
  if (pl_id) client_add_player(id, pl_nik, token, token_id);
}
