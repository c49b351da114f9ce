// Pages that open outside the app, in the phone's own browser or store.
import { shell } from '../battle/shell_border.ts';
import { phone } from '../device/phone.ts';
import { config } from './config.ts';

export const restore_password = () => phone.open_outside(`${shell.kdv_client_domain}restorepsw.php`);

export const kdv_game_rules_click = () =>
  phone.open_outside(`${shell.kdv_client_domain}help.php?section=5#help_text`);

export const kdv_rate_app = () => phone.open_outside(config.store_page);
