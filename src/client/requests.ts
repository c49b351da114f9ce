// What the shell's requests to the game's servers have in common.
import { shell } from '../battle/shell_border.ts';
import { device_uuid } from './device_id.ts';
import { client } from './state.ts';

/** Returns the fields form-encoded, in their order. */
export const form_body = (fields: Record<string, string | number>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** Returns the fields that end the app's requests for login, for registration and for the site's start page. */
export const app_request_tail = () => ({
  app_ver: client.kdv_client_version,
  notch_width: shell.notch_width,
  notch_top: client.notch_top,
  uuid: device_uuid(),
});

/** Returns the JSON object in a server's answer, or undefined for anything else. */
export function read_json_object<T extends object>(text: string): Partial<T> | undefined {
  try {
    const answer = JSON.parse(text);
    return typeof answer === 'object' && answer && !Array.isArray(answer) ? answer : undefined;
  } catch {
    return undefined;
  }
}

/** Returns true for a yes, which servers write as 1, "1" or true. */
export const is_yes = (value: unknown) => value === true || Number(value) === 1;
