// Google sign-in, on Android. The site lists the characters of a Google account, the player picks one, and the site
// hands out its token.
import { type Answer, make_request_channel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { config } from '../config.ts';
import { is_shown } from '../page.ts';
import { app_request_tail, form_body, read_json_object } from '../requests.ts';
import { client } from '../state.ts';
import {
  client_login_show_error,
  type GoogleCharacter,
  google_show_players,
  is_character_list_shown,
  show_login_message,
} from './login_view.ts';
import { finish_login, type LoginGrant } from './site_login.ts';

interface GoogleLoginAnswer extends LoginGrant {
  reply: 'list' | 'done' | 'noplayers';
  list: GoogleCharacter[];
  error: number | string;
}

const google_loader = make_request_channel({
  load: google_loader_data_onLoad,
  error: () => show_login_message('client_login_connection_error'),
});

export async function sign_in_with_google() {
  // Fails when the user declines, or when the phone has no Google services.
  const token = await phone.google_sign_in(config.google_web_client_id).catch(() => undefined);
  if (is_character_list_shown()) return; // an earlier press has brought it, or the player has opened it
  if (!token) return show_login_message('client_login_google_error');
  google_get_players_data(token, 0);
}

/** Asks the site for the list of characters when `selected_player` is 0. With another id, logs that character in. */
export function google_get_players_data(token: string, selected_player: number) {
  if (google_loader.loading) return; // asking again would only delay the answer
  client.google_token = token;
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
    if (!Array.isArray(answer.list)) return show_login_message('client_login_google_data_error');
    if (is_shown('my_player_select_list')) return; // the player has opened the saved characters meanwhile
    client_login_show_error('&nbsp;');
    google_show_players(answer.list);
  } else if (answer.reply === 'done') {
    client_login_show_error('&nbsp;');
    finish_login(answer);
  } else if (answer.reply === 'noplayers') show_login_message('client_login_google_no_players');
  else show_login_message('client_login_google_unknown_error', String(answer.error ?? -1));
}
