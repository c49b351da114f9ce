// The ways out of a battle, to the page of the game that the player came from.
import { operations } from '../../battle/operations.ts';
import { getURL } from '../../battle/page/navigation.ts';
import { _CAMPAIGN_WAR } from '../../battle/rules/battle_type_names.ts';
import { is_naim_guild } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';

export function btn_watch_WatchBattle_onRelease(): void {
  const shared = battle.crclink ? `&show_for_all=${battle.crclink}` : '';
  getURL(`war.php?lt=-1&warid=${battle.warid}&html5=1${shared}`);
}

export function btn_continue_WatchBattle_onRelease(): void {
  const { btype, btypeold, playero, was_insert, firstbattle } = battle;
  if (btypeold === _CAMPAIGN_WAR && playero > 0) getURL('campaign.php');
  else if (is_naim_guild(btype) && playero > 0 && was_insert && !firstbattle) getURL('map.php');
  else getURL('home.php');
}

export function back_to_game_button_onRelease(): void {
  if (shell.kdv_app_client && operations.onBackKeyDown) operations.onBackKeyDown();
  else if (history.length > 1 && (document.referrer || battle.android)) go_back();
  else getURL('home.php');
}

const longest_wait = 5000; // ms for the page before this one to appear

let left_at = Number.NEGATIVE_INFINITY;

/** Goes back one page. Until that page appears, another press would go back one more. */
function go_back(): void {
  if (Date.now() - left_at < longest_wait) return;
  left_at = Date.now();
  history.back();
}

export const back_to_home_button_onRelease = (): void => getURL('home.php');
