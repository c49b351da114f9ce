// Switches to the alternative start server when the one in use can't be reached.
import { shell } from '../battle/shell_border.ts';
import { config } from './config.ts';
import { set_check_box } from './page.ts';
import { client_setCookies } from './settings_store.ts';
import { client_set_domain } from './site_choice.ts';
import { client } from './state.ts';

/** Switches only once, and never back. */
export function try_change_reg_server() {
  const { russian, english, alternative } = config.start_servers;
  if (shell.kdv_reg_server !== russian && shell.kdv_reg_server !== english) return;
  if (shell.kdv_reg_server === russian) {
    client_setCookies('kdv_alt_server', 1);
    client.kdv_alt_server = 1;
    set_check_box('alt_server_set_checkbox', true);
    client_set_domain();
  }
  shell.server_name = alternative;
  shell.kdv_reg_server = alternative;
}
