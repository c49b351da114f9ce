// The page that logs a character into the site: one hidden form, which its own script sends. The login must happen
// inside the site's window, because the site remembers it there. The page holds a password or a token: never log it.
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { input_text, is_shown } from '../page.ts';
import { app_request_tail } from '../requests.ts';
import { client } from '../state.ts';

export function login_form_page() {
  const fields = login_form_fields()
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escape_attribute(String(value))}">`)
    .join('');
  const action = escape_attribute(`${shell.kdv_client_domain}login.php`);
  return (
    '<!doctype html><html><head><meta charset="utf-8">' +
    '<meta name="viewport" content="width=device-width"></head>' +
    '<body style="background: #000; color: #f4ecd8; font: 20px sans-serif; text-align: center; padding-top: 42vh">' +
    `${['Загрузка', 'Loading'][shell.client_lang]}<form id="loginForm" method="post" action="${action}">${fields}</form>` +
    '<script>document.getElementById("loginForm").submit()</script></body></html>'
  );
}

function login_form_fields(): [name: string, value: string | number][] {
  const { app_ver, uuid, notch_width, notch_top } = app_request_tail();
  return [
    ...(client.client_my_selected_player === -1 ? name_fields() : token_fields()),
    ['pcode', is_shown('login_code_field') ? input_text('login_code_input') : ''],
    ['pliv', client.pliv],
    ['from_mobile_app', config.proof_of_origin],
    ['app_ver', app_ver],
    ['uuid', encodeURIComponent(uuid)], // the server decodes this field once more than the others
    ['notch_width', notch_width],
    ['notch_top', notch_top],
    ['mobile_app_login', 1],
    ['LOGIN_redirect', 1],
  ];
}

const token_fields = (): [string, string | number][] => [
  ['pl_id', client.client_my_selected_player],
  ['token', client.client_my_selected_player_token],
  ['token_id', client.client_my_selected_player_token_id],
  ['mobile_app_action', 'login_with_token'],
];

const name_fields = (): [string, string][] => [
  ['login', input_text('login_name')],
  ['pass', input_text('login_password')],
  ['mobile_app_action', 'google_try_login'],
];

const escape_attribute = (text: string) =>
  text.replace(/[&"<>]/g, (character) => `&#${character.charCodeAt(0)};`);
