// The controls for spectators and for players who look at an ended battle: a way back, pause and speed.

import { operations } from '../battle/operations.ts';
import { hide_groups } from '../battle/page/control_groups.ts';
import type { Controls } from '../battle/page/controls.ts';
import { hide_button, is_any_shown, is_visible_element, show_button } from '../battle/page/page_elements.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { battle } from '../battle/state.ts';

export function show_replay_buttons(): void {
  hide_groups('fast_battle');
  if (!has_lent_army()) {
    hide_button('btn_BattleControl');
    battle.fastbut_ok = false;
  }
  if (!is_tutorial(battle.btype) && !battle.is_howar) show_button('back_to_game');
  if (battle.was_preload) return; // only once, although the battle gets ready again after each summoned stack
  if (!is_any_shown(Object.keys(replay_controls))) show_pace_buttons(true);
  show_button('info_on');
}

/** Returns true while another player commands the viewer's army. The viewer may then take it back. */
function has_lent_army(): boolean {
  const { player = 0, pl_ids, battle_ended } = battle;
  return player > 0 && pl_ids.includes(player) && !battle_ended;
}

export function pause_button_onRelease(): void {
  show_button('play_button');
  hide_button('pause_button');
  battle.gpause = true;
}

/** Resumes a paused battle. The frame rate is measured anew, because the pause has shown no frames. */
export function play_button_onRelease(): void {
  // Clears what the pause has let the hover show: while the battle plays, the hover changes nothing
  operations.onMouseMoveFlash?.(false, -1, -1);
  hide_button('play_button');
  show_button('pause_button');
  Object.assign(battle, { gpause: false, fps_test: 0, fps_time: Date.now() });
}

/** One of these buttons is shown at a time. Releasing it shows `next` and sets `times` the battle's own speed. */
const speeds = [
  { shown: 'speed1_button', next: 'speed2_button', times: 2 },
  { shown: 'speed2_button', next: 'speed3_button', times: 0.5 },
  { shown: 'speed3_button', next: 'speed1_button', times: 1 },
];

export function speed_button_onRelease(): void {
  const speed = speeds.find(({ shown }) => is_visible_element(shown));
  if (!speed) return;
  hide_button(speed.shown);
  show_button(speed.next);
  battle.animspeed_def = speed.times * battle.animspeed_def2;
}

export const replay_controls: Controls = {
  pause_button: pause_button_onRelease,
  play_button: play_button_onRelease,
  speed1_button: speed_button_onRelease,
  speed2_button: speed_button_onRelease,
  speed3_button: speed_button_onRelease,
};

/** Shows the buttons of a battle that plays at its own speed, or none if the viewer can't change its pace. */
function show_pace_buttons(can_change: boolean): void {
  Object.keys(replay_controls).forEach(hide_button);
  if (can_change) ['pause_button', 'speed1_button'].forEach(show_button);
}

/** Ends a pause and plays on at the battle's own speed. `can_change` says whether the viewer can still change that. */
export function reset_pace(can_change: boolean): void {
  if (battle.gpause) play_button_onRelease();
  battle.animspeed_def = battle.animspeed_def2;
  show_pace_buttons(can_change);
}
