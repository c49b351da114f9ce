// The settings: language, battery saver, full screen, mirror site. Each is applied and stored at once.
import { shell } from '../battle/shell_border.ts';
import { phone } from '../device/phone.ts';
import { repeat_login } from './login/login_requests.ts';
import { client_show_my_players } from './login/login_view.ts';
import { client_load_login } from './login/open_login_screen.ts';
import { client_show_element, element, set_check_box, show_element_if } from './page.ts';
import { client_hide_all_and_show } from './screens.ts';
import { client_getCookie, client_setCookies } from './settings_store.ts';
import { client_set_domain, set_client_lang } from './site_choice.ts';
import { InAppBrowser_start } from './site_window/opening.ts';
import { client } from './state.ts';
import { client_loc_translate } from './translate.ts';
import { reset_battle } from './tutorial/tutorial_battles.ts';

/** Applies the stored settings and shows them. */
export function read_settings() {
  client.kdv_client_fullscreen = client_getCookie('kdv_client_fullscreen') === 'true';
  set_battery_saver(client_getCookie('kdv_client_battery_saver') === 'true');
  set_check_box('full_scr_checkbox', client.kdv_client_fullscreen);
  set_check_box('battery_saver_checkbox', client.kdv_client_battery_saver);
  set_check_box('alt_server_set_checkbox', client.kdv_alt_server === 1);
  client_settings_current_lang(shell.client_lang);
}

export function settings_button_click() {
  if (client.kdv_client_players.length > 0) client_show_element('field_change_account2');
  client_hide_all_and_show('client_settings');
}

export const client_set_lang1 = () => client_set_lang(0);
export const client_set_lang2 = () => client_set_lang(1);

function client_set_lang(lang: 0 | 1) {
  if (lang === shell.client_lang && client.kdv_alt_server === client.kdv_alt_server_old) return;
  set_client_lang(lang);
  client_settings_current_lang(lang);
  client_loc_translate('main');
  client_loc_translate('war'); // a battle may still be loading
  client_setCookies('kdv_client_lang', lang + 1);

  const site_in_use = shell.kdv_client_domain;
  client_set_domain();
  // While a login is under way, no site knows the player yet, so he logs in on the new one.
  if (client.browser_login !== 'none') repeat_login();
  else if (client.kdv_client_logined) {
    // The site on which the player is logged in passes him on to the new one.
    const address = `${site_in_use}change_language.php?to=${site_language()}`;
    InAppBrowser_start(address, 'hidden', true);
    client.InAppBrowser_last_url = address; // "Continue" starts there again if the page hasn't loaded by then
  }
  reset_battle(); // the next tutorial battle starts afresh, in the new language
}

function site_language() {
  if (shell.client_lang === 1) return 'EN';
  return client.kdv_alt_server ? 'ARU' : 'RU';
}

function client_settings_current_lang(lang: 0 | 1) {
  element('client_lang1')?.classList.toggle('lang_item_selected', lang === 0);
  element('client_lang2')?.classList.toggle('lang_item_selected', lang === 1);
  show_element_if('alt_server_set', lang === 0);
}

export function full_scr_set_func() {
  client.kdv_client_fullscreen = is_checked('full_scr_checkbox');
  client_setCookies('kdv_client_fullscreen', client.kdv_client_fullscreen);
}

export function battery_saver_set_func() {
  set_battery_saver(is_checked('battery_saver_checkbox'));
  client_setCookies('kdv_client_battery_saver', client.kdv_client_battery_saver);
  phone.keep_awake(!client.kdv_client_battery_saver);
}

/** Switches the battery saver. While it is on, the pages move less. */
function set_battery_saver(on: boolean) {
  client.kdv_client_battery_saver = on;
  document.documentElement.classList.toggle('battery_saver', on);
}

export function alt_server_set_func() {
  client.kdv_alt_server = is_checked('alt_server_set_checkbox') ? 1 : 0;
  client_setCookies('kdv_alt_server', client.kdv_alt_server);
  client_set_lang1();
}

const is_checked = (id: string) => element<HTMLInputElement>(id)?.checked === true;

export function btn_change_account2() {
  client_load_login();
  client_show_my_players();
  client_hide_all_and_show('client_login');
}
