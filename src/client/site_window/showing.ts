// Shows the site's window in place of the app's screens, or the app's login screen in place of the site's.
import { shell } from '../../battle/shell_border.ts';
import { client_load_login } from '../login/open_login_screen.ts';
import { client_hide_all_and_show } from '../screens.ts';
import { client } from '../state.ts';

export function refInAppBrowser_show() {
  client.refInAppBrowser?.show();
  client_hide_all_and_show('', true);
}

/** After a load, when the window is wanted. */
export function kdv_client_show_browser() {
  if (!shell.kdv_client_browser_need_show) return;
  if (!client.kdv_client_login_page) {
    shell.kdv_client_browser_showed = true;
    refInAppBrowser_show();
    return;
  }
  client.kdv_client_registered = 0;
  if (!client.kdv_client_stop_browser) {
    client.kdv_skip_show_client_main = true;
    client_load_login();
    client_hide_all_and_show('client_login');
    client.kdv_client_logined = false;
  }
  shell.kdv_client_browser_need_show = false;
  shell.kdv_client_browser_showed = false;
  client.kdv_client_login_page = false;
  client.kdv_client_stop_browser = false;
  client.InAppBrowser_last_url = '';
}
