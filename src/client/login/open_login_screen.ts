// Makes the login screen ready: its texts, its first view, empty inputs. It takes the place of the site's window.
import { set_input } from '../page.ts';
import { client } from '../state.ts';
import { client_loc_translate } from '../translate.ts';
import { client_reset_login_view } from './login_view.ts';

export function client_load_login() {
  client_loc_translate('login');
  client_reset_login_view();
  set_input('login_name', '');
  set_input('login_password', '');
  if (!client.refInAppBrowser) return;
  client.refInAppBrowser.hide();
  client.kdv_skip_show_client_main = true;
  client.InAppBrowser_status = 'closed';
  client.refInAppBrowser.close();
  clearTimeout(client.restart_timeout);
  client.restart_timeout = 0;
}
