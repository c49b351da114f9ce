// Reports to the start server that the app runs, and where the installation came from. This happens once per
// installation, on Android only.
import { make_request_channel } from '../battle/server/request_channel.ts';
import { shell } from '../battle/shell_border.ts';
import { device_uuid } from './device_id.ts';
import { client_getCookie, client_setCookies } from './settings_store.ts';
import { try_change_reg_server } from './start_server.ts';
import { client } from './state.ts';

const reg_kdv_loader = make_request_channel({
  error: () => {
    // The switch may also change the site. For a player who has logged in, all links would then open outside the app.
    if (!client.kdv_start_clicked && !client.kdv_client_logined) try_change_reg_server();
  },
});

/**
 * Sends the report if it is due. It may go out just before a character logs in, because the first screen isn't decided
 * yet.
 */
export function kdv_client_check_first_run() {
  const nobody_known = client.kdv_current_player_id <= 0 && client.kdv_client_registered === -1;
  if (!nobody_known || client_getCookie('first_run')) return;
  client_setCookies('first_run', 1);
  const referrer = encodeURIComponent(client.kdv_client_referrer_id);
  const uuid = encodeURIComponent(device_uuid());
  const query = `app_first_run=1&reffererSTR=${referrer}&uuid=${uuid}&rand=${Math.random()}`;
  reg_kdv_loader.get(`${shell.kdv_reg_server}battle.php?${query}`);
}
