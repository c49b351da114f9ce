// Opens the window with the game's site, reuses the one that is open, or replaces it after a pause.
import { shell } from '../../battle/shell_border.ts';
import { type AppWindow, phone, type WindowHandlers } from '../../device/phone.ts';
import { client } from '../state.ts';
import { refInAppBrowser_show } from './showing.ts';

const pause_before_reopening = 1000; // ms

let handlers: WindowHandlers;

/** The handlers call what opens windows, so start-up hands them in. */
export function handle_site_window(with_handlers: WindowHandlers) {
  handlers = with_handlers;
}

/** A login form has brought no page in time. */
export const kdv_browser_error = () => handlers.load_error(client.refInAppBrowser_url, -1111);

/**
 * The caller says first, by `kdv_client_browser_need_show`, whether the window shall show once its page has loaded.
 * `anyway` takes a fresh window.
 */
export function InAppBrowser_start(url: string, anyway = false) {
  client.kdv_client_ignore_error = false;
  client.kdv_client_inappbrowser_closed = false;

  const open = client.refInAppBrowser;
  const { kdv_client_fullscreen: full_screen, kdv_client_fullscreen_was: full_screen_was } = client;
  if (open && !anyway && (full_screen_was ?? full_screen) === full_screen) {
    void reuse_window(open, url);
    return;
  }
  if (open) {
    open.hide();
    client.kdv_skip_show_client_main = true;
    open.close();
    client.InAppBrowser_status = 'closed';
  }
  client.InAppBrowser_was_error = false;
  client.kdv_client_fullscreen_was = full_screen;
  client.refInAppBrowser_url = url;
  clearTimeout(client.restart_timeout);
  client.restart_timeout = open ? window.setTimeout(InAppBrowser_restart, pause_before_reopening) : 0;
  if (!open) open_window();
}

async function reuse_window(open: AppWindow, url: string) {
  await open.run_script(`location.replace(${JSON.stringify(url)})`);
  if (client.InAppBrowser_was_error || !shell.kdv_client_browser_need_show) return;
  shell.kdv_client_browser_showed = true;
  refInAppBrowser_show();
}

function InAppBrowser_restart() {
  client.InAppBrowser_was_error = false;
  client.kdv_client_inappbrowser_closed = false;
  client.kdv_client_ignore_error = false;
  client.kdv_skip_show_client_main = false;
  client.restart_timeout = 0;
  open_window();
  client.InAppBrowser_status = 'restarted';
}

function open_window() {
  const full_screen = shell.client_android && client.kdv_client_fullscreen_was === true;
  /** A window that has been replaced still sends events. */
  const if_current =
    <Arguments extends unknown[]>(handle: (...values: Arguments) => void) =>
    (...values: Arguments) => {
      if (client.refInAppBrowser === opened) handle(...values);
    };
  const opened: AppWindow = phone.open_window(
    client.refInAppBrowser_url,
    { full_screen },
    {
      before_load: if_current(handlers.before_load),
      load_start: if_current(handlers.load_start),
      load_stop: if_current(handlers.load_stop),
      load_error: if_current(handlers.load_error),
      exit: if_current(handlers.exit),
    },
  );
  client.refInAppBrowser = opened;
}
