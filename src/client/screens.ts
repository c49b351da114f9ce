// Switches between the start page's screens, of which one shows at a time, and leads back to the main menu.

import { shell } from '../battle/shell_border.ts';
import { phone } from '../device/phone.ts';
import { client_hide_element, client_show_element, show_element_if } from './page.ts';
import { client } from './state.ts';
import { resume_battle_music, stop_battle_music } from './tutorial/battle_door.ts';

const screens = [
  'client_loader',
  'client_main',
  'client_war',
  'client_register',
  'client_login',
  'client_settings',
  'client_error',
] as const;

type ClientScreen = (typeof screens)[number];

const without_back_arrow = new Set<ClientScreen | ''>(['', 'client_loader', 'client_main', 'client_error']);

/** Screens that the site replaces when its page has loaded. On any other screen the player no longer waits for it. */
const wait_for_site = new Set<ClientScreen | ''>(['', 'client_loader', 'client_error']);

/** Shows one screen. An empty `show_it` hides them all, for the window with the site. */
export function client_hide_all_and_show(show_it: ClientScreen | '', not_hide_browser = false) {
  screens.forEach(client_hide_element);
  shell.battle_screen_shown = show_it === 'client_war';
  if (shell.battle_screen_shown) resume_battle_music();
  else stop_battle_music();
  show_element_if('client_back_in_menu', !without_back_arrow.has(show_it));
  if (show_it) client_show_element(show_it);
  if (!wait_for_site.has(show_it)) client.browser_view = 'hidden';
  if (!not_hide_browser) client.refInAppBrowser?.hide();
}

export function kdv_show_client_main() {
  client_hide_all_and_show('client_main');
  if (shell.client_android) phone.unlock_orientation();
}

/** The name under which the back key, the back arrow and the site's own command call it. */
export { kdv_show_client_main as kdv_show_main_menu };

export const kdv_go_to_error = () => client_hide_all_and_show('client_error');
