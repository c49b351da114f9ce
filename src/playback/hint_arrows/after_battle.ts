// Shows beginners the way out of a battle that has ended.
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { battle } from '../../battle/state.ts';
import { below_control } from './arrow_point.ts';

const first_expert_level = 6;

export function check_fin_pressed_level(): void {
  if (!(battle.heroes[1] > 0) || battle.pl_level >= first_expert_level) return;
  show_div_arrow('btn_continue_WatchBattle', '', below_control);
  if (battle.close_fin_pressed) show_div_arrow('finish_return');
}
