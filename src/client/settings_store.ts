// The shell's settings. They are kept as text in the page's cookies and in the local store, whose copy is read first.
// The login tokens of the saved characters are never stored here: `login/saved_characters.ts` keeps them.
import { getCookie, setCookies } from '../battle/page/cookies.ts';
import { forget_locally, keep_locally, read_locally } from '../device/local_store.ts';
import { phone } from '../device/phone.ts';
import { config } from './config.ts';

export type SettingName =
  | 'kdv_client_lang' // "1" Russian, "2" English
  | 'kdv_alt_server'
  | 'kdv_client_fullscreen'
  | 'kdv_client_battery_saver'
  | 'kdv_registered'
  | 'current_player_id'
  | 'first_run';

/** Returns the stored text, 0 for "false", or undefined when nothing is stored. */
export function client_getCookie(name: SettingName): string | 0 | undefined {
  const value = read_locally(name) || getCookie(name);
  return value === 'false' ? 0 : value;
}

export function client_setCookies(name: SettingName, value: string | number | boolean) {
  const text = String(value);
  setCookies(name, encodeURIComponent(text));
  if (!keep_locally(name, text)) forget_locally(name); // an old copy would be read in place of the new cookie
  if (phone.platform_id() === 'ios') {
    phone.set_web_view_cookie(new URL(config.sites.english).hostname, name, text);
  }
}
