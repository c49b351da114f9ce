// The data that the site hands out for one registration: a sum to solve, and three texts that are sent back unchanged.
import { type Answer, make_request_channel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { is_shown } from '../page.ts';
import { kdv_eval } from './challenge.ts';

const retry_pause = 2000; // ms

export interface RegistrationData {
  kdv_reg_err_id: string;
  /** The sum's value; NaN when the sum was missing or malformed. */
  kdv_reg_ex: number;
  kdv_reg_idr: string;
  kdv_reg_cache: string;
}

let latest: RegistrationData | undefined;
let failures = 0;
let retry_timer = 0;

/** Returns the latest data, or undefined until the site has answered. It is kept when the player leaves the page. */
export const registration_data = () => latest;

const regloader = make_request_channel({ load: regloader_data_onLoad, error: regloader_data_onError });

export const is_registration_data_awaited = () => regloader.loading;

export function ask_for_registration_data() {
  failures = 0;
  send();
}

/** Replaces data that have been refused, because the site accepts each sum only once. */
export function replace_registration_data() {
  latest = undefined;
  ask_for_registration_data();
}

function send() {
  clearTimeout(retry_timer);
  const query = `from_mobile_app=${config.proof_of_origin}&action=get_data`;
  regloader.get(`${shell.kdv_client_domain}regwar.php?${query}`);
}

function regloader_data_onLoad({ status, text, headers }: Answer) {
  if (status !== 200) return regloader_data_onError();
  failures = 0;
  if (!text.startsWith('data is ready!')) return;
  latest = {
    kdv_reg_err_id: headers.kdv_reg_err_id ?? '',
    kdv_reg_ex: kdv_eval(headers.kdv_reg_ex ?? ''),
    kdv_reg_idr: headers.kdv_reg_idr ?? '',
    kdv_reg_cache: headers.kdv_reg_cache ?? '',
  };
}

/** Tries again: at once after the first failure, and after a pause when more failures follow. */
function regloader_data_onError() {
  if (!is_shown('client_register')) return;
  if (failures++ === 0) send();
  else retry_timer = window.setTimeout(() => is_shown('client_register') && send(), retry_pause);
}
