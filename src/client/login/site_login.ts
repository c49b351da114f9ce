// Logs the selected character, or the typed name, into the site inside the site's window.
import type { AppWindow } from '../../device/phone.ts';
import { is_shown } from '../page.ts';
import { client_setCookies } from '../settings_store.ts';
import { expect_page, InAppBrowser_start } from '../site_window/opening.ts';
import { kdv_client_show_browser } from '../site_window/showing.ts';
import { client } from '../state.ts';
import { login_form_page } from './login_form_page.ts';
import { client_add_player, kdv_client_set_registered } from './saved_characters.ts';

const longest_opening = 15_000; // ms until a new window has the app's own page with the form
export const longest_login = 30_000; // ms until the site's page that follows a posted form has loaded

/** The site's answer for a character that it lets in. */
export interface LoginGrant {
  pl_id: number | string;
  pl_nik: string;
  token: string;
  token_id: string;
}

/** Completes a login by password, token or Google account. */
export function finish_login(grant: Partial<LoginGrant>) {
  save_and_log_in(grant);
  if (client.kdv_client_registered === -1) kdv_client_show_browser();
  kdv_client_set_registered();
}

/** Saves the character and logs it in. Without an id no character is saved, and the typed name logs in. */
export function save_and_log_in({ pl_id, pl_nik = '', token = '', token_id = '' }: Partial<LoginGrant>) {
  const id = pl_id ? Number(pl_id) : -1;
  if (pl_id) client_add_player(id, pl_nik, token, token_id);
  select_for_login(id, token, token_id);
  login_start();
}

export function select_for_login(id: number, token: string, token_id: string) {
  client.client_my_selected_player = id;
  client.client_my_selected_player_token = token;
  client.client_my_selected_player_token_id = token_id;
}

/** Returns true while the site loads for the character that is chosen. Another login would only begin it anew. */
export function is_site_on_its_way() {
  const { browser_view, google_selected_player, client_my_selected_player, kdv_current_player_id } = client;
  const chosen = google_selected_player === -1 ? client_my_selected_player : google_selected_player;
  return browser_view === 'awaited' && chosen === kdv_current_player_id;
}

/** A player who has gone on to one of these screens meanwhile no longer waits for the login. */
const other_screens = ['client_main', 'client_settings', 'client_war'];

/**
 * Logs in inside the site's window, and shows it when the site has answered. If the player has gone elsewhere, the
 * window stays hidden until he presses "Continue".
 */
export function login_start() {
  client.kdv_client_logined = true;
  if (client.client_my_selected_player !== -1) {
    client_setCookies('current_player_id', client.client_my_selected_player);
    client.kdv_current_player_id = client.client_my_selected_player;
  } else client.kdv_current_player_id = 0; // the site hasn't said whose name was typed
  const page = login_form_page();
  // The form holds the character's token, so only a page of the game may carry it. After a failed load the window
  // has none. While another login is under way there, its pages would be taken for those of this one.
  const { browser_has_stranger, browser_page, browser_login, refInAppBrowser } = client;
  const may_carry = !browser_has_stranger && browser_page !== 'failed' && browser_login === 'none';
  const open = may_carry ? refInAppBrowser : undefined;
  const is_elsewhere = client.browser_view === 'hidden' && other_screens.some(is_shown);
  const view = is_elsewhere ? 'hidden' : 'awaited';
  if (open) {
    client.browser_view = view;
    void post_in_open_window(open, page);
  } else InAppBrowser_start(`data:text/html;base64,${utf8_base64(page)}`, view, true);
  client.browser_login = 'form';
  expect_page(open ? longest_login : longest_opening);
}

async function post_in_open_window(window: AppWindow, page: string) {
  await window.run_script(`document.documentElement.innerHTML = ${JSON.stringify(page)}`);
  // A script that is inserted as markup doesn't run, so the form's own one can't send it.
  await window.run_script('document.getElementById("loginForm").submit()');
  kdv_client_show_browser();
}

const utf8_base64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));
