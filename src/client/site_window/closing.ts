// Closes the window with the game's site.
import { client } from '../state.ts';

/** Closes the window. Events that it still sends are ignored, so its exit doesn't open the main menu. */
export function close_site_window() {
  clearTimeout(client.restart_timeout);
  client.restart_timeout = 0;
  const window = client.refInAppBrowser;
  forget_site_window();
  client.browser_login = 'none';
  window?.hide();
  window?.close();
}

/** Forgets a window that has closed. A login that this has cut short is still known, so that "Continue" repeats it. */
export function forget_site_window() {
  clearTimeout(client.startpage_loader_timer);
  client.refInAppBrowser = undefined;
  client.InAppBrowser_last_url = '';
  client.browser_view = 'hidden';
  client.browser_page = 'none';
}
