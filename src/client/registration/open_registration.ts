// Puts a new registration page on the screen, in place of the tutorial battles.
import { shell } from '../../battle/shell_border.ts';
import { phone } from '../../device/phone.ts';
import { kdv_game_rules_click } from '../links.ts';
import { element, on_release } from '../page.ts';
import register_page from '../pages/register.html?raw';
import { client_hide_all_and_show } from '../screens.ts';
import { load_site_cache } from '../site_window/opening.ts';
import { client_loc_translate } from '../translate.ts';
import { reset_battle } from '../tutorial/tutorial_battles.ts';
import { start_registration } from './registration_page.ts';

export function show_registration() {
  load_site_cache();
  if (shell.client_android) phone.unlock_orientation();
  element('client_register')!.innerHTML = register_page;
  client_loc_translate('register');
  client_hide_all_and_show('client_register');
  reset_battle();
  on_release('kdv_game_rules', kdv_game_rules_click);
  start_registration();
}
