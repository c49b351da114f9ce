// What the site's window reports, and what the app makes of it: places outside, commands to the app, the site's own
// login page, and the ends of a login and of a registration.
import { shell } from '../../battle/shell_border.ts';
import { phone, type WindowHandlers } from '../../device/phone.ts';
import { kdv_rate_app } from '../links.ts';
import { client_get_my_players_data } from '../login/login_requests.ts';
import { client_show_my_players } from '../login/login_view.ts';
import { client_load_login } from '../login/open_login_screen.ts';
import { kdv_client_set_registered } from '../login/saved_characters.ts';
import {
  client_hide_all_and_show,
  kdv_go_to_error,
  kdv_show_client_main,
  kdv_show_main_menu,
} from '../screens.ts';
import { site_start_address } from '../site_choice.ts';
import { client } from '../state.ts';
import { client_hide_navigation } from '../system_bars.ts';
import { client_load } from '../tutorial/client_load.ts';
import {
  check_if_open_external,
  is_any_home_page,
  is_app_page,
  is_command,
  is_inline_page,
  is_login_page,
} from './address_rules.ts';
import { InAppBrowser_start } from './opening.ts';
import { kdv_client_show_browser } from './showing.ts';

export const site_window_handlers: WindowHandlers = {
  before_load: InAppBrowser_beforeload,
  load_start: InAppBrowser_loadStart,
  load_stop: InAppBrowser_loadStop,
  load_error: InAppBrowser_loadError,
  exit: InAppBrowser_exit,
};

/** Android only. A navigation that is not passed on is dropped. */
function InAppBrowser_beforeload(url: string, load: (url: string) => void) {
  client.InAppBrowser_status = 'before_load';
  if (is_command(url, 'rate_app')) {
    client.kdv_was_rate_app = true;
    kdv_rate_app();
  }
  if (is_command(url, 'switch_account')) return switch_account();
  if (is_command(url, 'main_menu')) return kdv_show_main_menu();
  if (check_if_open_external(url)) {
    phone.open_outside(url);
    return;
  }
  kdv_client_check_login(url);
  if (client.kdv_client_login_page) {
    kdv_client_show_browser();
    return;
  }
  load(url);
}

function InAppBrowser_loadStart(url: string) {
  // On iOS nothing is offered before it loads; on Android the first page and redirects are not.
  if (client.InAppBrowser_status !== 'before_load' && check_if_open_external(url)) return leave_for(url);
  client.InAppBrowser_status = 'load_start';
  if (is_command(url, 'main_menu') || is_behind_the_site(url)) kdv_show_main_menu();
  if (shell.client_android && is_command(url, 'rate_app') && !client.kdv_was_rate_app) kdv_rate_app();
  if (is_command(url, 'switch_account')) switch_account();

  kdv_client_check_login(url);
  if (client.kdv_client_login_page && client.kdv_client_login_start <= 0) {
    const handled = shell.kdv_client_browser_need_show;
    kdv_client_show_browser();
    client.kdv_client_stop_browser = handled;
  } else if (client.InAppBrowser_was_error) {
    kdv_client_show_browser();
    client.InAppBrowser_was_error = false;
  }
}

/** Whoever goes back from the site's first page comes to a page that the app put there, which nobody shall see. */
function is_behind_the_site(url: string) {
  if (is_inline_page(url)) return !shell.client_android && !client.kdv_client_start_login;
  return is_app_page(url) && shell.kdv_client_browser_showed;
}

function InAppBrowser_loadStop(url: string) {
  clearTimeout(client.startpage_loader_timer);
  client.kdv_client_start_login = false;
  client.kdv_was_rate_app = false;
  client.InAppBrowser_status = 'load_stop';
  if (client.kdv_client_inappbrowser_closed) return;
  if (!is_command(url, 'switch_account') && !client.kdv_client_login_page) {
    client.kdv_skip_show_client_main = false;
  }
  if (client.kdv_client_login_start > 0) client.kdv_client_login_start--;
  if (!client.refInAppBrowser || client.InAppBrowser_was_error) return;

  client.InAppBrowser_last_url = url;
  // The app's own pages say nothing about the registration: the next other page does.
  if (client.kdv_client_check_register && !is_app_page(url)) {
    client.kdv_client_check_register = false;
    if (!url.includes('home.php')) return registration_failed();
    kdv_client_set_registered();
  }
  kdv_client_check_login(url);
  if (!client.kdv_client_navigation_was_hidden) client_hide_navigation();
  kdv_client_show_browser();
}

const cancelled_by_the_window = -999; // iOS

function InAppBrowser_loadError(_url: string, code: number) {
  clearTimeout(client.startpage_loader_timer);
  if (!shell.client_android && code === cancelled_by_the_window) return;
  client.InAppBrowser_status = 'load_error';
  if (shell.kdv_client_browser_showed && !client.kdv_client_ignore_error) kdv_go_to_error();
  client.InAppBrowser_was_error = true;
  client.refInAppBrowser?.hide();
}

function InAppBrowser_exit() {
  client.InAppBrowser_status = 'exited';
  client.InAppBrowser_last_url = '';
  if (!client.kdv_skip_show_client_main) kdv_show_client_main();
  client.kdv_client_inappbrowser_closed = true;
  client.refInAppBrowser = undefined;
}

function switch_account() {
  shell.kdv_client_browser_need_show = false;
  shell.kdv_client_browser_showed = false;
  client.kdv_client_ignore_error = true;
  client.kdv_skip_show_client_main = true;
  client_load_login();
  client_hide_all_and_show('client_login');
  client_show_my_players();
}

/** An address outside the app whose load has begun in the window. */
function leave_for(url: string) {
  // The site of another edition does not know the player yet.
  if (is_any_home_page(url) && client.kdv_current_player_id > 0) {
    if (client_get_my_players_data(client.kdv_current_player_id, true)) return;
  }
  if (shell.client_android) {
    client.refInAppBrowser?.hide();
    void client.refInAppBrowser?.run_script('history.back()');
    phone.open_outside(url);
  } else {
    phone.open_outside(url);
    client.refInAppBrowser = undefined;
    shell.kdv_client_browser_need_show = true;
    InAppBrowser_start(client.InAppBrowser_last_url || site_start_address());
  }
}

function registration_failed() {
  client_load('register');
  client.refInAppBrowser?.hide();
  client.InAppBrowser_last_url = '';
}

const kdv_client_check_login = (url: string) => {
  client.kdv_client_login_page = is_login_page(url);
};
