// What the practice server's pages get and what they answer.
import type { Accounts, Character } from './accounts.ts';

export interface PageRequest {
  accounts: Accounts;
  /** The folder of the page: "site_ru", "site_en", "site_mirror" or that of a start server. */
  site: string;
  russian: boolean;
  query: URLSearchParams;
  form: URLSearchParams;
  posted: boolean;
  /** The character that is logged in on the site. */
  character?: Character;
}

export interface Answer {
  status?: number;
  type?: string;
  headers?: Record<string, string>;
  text?: string;
}

export type Pages = Record<string, (request: PageRequest) => Answer | Promise<Answer>>;

export const json = (value: object): Answer => ({ type: 'application/json', text: JSON.stringify(value) });

export const go_to = (address: string, headers = {}): Answer => ({
  status: 302,
  headers: { Location: address, ...headers },
});

export const escape_html = (text: string) =>
  text.replace(/[&"<>]/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * Returns true when a request carries the app's code, 13 letters and digits. The app sends it with every login and
 * registration.
 */
export const comes_from_app = (fields: URLSearchParams) =>
  /^[a-z0-9]{13}$/i.test(fields.get('from_mobile_app') ?? '');
