// Prepares the result window when the server has reported the end of the battle, and lets the player close and reopen
// it.
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { _2TU_FAST } from '../../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { showfinish } from '../../playback/battle_end/showfinish.ts';
import { check_fin_pressed_level } from '../../playback/hint_arrows/after_battle.ts';
import { hide_windows } from '../windows.ts';

/** Prepares the result window. It waits behind a button, because the last turn still has to be played. */
export function prep_finish(): void {
  const { srt_fin, src_fin, btype } = battle;
  const length = srt_fin.indexOf('|#');
  showfinish(srt_fin.slice(1, 1 + length), src_fin);
  if (is_tutorial(btype) || btype === _2TU_FAST) return; // the tutorial battles fill no result window
  show_button('finish_return');
  check_fin_pressed_level();
  hide_button('win_BattleResult');
}

export function finish_return_onRelease(): void {
  hide_button('finish_return');
  hide_windows();
  show_button('win_BattleResult');
  check_fin_pressed_level();
}

export function finish_battle_close_onRelease(): void {
  battle.close_fin_pressed = true;
  show_button('finish_return');
  check_fin_pressed_level();
  hide_button('win_BattleResult');
}
