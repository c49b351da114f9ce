// Chooses the language, the start server and the site of the game that the app uses.
import { shell } from '../battle/shell_border.ts';
import { config } from './config.ts';
import { app_request_tail, form_body } from './requests.ts';
import { client_getCookie } from './settings_store.ts';
import { client } from './state.ts';

export interface LanguageFacts {
  stored_language?: string | 0;
  stored_mirror?: string | 0;
  /** The phone's language tag, for example uk-UA. */
  phone_language: string;
}

const speak_russian = new Set(['ru', 'be', 'az', 'uk', 'kk', 'hy', 'ka', 'ky', 'tk']);

/**
 * Chooses the language, the mirror and the start server. With a stored language the app always starts on the Russian
 * start server; otherwise the phone's language decides.
 */
export function choose_language({ stored_language, stored_mirror, phone_language }: LanguageFacts) {
  const mirror = stored_mirror && stored_mirror !== '0' ? 1 : 0;
  if (stored_language) {
    const client_lang = Number(stored_language) === 1 ? 0 : 1;
    return { client_lang, mirror, start_server: 'russian' } as const;
  }
  const language = phone_language.slice(0, 2).toLowerCase();
  if (!speak_russian.has(language)) return { client_lang: 1, mirror, start_server: 'english' } as const;
  // A phone set to Ukrainian gets the mirror, but that choice isn't stored.
  if (language === 'uk' && !mirror) return { client_lang: 0, mirror: 1, start_server: 'english' } as const;
  return { client_lang: 0, mirror, start_server: 'russian' } as const;
}

export function choose_site(client_lang: 0 | 1, mirror: 0 | 1) {
  if (client_lang === 1) return 'english';
  return mirror ? 'mirror' : 'russian';
}

/** Called when the page loads. */
export function set_language_and_servers() {
  const { client_lang, mirror, start_server } = choose_language({
    stored_language: client_getCookie('kdv_client_lang'),
    stored_mirror: client_getCookie('kdv_alt_server'),
    phone_language: navigator.language,
  });
  set_client_lang(client_lang);
  client.kdv_alt_server = mirror;
  shell.kdv_reg_server = config.start_servers[start_server];
  client_set_domain();
}

/** Sets the app's language. The page holds some texts in both languages and shows those in the document's language. */
export function set_client_lang(lang: 0 | 1) {
  shell.client_lang = lang;
  document.documentElement.lang = lang === 0 ? 'ru' : 'en';
}

/** Switches to the site that fits the language and the mirror setting. The site's window starts afresh there. */
export function client_set_domain() {
  client.InAppBrowser_last_url = '';
  shell.kdv_client_domain = config.sites[choose_site(shell.client_lang, client.kdv_alt_server)];
  client.kdv_alt_server_old = client.kdv_alt_server;
}

export const kdv_client_home_url = () => `${shell.kdv_client_domain}home.php`;

/** Returns the address of the site's home page as the app first opens it. */
export const site_start_address = () => `${kdv_client_home_url()}?${form_body(app_request_tail())}`;
