import type { Controls } from '../../battle/page/controls.ts';
import * as leave from './leave_battle.ts';
import { mission_ok_onRelease } from './mission_button.ts';
import { finish_battle_close_onRelease, finish_return_onRelease } from './result_controls.ts';

export const leaving_controls: Controls = {
  btn_next_Mission: mission_ok_onRelease,
  back_to_game: leave.back_to_game_button_onRelease,
  back_to_home: leave.back_to_home_button_onRelease,
  btn_watch_WatchBattle: leave.btn_watch_WatchBattle_onRelease,
  btn_continue_WatchBattle: leave.btn_continue_WatchBattle_onRelease,
  finish_return: finish_return_onRelease,
  finish_battle_close: finish_battle_close_onRelease,
};
