// Shows the site's window in place of the app's screens, or the app's login screen in place of the site's.
import { client_load_login } from '../login/open_login_screen.ts';
import { client_hide_all_and_show } from '../screens.ts';
import { client } from '../state.ts';
import { is_login_page } from './address_rules.ts';

export function refInAppBrowser_show() {
  client.browser_view = 'shown';
  client.refInAppBrowser?.show();
  client_hide_all_and_show('', true);
}

/**
 * Shows the window if the player is waiting for it. Pass the page's `address` if the page may be the site's login: the
 * app then shows its own login screen instead.
 */
export function kdv_client_show_browser(address?: string) {
  const { browser_view, browser_page } = client;
  if (browser_view === 'hidden') return;
  if (address !== undefined && is_login_page(address)) show_login_screen();
  else if (browser_page === 'loading' || browser_page === 'loaded') refInAppBrowser_show();
}

function show_login_screen() {
  client.kdv_client_registered = 0;
  client.kdv_client_logined = false;
  client_load_login();
  client_hide_all_and_show('client_login');
}
