// What the practice server's pages are given and what they answer.
import type { Accounts, Character } from './accounts.ts';

export interface PageRequest {
  accounts: Accounts;
  /** The folder that was asked: "site_ru", "site_en", "site_mirror" or a start server's. */
  site: string;
  russian: boolean;
  query: URLSearchParams;
  form: URLSearchParams;
  posted: boolean;
  /** Who is logged in on the site. */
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

/** Every login and registration of the app carries its code: 13 letters and digits. */
export const comes_from_app = (fields: URLSearchParams) =>
  /^[a-z0-9]{13}$/i.test(fields.get('from_mobile_app') ?? '');
