// The button of the task window, which leads a new player on from the first battle's greeting to the registration.
import { mathrandom } from '../../battle/numbers.ts';
import { operations } from '../../battle/operations.ts';
import { is_rest_of_double_click } from '../../battle/page/double_press.ts';
import { preload_other } from '../../battle/page/home_cache.ts';
import { getURL } from '../../battle/page/navigation.ts';
import { hide_button } from '../../battle/page/page_elements.ts';
import { _QUESTWAR, _REGWAR1, _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { fastloadmy2 } from '../../battle/server/side_requests.ts';
import { shell } from '../../battle/shell_border.ts';
import { site_addresses } from '../../battle/site_addresses.ts';
import { battle } from '../../battle/state.ts';
import { calcComs } from '../../playback/calc_coms.ts';
import { showreghint } from '../../playback/tutorial/help_overlay.ts';
import { show_war_buttons } from '../../turn_order/war_buttons.ts';

/** Also called by a press on the field while the window is open. */
export function mission_ok_onRelease(): void {
  const { btype, was_preload2, book_closed_timer } = battle;
  if (is_rest_of_double_click(book_closed_timer)) return; // it would close the task that follows
  hide_button('win_Mission');
  report_first_task();
  if (btype === _REGWAR2 && !was_preload2) preload_other();
  if (battle.continue_reg) {
    register();
    return;
  }
  show_war_buttons();
  if (needs_help()) showreghint();
  else calcComs();
}

/** Tells the server, once, that the player has begun. */
function report_first_task(): void {
  const { btype, reg_dalee, no_reg_stat, player, warid } = battle;
  if (btype !== _REGWAR1 || reg_dalee || no_reg_stat) return;
  battle.reg_dalee = 1;
  fastloadmy2(`battle.php?reg_dalee=1&pl_id=${player}&warid=${warid}&rand=${mathrandom()}`);
}

function register(): void {
  if (shell.kdv_app_client) operations.client_load?.('register');
  else {
    const address = `regwar.php?race=${battle.umelka[1][0]}${getplstring(battle.player ?? 0)}`;
    getURL(site_addresses.main[battle.lang] + address);
  }
}

/**
 * Returns the player's part of the address. By `rnd` the registration page recognises that the battle has sent him.
 */
const getplstring = (player: number): string => `&pl_id=${player}&rnd=${(player * 7919 + 104729) % 1000003}`;

function needs_help(): boolean {
  const { btype, demomode, firstbattle, lastturn, finished } = battle;
  if (demomode || finished || btype === _QUESTWAR) return false;
  return is_tutorial(btype) || (btype === 1000 && firstbattle === 1 && lastturn === 1);
}
