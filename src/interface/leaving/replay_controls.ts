// What spectators have, and whoever looks at an ended battle: a way back, a pause and the speed.
import { hide_groups } from '../../battle/page/control_groups.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';

export function show_replay_buttons(): void {
  hide_button('btn_BattleControl');
  hide_groups('fast_battle');
  battle.fastbut_ok = false;
  if (!is_tutorial(battle.btype) && !battle.is_howar) show_button('back_to_game');
  if (battle.initialized) return;
  battle.animspeed_def2 = battle.animspeed_def;
  show_button('pause_button');
  const { speed2_button, speed3_button } = battle.buttons_visible;
  if (!speed2_button && !speed3_button) show_button('speed1_button');
  show_button('info_on');
}
