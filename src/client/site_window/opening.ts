// Opens the window with the game's site, reuses the one that is open, or replaces it after a pause.
import { shell } from '../../battle/shell_border.ts';
import { type AppWindow, phone, type WindowHandlers, type WindowOptions } from '../../device/phone.ts';
import { site_start_address } from '../site_choice.ts';
import { type BrowserView, client } from '../state.ts';
import { can_open_again } from './address_rules.ts';
import { close_site_window } from './closing.ts';
import { kdv_client_show_browser } from './showing.ts';

const pause_before_reopening = 1000; // ms
export const longest_load = 60_000; // ms

let handlers: WindowHandlers;

/** Takes the handlers from start-up. They can't be imported here, because they open windows themselves. */
export function handle_site_window(with_handlers: WindowHandlers) {
  handlers = with_handlers;
}

/** Treats the page as failed if it neither arrives nor fails within this time (ms). */
export function expect_page(within: number) {
  clearTimeout(client.startpage_loader_timer);
  client.startpage_loader_timer = window.setTimeout(() => handlers.load_error('', -1111), within);
}

/**
 * Shows `url` in the open window if possible, else in a new one. With `anyway` it always opens a new window. A page that
 * is only loaded ahead doesn't take the place of a login: "Continue" would wait for that login in vain.
 */
export function InAppBrowser_start(url: string, view: Exclude<BrowserView, 'shown'>, anyway = false) {
  const is_ahead = view === 'hidden' && !anyway;
  if (is_ahead && client.browser_login !== 'none') return;
  const { refInAppBrowser: open, kdv_client_fullscreen: full_screen } = client;
  const may_reuse = !anyway && !client.browser_has_stranger;
  if (open && may_reuse && client.kdv_client_fullscreen_was === full_screen) {
    client.browser_view = view;
    void reuse_window(open, url);
    if (view === 'awaited') expect_page(longest_load);
    return;
  }
  const is_one_closing = open !== undefined || client.restart_timeout !== 0;
  close_site_window();
  client.browser_view = view;
  client.kdv_client_fullscreen_was = full_screen;
  if (is_one_closing) client.restart_timeout = window.setTimeout(open_window, pause_before_reopening, url);
  else open_window(url);
  if (view === 'awaited') expect_page(longest_load);
}

/** Shows the last page again in a new window, or the site's first page if the last one can't be opened again. */
export function reopen_site() {
  const last = client.InAppBrowser_last_url;
  InAppBrowser_start(can_open_again(last) ? last : site_start_address(), 'awaited', true);
}

/** Loads the page that fills the site's cache for the first visit, hidden, while a new player registers. */
export const load_site_cache = () =>
  InAppBrowser_start(
    `${shell.kdv_client_domain}kdv_cache_load.php?step=2&app=1&android=1&sex=0&race=4`,
    'hidden',
  );

async function reuse_window(open: AppWindow, url: string) {
  await open.run_script(`location.replace(${JSON.stringify(url)})`);
  kdv_client_show_browser();
}

function open_window(url: string) {
  client.restart_timeout = 0;
  client.browser_page = 'loading';
  client.browser_offered = false;
  client.browser_has_stranger = false;
  /** Drops events of a window that has been replaced: it still sends some. */
  const if_current =
    <Arguments extends unknown[]>(handle: (...values: Arguments) => void) =>
    (...values: Arguments) => {
      if (client.refInAppBrowser === opened) handle(...values);
    };
  const opened: AppWindow = phone.open_window(url, window_options(), {
    before_load: if_current(handlers.before_load),
    load_start: if_current(handlers.load_start),
    load_stop: if_current(handlers.load_stop),
    load_error: if_current(handlers.load_error),
    exit: if_current(handlers.exit),
  });
  client.refInAppBrowser = opened;
}

/**
 * The site has its own controls, so the window has no bars. It is made for wider screens than some phones have, so its
 * pages are scaled down and can be zoomed.
 */
const window_options = (): WindowOptions => ({
  full_screen: shell.client_android && client.kdv_client_fullscreen_was === true,
  address_bar: false,
  toolbar: false,
  zoom: true,
  viewport_scaling: true,
  overscroll: shell.client_android,
});
