// Start-up on the device: waits for the phone's bridge, prepares the start page and chooses the first screen.
import { watch_presses } from '../battle/page/double_press.ts';
import { shell } from '../battle/shell_border.ts';
import { phone } from '../device/phone.ts';
import { kdv_client_check_first_run } from './first_run_report.ts';
import { restore_password } from './links.ts';
import { client_get_my_players_data } from './login/login_requests.ts';
import { login_init } from './login/login_screen.ts';
import { password_eye_release } from './login/login_view.ts';
import { client_get_players } from './login/saved_characters.ts';
import { client_continue_game_click, client_newplayer_click, error_button_click } from './main_menu.ts';
import { set_notch } from './notch.ts';
import { client_hide_element, element, is_shown, on_release } from './page.ts';
import { client_hide_all_and_show, kdv_show_main_menu } from './screens.ts';
import {
  alt_server_set_func,
  battery_saver_set_func,
  btn_change_account2,
  client_set_lang1,
  client_set_lang2,
  full_scr_set_func,
  read_settings,
  settings_button_click,
} from './settings_screen.ts';
import { client_getCookie } from './settings_store.ts';
import { load_site_cache } from './site_window/opening.ts';
import { refInAppBrowser_show } from './site_window/showing.ts';
import { client } from './state.ts';
import { client_hide_navigation } from './system_bars.ts';
import { prepare_first_battle } from './tutorial/tutorial_battles.ts';

const retry_pause = 1000; // ms
const first_look = 500; // ms in which the main menu has the network for itself

/**
 * Starts the app as soon as the phone's bridge is complete. It may be called again and again, but does its work only
 * once.
 */
export function onDeviceReady() {
  if (client.kdv_client_initialized) return;
  const platform = phone.platform_id();
  shell.client_android = [platform, phone.info()?.platform].some((name) => name?.toLowerCase() === 'android');
  if (!platform || (shell.client_android && !phone.can_keep_awake())) {
    setTimeout(onDeviceReady, retry_pause);
    return;
  }
  client.kdv_client_initialized = true;
  phone.on_back_key(go_back);
  const initialized = client_init();
  prepare_device();
  if (shell.client_android) void ask_install_referrer();
  void decide_first_screen(initialized);
}

/**
 * Leads to the main menu. Only the help on names is closed first: a newcomer who leaves the registration has to fight
 * both battles again.
 */
function go_back() {
  const help = 'win_InpuFieldHint';
  if (is_shown('client_register') && is_shown(help)) client_hide_element(help);
  else kdv_show_main_menu();
}

const release_handlers: Record<string, () => void> = {
  client_newplayer: client_newplayer_click,
  client_continue_game: client_continue_game_click,
  client_close_button: () => phone.leave_app(),
  client_settings_button: settings_button_click,
  client_error: error_button_click,
  client_back_in_menu: kdv_show_main_menu,
  client_lang1: client_set_lang1,
  client_lang2: client_set_lang2,
  btn_change_account2,
  btn_forgot_pass: restore_password,
  password_eye: password_eye_release,
  // Hidden controls for trying the site's window
  test_button: load_site_cache,
  test2_button: refInAppBrowser_show,
};

/** The check boxes. The Space key changes them as well, without a release. */
const change_handlers: Record<string, () => void> = {
  full_scr_set: full_scr_set_func,
  battery_saver_set: battery_saver_set_func,
  alt_server_set: alt_server_set_func,
};

/** Prepares the start page. The promise is fulfilled when the saved characters have been read. */
async function client_init() {
  watch_presses();
  for (const [id, handler] of Object.entries(release_handlers)) on_release(id, handler);
  for (const [id, handler] of Object.entries(change_handlers))
    element(id)?.addEventListener('change', handler);
  read_settings();
  await client_get_players();
  login_init();
}

function prepare_device() {
  if (!shell.client_android) {
    client_hide_element('full_scr_set');
    set_notch(phone.info()?.model ?? '');
    phone.hide_status_bar();
  }
  try {
    client_hide_navigation();
    phone.unlock_orientation();
    if (!client.kdv_client_battery_saver) phone.keep_awake(true);
  } catch (failure) {
    console.error(failure); // the game can also be played on a phone that lacks one of these
  }
}

async function ask_install_referrer() {
  client.kdv_client_referrer_id = await phone.install_referrer().catch(() => '');
  kdv_client_check_first_run();
}

async function decide_first_screen(initialized: Promise<void>) {
  const version = await phone.app_version().catch(() => '');
  if (version) {
    client.kdv_client_version = shell.client_android ? version : `${version}i`;
    element('client_version')!.textContent = client.kdv_client_version;
  }
  await initialized;
  client_check_register();
}

/** Logs the current character in at once, behind the splash screen. If no character is known, shows the main menu. */
function client_check_register() {
  client.kdv_client_registered = Number.parseInt(String(client_getCookie('kdv_registered')), 10);
  const latest = client.kdv_client_players.at(-1);
  client.kdv_current_player_id = Number(client_getCookie('current_player_id')) || latest?.id || 0;
  if (client_get_my_players_data(client.kdv_current_player_id, true)) return;
  client.kdv_client_registered = -1;
  if (!client.kdv_client_navigation_was_hidden) client_hide_navigation();
  client_hide_all_and_show('client_main');
  setTimeout(() => prepare_first_battle().catch(console.error), first_look); // if it fails, "Create" tries again
}
