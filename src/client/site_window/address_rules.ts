// Decides what an address in the site's window means to the app: a page of the site, a command, or a page that opens
// outside the app.
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';

const inline_page = /^(https?:\/\/)?data:text\/html;base64/;

/** Returns true for pages that the app puts into the window itself: the login form, and the page that fills the cache. */
export const is_app_page = (url: string) =>
  inline_page.test(url) || url.startsWith(`${shell.kdv_client_domain}kdv_cache_load.php`);

export const is_inline_page = (url: string) => inline_page.test(url);

export type SiteCommand = 'switch_account' | 'main_menu' | 'rate_app';

const commands: Record<SiteCommand, string> = {
  switch_account: 'home.php?app_switch_account',
  main_menu: 'home.php?go_main_menu',
  rate_app: 'home.php?app_rate_it',
};

export const is_command = (url: string, command: SiteCommand) =>
  url.startsWith(shell.kdv_client_domain + commands[command]);

const is_any_command = (url: string) =>
  Object.keys(commands).some((command) => is_command(url, command as SiteCommand));

export const is_login_page = (url: string) =>
  url === shell.kdv_client_domain || url.startsWith(`${shell.kdv_client_domain}login.php`);

/**
 * Returns true when the window can start with this address. A command would act again, a login form would be sent
 * again, and the page that fills the cache is blank.
 */
export const can_open_again = (url: string) => url !== '' && !is_any_command(url) && !is_app_page(url);

const on_any_site = (url: string, page: string) =>
  Object.values(config.sites).some((site) => url.startsWith(site + page));

/** Returns true for the home page of any edition's site. */
export const is_any_home_page = (url: string) => on_any_site(url, 'home.php');

function is_on_image_host(url: string) {
  const site = shell.kdv_client_domain;
  const image_host =
    site === config.sites.mirror ? config.mirror_image_host : site.replace('://www.', '://im.');
  return url.startsWith(image_host);
}

/** Returns true for pages of the game, in any edition, and of the app itself. No other page may get the login. */
export const is_of_game = (url: string) =>
  inline_page.test(url) || on_any_site(url, '') || is_on_image_host(url);

/** Returns true for an address that opens outside the app. */
export function check_if_open_external(url: string) {
  if (url.indexOf('&app_open_in_browser=1') > 0) return true;
  const stays =
    url.startsWith(shell.kdv_client_domain) ||
    is_on_image_host(url) ||
    inline_page.test(url) ||
    on_any_site(url, 'change_language.php');
  return !stays;
}
