// Registers the character, on Android with the user's Google account if there is one. A new character logs in on the
// site at once. The page that comes there shows whether the registration has succeeded.
import {
  type Answer,
  make_request_channel,
  type RequestChannel,
} from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { config } from '../config.ts';
import { type LoginGrant, save_and_log_in } from '../login/site_login.ts';
import { input_text } from '../page.ts';
import { app_request_tail, form_body, is_yes, read_json_object } from '../requests.ts';
import { kdv_client_show_browser } from '../site_window/showing.ts';
import { client } from '../state.ts';
import {
  check_nick,
  check_nick_after_refusal,
  is_name_accepted,
  is_name_unanswered,
  set_play_button,
  show_server_error,
} from './nickname_checks.ts';
import {
  ask_for_registration_data,
  is_registration_data_awaited,
  registration_data,
  replace_registration_data,
} from './registration_data.ts';

interface RegistrationAnswer extends LoginGrant {
  ok: number | string | boolean;
}

let regcheck_loader: RequestChannel;
let kdv_start_reg = false; // Google sign-in is under way

/**
 * Opens a new channel for the registration, with each new registration page and when a request has had no answer for
 * long. Earlier requests aren't dropped: an answer to one of them may bring a character, whose only token is in that
 * answer.
 */
export function start_registration_requests() {
  const is_latest = () => channel === regcheck_loader;
  const channel = make_request_channel({
    load: (answer) => regcheck_loader_data_onLoad(answer, is_latest()),
    error: () => is_latest() && let_play_again(),
    silence: () => {
      if (!is_latest()) return;
      start_registration_requests();
      let_play_again();
    },
  });
  regcheck_loader = channel;
  kdv_start_reg = false;
}

/** Handles the Play button. */
export function check_form(current_gender: 1 | 2) {
  if (is_name_unanswered()) return check_nick();
  const is_registered = client.browser_view === 'awaited'; // the site is about to open
  if (regcheck_loader.loading || kdv_start_reg || is_registered || !is_name_accepted()) return;
  void register_google(current_gender);
}

async function register_google(current_gender: 1 | 2) {
  set_play_button(false);
  if (!shell.client_android) return register_player('', current_gender);
  kdv_start_reg = true;
  const page_channel = regcheck_loader;
  const name = input_text('nickname');
  const token = await phone.google_sign_in(config.google_web_client_id).catch(() => undefined);
  if (page_channel !== regcheck_loader) return; // the player has started a new registration
  kdv_start_reg = false;
  if (input_text('nickname') !== name) return; // he is writing another name, and will press Play for that one
  register_player(token ?? '', current_gender);
}

function register_player(google_token: string, current_gender: 1 | 2) {
  if (regcheck_loader.loading) return;
  const data = registration_data();
  if (!data) {
    if (!is_registration_data_awaited()) ask_for_registration_data();
    let_play_again();
    return;
  }
  const body = form_body({
    sex: current_gender - 1,
    race: shell.current_race,
    num: data.kdv_reg_ex,
    kdv_html_cache: data.kdv_reg_cache,
    idr: data.kdv_reg_idr,
    nickname: input_text('nickname'),
    kdv_reg_err_id: data.kdv_reg_err_id,
    kdv_reg_user_key: '',
    from_mobile_app: config.proof_of_origin,
    action: 'silent_reg',
    google_token,
    ...app_request_tail(),
    ...(client.kdv_client_referrer_id && { ReffererSTR: client.kdv_client_referrer_id }),
  });
  regcheck_loader.post(`${shell.kdv_client_domain}reg2.php`, body);
}

function regcheck_loader_data_onLoad({ status, text }: Answer, for_this_page: boolean) {
  const answer = status === 200 ? read_json_object<RegistrationAnswer>(text) : undefined;
  if (answer && is_yes(answer.ok)) {
    client.kdv_client_check_register = 2;
    save_and_log_in(answer);
    kdv_client_show_browser();
  } else if (for_this_page && status === 200) {
    replace_registration_data();
    check_nick_after_refusal();
  } else if (for_this_page) let_play_again();
}

function let_play_again() {
  set_play_button(true);
  show_server_error();
}
