// Android's system bars, which the app hides.
import { phone } from '../device/phone.ts';
import { client } from './state.ts';

export function client_hide_navigation() {
  client.kdv_client_navigation_was_hidden = true;
  phone.hide_navigation();
}
