// The shell's state, in four groups. The values that the combat client reads are in `battle/shell_border.ts`.
import type { AppWindow } from '../device/phone.ts';
import { config } from './config.ts';

/** One character saved on the device. It is stored with its keys in this order. */
export interface SavedCharacter {
  id: number;
  nick: string;
  blocked: 0;
  token: string;
  token_id: string;
}

export const make_client_state = () => ({
  // The app and its settings
  kdv_client_initialized: false, // start-up is complete
  kdv_client_version: '',
  kdv_client_referrer_id: '', // where the installation came from; Android only
  notch_top: 0,
  kdv_alt_server: 0 as 0 | 1, // 1: the player wants the mirror site
  kdv_alt_server_old: 0 as 0 | 1, // value of `kdv_alt_server` when the site was last chosen
  kdv_client_fullscreen: false,
  kdv_client_battery_saver: false,
  kdv_client_navigation_was_hidden: false,

  // Characters
  kdv_client_players: [] as SavedCharacter[],
  kdv_current_player_id: 0,
  /** -1: no character known at start, 0: the site asked for a login, 1: a character logged in, NaN: never stored. */
  kdv_client_registered: -1,
  client_my_selected_player: -1, // character chosen for the next login; -1 none
  client_my_selected_player_token: '',
  client_my_selected_player_token_id: '',
  google_selected_player: -1,
  google_token: '',
  pliv: config.first_pliv, // the server may replace it

  // The way through the tutorial
  kdv_start_clicked: false, // "Create" has been pressed
  kdv_started_second_battle: false,

  // The window with the game's site
  refInAppBrowser: undefined as AppWindow | undefined,
  browser_view: 'hidden' as BrowserView,
  browser_page: 'none' as BrowserPage,
  browser_offered: false, // Android: the app has been asked about the next page, which hasn't begun to load yet
  browser_has_stranger: false, // a page of another host has been in the window, and going back may show it again
  browser_login: 'none' as BrowserLogin,
  InAppBrowser_last_url: '', // the last page that loaded; may contain a password, never log it
  restart_timeout: 0, // timer that opens a new window
  startpage_loader_timer: 0, // timer that treats a page as failed when it doesn't arrive
  kdv_client_fullscreen_was: undefined as boolean | undefined, // the full-screen setting when the window was opened
  kdv_client_logined: false, // a login to the site has been started
  kdv_client_check_register: 0, // how often the site may still be asked to let a newly registered character in
});

/** What the player sees of the window. `awaited`: the window, or an error, shows when its page has loaded or failed. */
export type BrowserView = 'hidden' | 'awaited' | 'shown';

/** How far the window's page has loaded. `outside`: the page opens outside the app, and the window never shows it. */
export type BrowserPage = 'none' | 'loading' | 'loaded' | 'failed' | 'outside';

/**
 * A login in a new window loads two pages: the app's own page with the form, then the site's answer to it. In a window
 * that is already open only the answer loads.
 */
export type BrowserLogin = 'none' | 'form' | 'posted';

export const client = make_client_state();
