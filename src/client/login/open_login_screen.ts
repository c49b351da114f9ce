// Prepares the login screen: its texts, its first view and empty inputs. Closes the site's window, which the login
// screen replaces.
import { set_input } from '../page.ts';
import { close_site_window } from '../site_window/closing.ts';
import { client_loc_translate } from '../translate.ts';
import { client_reset_login_view } from './login_view.ts';

export function client_load_login() {
  client_loc_translate('login');
  client_reset_login_view();
  set_input('login_name', '');
  set_input('login_password', '');
  close_site_window();
}
