// Stops a battle and resets the state, so that the next battle finds the page as the first one did.
import { operations } from '../operations.ts';
import { hide_button } from '../page/page_elements.ts';
import { loader } from '../server/orders.ts';
import { refresh_data, stop_polling } from '../server/polling.ts';
import { drop_side_requests } from '../server/side_requests.ts';
import { shell } from '../shell_border.ts';
import { battle, restore_reset_values } from '../state.ts';
import { init_combat_data } from './init_combat_data.ts';

/** `cont` is the id of the page element whose battle ends; '' when there is none. */
export function reset_combat_data(cont: string) {
  shell.kdv_client_regwar_load_start = false;
  battle.ticker?.stop();
  clearTimeout(battle.next_timer_timeout);
  stop_polling();
  // An answer about this battle must not reach the next one.
  refresh_data.drop();
  loader.drop();
  drop_side_requests();
  operations.remove_stages?.(cont);
  restore_reset_values();
  init_combat_data('');
  hide_button('faction_Select');
  operations.hide_war_buttons?.(true);
}
