// Handles the events of the site's window: pages outside the game, commands to the app, the site's own login page, and
// the end of a login or a registration.
import { shell } from '../../battle/shell_border.ts';
import { phone, type WindowHandlers } from '../../device/phone.ts';
import { kdv_rate_app } from '../links.ts';
import { client_get_my_players_data } from '../login/login_requests.ts';
import { client_show_my_players } from '../login/login_view.ts';
import { client_load_login } from '../login/open_login_screen.ts';
import { kdv_client_set_registered } from '../login/saved_characters.ts';
import { longest_login } from '../login/site_login.ts';
import {
  client_hide_all_and_show,
  kdv_go_to_error,
  kdv_show_client_main,
  kdv_show_main_menu,
} from '../screens.ts';
import { client } from '../state.ts';
import { client_hide_navigation } from '../system_bars.ts';
import {
  check_if_open_external,
  is_any_home_page,
  is_app_page,
  is_command,
  is_inline_page,
  is_login_page,
  is_of_game,
} from './address_rules.ts';
import { close_site_window, forget_site_window } from './closing.ts';
import { expect_page, longest_load, reopen_site } from './opening.ts';
import { kdv_client_show_browser } from './showing.ts';

export const site_window_handlers: WindowHandlers = {
  before_load: InAppBrowser_beforeload,
  load_start: InAppBrowser_loadStart,
  load_stop: InAppBrowser_loadStop,
  load_error: InAppBrowser_loadError,
  exit: InAppBrowser_exit,
};

/**
 * Android only: asks the app before a page loads. The page only loads if this function calls `load`. A hidden window
 * opens nothing outside, because the player hasn't asked for its pages.
 */
function InAppBrowser_beforeload(url: string, load: (url: string) => void) {
  client.browser_offered = true;
  if (is_command(url, 'rate_app')) kdv_rate_app();
  if (is_command(url, 'switch_account')) switch_account();
  else if (is_command(url, 'main_menu')) kdv_show_main_menu();
  else if (check_if_open_external(url)) {
    if (client.browser_view !== 'hidden') phone.open_outside(url);
  } else if (is_login_page(url)) kdv_client_show_browser(url);
  else load(url);
}

function InAppBrowser_loadStart(url: string) {
  // iOS never calls `InAppBrowser_beforeload`. Android doesn't call it for the first page, redirects or posted forms.
  const was_offered = client.browser_offered;
  client.browser_offered = false;
  if (check_if_open_external(url)) return leave_for(url);
  // After a failed page the window shows again as soon as the next one begins to load. After a page of another host it
  // only shows once the next page has loaded.
  const may_show = client.browser_page === 'failed' && !client.browser_has_stranger;
  client.browser_page = 'loading';
  if (is_command(url, 'switch_account')) return switch_account();
  if (is_command(url, 'main_menu') || is_behind_the_site(url)) kdv_show_main_menu();
  if (shell.client_android && is_command(url, 'rate_app') && !was_offered) kdv_rate_app();

  // The app posts its own logins to the address of the site's login page, so that address means nothing during a login.
  if (client.browser_login === 'none' && is_login_page(url)) kdv_client_show_browser(url);
  else if (may_show) {
    kdv_client_show_browser();
    expect_page(longest_load);
  }
}

/**
 * Returns true when the player has gone back beyond the site's first page, to a page that the app had put there and
 * that must not be seen. An inline page that no login has opened may also come from a page of another host.
 */
function is_behind_the_site(url: string) {
  if (client.browser_view === 'hidden') return false;
  if (is_inline_page(url)) return client.browser_login !== 'form';
  return is_app_page(url) && (client.browser_view === 'shown' || client.browser_login === 'none');
}

function InAppBrowser_loadStop(url: string) {
  // The end of a page may be reported after the next page has begun to load. Android also reports the end of a page
  // that has failed, which ends no login.
  const { browser_page } = client;
  if (browser_page === 'outside' || browser_page === 'failed' || check_if_open_external(url)) return;
  clearTimeout(client.startpage_loader_timer);
  client.browser_login = client.browser_login === 'form' && is_app_page(url) ? 'posted' : 'none';
  if (client.browser_login === 'posted') expect_page(longest_login);

  client.browser_page = 'loaded';
  client.InAppBrowser_last_url = url;
  // The app's own pages say nothing about the registration. The first other page does.
  if (client.kdv_client_check_register > 0 && !is_app_page(url)) {
    if (!url.includes('home.php')) return let_new_character_in();
    client.kdv_client_check_register = 0;
    kdv_client_set_registered();
  }
  if (!client.kdv_client_navigation_was_hidden) client_hide_navigation();
  kdv_client_show_browser(url);
}

const cancelled_by_the_window = -999; // iOS

function InAppBrowser_loadError(_url: string, code: number) {
  if (!shell.client_android && code === cancelled_by_the_window) return;
  clearTimeout(client.startpage_loader_timer);
  client.browser_page = 'failed';
  if (client.browser_view !== 'hidden') kdv_go_to_error();
  client.refInAppBrowser?.hide();
}

/** The player has closed the window. */
function InAppBrowser_exit() {
  forget_site_window();
  kdv_show_client_main();
}

function switch_account() {
  client_load_login();
  client_hide_all_and_show('client_login');
  client_show_my_players();
}

/**
 * Logs a new character in again if the site has registered it but not let it in. Its token is saved by then. If that
 * doesn't help, the player gets the login screen, unless he is no longer waiting for the site.
 */
function let_new_character_in() {
  client.kdv_client_check_register--;
  const try_again = client.kdv_client_check_register > 0;
  if (try_again && client_get_my_players_data(client.kdv_current_player_id, true)) return;
  if (client.browser_view !== 'hidden') switch_account();
}

/** Opens an address outside the app that has already begun to load in the window. */
function leave_for(url: string) {
  const { browser_view, browser_has_stranger, browser_login } = client;
  client.browser_page = 'outside';
  client.browser_login = 'none';
  if (!is_of_game(url)) client.browser_has_stranger = true;
  // Another edition's site doesn't know the player yet, so log him in. If a login has led there, the next would too.
  if (browser_login === 'none' && is_any_home_page(url) && client.kdv_current_player_id > 0) {
    if (client_get_my_players_data(client.kdv_current_player_id, true)) return;
  }
  // Back on the site, the player would be logged in again and led here again, and the address would open each time.
  const leads_in_circles = browser_login !== 'none' && is_any_home_page(url);
  if (browser_view === 'shown' && !leads_in_circles) {
    phone.open_outside(url);
    return_from_outside();
  } else if (browser_has_stranger) {
    // A page of another host leads on before the window has stepped back. The browser outside has the same page open
    // and follows by itself.
    if (browser_view === 'awaited') reopen_site();
  } else {
    // If the window hasn't shown a page yet, the site may be sending all players elsewhere, so going back would lead
    // here every time.
    if (browser_view !== 'hidden') {
      phone.open_outside(url);
      kdv_show_client_main();
    }
    close_site_window();
  }
}

function return_from_outside() {
  if (shell.client_android) {
    client_hide_all_and_show('client_loader');
    client.browser_view = 'awaited';
    void client.refInAppBrowser?.run_script('history.back()');
    expect_page(longest_load); // there may be no page to go back to
  } else {
    client_hide_all_and_show('client_loader', true);
    client.refInAppBrowser = undefined; // the new window takes its place
    reopen_site();
  }
}
