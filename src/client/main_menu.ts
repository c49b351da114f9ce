// The main menu's buttons and the way out of the connection error.
import { shell } from '../battle/shell_border.ts';
import { repeat_login } from './login/login_requests.ts';
import { client_load_login } from './login/open_login_screen.ts';
import { client_hide_all_and_show } from './screens.ts';
import { kdv_client_home_url } from './site_choice.ts';
import { can_open_again } from './site_window/address_rules.ts';
import { InAppBrowser_start, reopen_site } from './site_window/opening.ts';
import { kdv_client_show_browser } from './site_window/showing.ts';
import { client } from './state.ts';
import { combat_client, only_new_page_helps, page_can_be_had } from './tutorial/battle_door.ts';
import { client_load } from './tutorial/client_load.ts';
import { reset_battle, show_reg_battle } from './tutorial/tutorial_battles.ts';

/** "Create": continues the first tutorial battle where it was left, or starts it. */
export function client_newplayer_click() {
  if (combat_client() && client.kdv_started_second_battle) {
    reset_battle();
    client.kdv_started_second_battle = false;
  }
  if (!shell.kdv_client_regwar_load_start || !combat_client()) {
    shell.kdv_client_regwar_load_start = true;
    client_load('regwar');
  }
  show_reg_battle();
  client.kdv_start_clicked = true;
}

/** "Continue": opens the site for a player who has been there, otherwise the login. */
export function client_continue_game_click() {
  if (client.browser_view === 'awaited') return; // the site is already on its way
  shell.kdv_client_regwar_load_start = false;
  reset_battle();
  if (go_on_logging_in()) return;
  if (client.kdv_client_registered === 1) return_to_site();
  else {
    client_load_login();
    client_hide_all_and_show('client_login');
  }
}

/**
 * Waits for a login to the site that is still under way, or repeats one that has failed or was cut short. Returns false
 * when there is none. Without its login the site would ask the player for a password, which a new character doesn't
 * have.
 */
function go_on_logging_in() {
  if (client.browser_login === 'none') return false;
  client.browser_view = 'awaited';
  const is_closed = client.browser_page === 'none' && !client.restart_timeout; // it doesn't open again by itself
  if (client.browser_page === 'failed' || is_closed) repeat_login();
  return true;
}

function return_to_site() {
  const last = client.InAppBrowser_last_url;
  const must_reopen =
    !can_open_again(last) ||
    client.browser_page !== 'loaded' ||
    client.browser_offered ||
    client.kdv_client_fullscreen !== client.kdv_client_fullscreen_was;
  if (must_reopen) return reopen_site();
  client.browser_view = 'awaited';
  kdv_client_show_browser(last);
}

/**
 * Tries again after a tap on the connection error: loads the battle if its code hasn't arrived, repeats a login that has
 * failed, or loads the site's home page.
 */
export function error_button_click() {
  if (shell.kdv_client_regwar_load_start && !combat_client()) {
    if (only_new_page_helps()) void load_page_again();
    else client_newplayer_click();
    return;
  }
  if (go_on_logging_in()) return;
  client.browser_page = 'failed'; // the window shows again when the next page begins to load
  InAppBrowser_start(kdv_client_home_url(), 'awaited');
}

/**
 * Loads the page again if the server can deliver it. Otherwise the app's error stays, because the browser's own error
 * page would lead nowhere.
 */
async function load_page_again() {
  if (await page_can_be_had()) location.reload();
}
