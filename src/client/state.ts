// The shell's state, in four groups. What the combat client reads of it stands in `battle/shell_border.ts`.
import type { AppWindow } from '../device/phone.ts';
import { config } from './config.ts';

/** One character saved on the device. Stored with its keys in this order. */
export interface SavedCharacter {
  id: number;
  nick: string;
  blocked: 0;
  token: string;
  token_id: string;
}

export const make_client_state = () => ({
  // The app and its settings
  kdv_client_initialized: false, // start-up has done its work
  kdv_client_version: '',
  kdv_client_referrer_id: '', // where the installation came from; Android only
  notch_top: 0,
  kdv_alt_server: 0 as 0 | 1, // the mirror site is wanted
  kdv_alt_server_old: 0 as 0 | 1, // the same when the site was last chosen
  kdv_client_fullscreen: false,
  kdv_client_battery_saver: false,
  kdv_client_navigation_was_hidden: false,

  // Characters
  kdv_client_players: [] as SavedCharacter[],
  kdv_current_player_id: 0,
  /** -1 nobody known at start, 0 the site asked for a login, 1 a character logged in; NaN: never stored. */
  kdv_client_registered: -1,
  client_my_selected_player: -1, // for the next login; -1 none
  client_my_selected_player_token: '',
  client_my_selected_player_token_id: '',
  google_selected_player: -1,
  google_token: '',
  pliv: config.first_pliv, // the server may hand out another

  // The way through the tutorial
  kdv_start_clicked: false, // "Create" has been pressed
  kdv_started_second_battle: false,

  // The window with the game's site
  refInAppBrowser: undefined as AppWindow | undefined,
  InAppBrowser_status: 'none' as WindowStatus,
  InAppBrowser_last_url: '', // the last page that loaded; may hold a password, never log it
  refInAppBrowser_url: '', // the last opening, for a delayed reopening; never log it
  restart_timeout: 0,
  InAppBrowser_was_error: false, // the last load failed
  kdv_client_inappbrowser_closed: true,
  kdv_client_login_page: false, // the address just seen is the site's login page
  kdv_client_login_start: 0, // page loads still expected of a posted login form
  kdv_client_start_login: false, // a login form is being opened in a new window
  kdv_client_stop_browser: false, // the site's login page was met and handled at the start of its load
  kdv_client_ignore_error: false, // the user left the site: a failed load brings no error screen
  kdv_skip_show_client_main: false, // the app closes the window itself: no main menu
  kdv_client_check_register: false, // the next page decides whether a registration took
  kdv_client_fullscreen_was: undefined as boolean | undefined, // the setting that the window was opened with
  kdv_was_rate_app: false,
  kdv_client_logined: false, // a login into the site was started
  startpage_loader_timer: 0,
});

export type WindowStatus =
  'none' | 'closed' | 'restarted' | 'before_load' | 'load_start' | 'load_stop' | 'load_error' | 'exited';

export const client = make_client_state();
