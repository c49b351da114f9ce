// Logs the selected character, or the typed name, into the site inside the site's window.
import { shell } from '../../battle/shell_border.ts';
import { client_setCookies } from '../settings_store.ts';
import { InAppBrowser_start, kdv_browser_error } from '../site_window/opening.ts';
import { kdv_client_show_browser } from '../site_window/showing.ts';
import { client } from '../state.ts';
import { login_form_page } from './login_form_page.ts';

const longest_login = 15_000; // ms

export function login_start() {
  client.kdv_client_logined = true;
  client.kdv_client_login_start = 2; // the form's page and the answer to its post
  client.kdv_client_stop_browser = false;
  if (client.client_my_selected_player !== -1) {
    client_setCookies('current_player_id', client.client_my_selected_player);
    client.kdv_current_player_id = client.client_my_selected_player;
  }
  const page = login_form_page();
  if (client.refInAppBrowser) void post_in_open_window(page);
  else {
    shell.kdv_client_browser_need_show = true;
    client.kdv_client_start_login = true;
    clearTimeout(client.startpage_loader_timer);
    client.startpage_loader_timer = window.setTimeout(kdv_browser_error, longest_login);
    InAppBrowser_start(`data:text/html;base64,${utf8_base64(page)}`);
  }
}

async function post_in_open_window(page: string) {
  const window = client.refInAppBrowser!;
  await window.run_script(`document.documentElement.innerHTML = ${JSON.stringify(page)}`);
  // A script that arrives as markup does not run.
  await window.run_script('document.getElementById("loginForm").submit()');
  shell.kdv_client_browser_need_show = true;
  kdv_client_show_browser();
}

const utf8_base64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));
