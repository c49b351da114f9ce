// The chain of ticks that moves a battle. After a tick that drew, the display's next frame schedules the next one; any
// other tick schedules it at once. So there is never more than one tick waiting.
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { battle } from '../../battle/state.ts';
import { animate_army } from './animate_army.ts';
import { begin_tick, time_to_next_tick } from './frame_timing.ts';

/** Runs one tick. The chain ends when there is no battle, and when the page is about to be loaded again. */
export function timer_show_army(): void {
  clearTimeout(battle.next_timer_timeout); // a new battle starts with a tick of its own
  battle.next_timer_timeout = 0;
  if (!battle.war_scr || !battle.was_benchmark || battle.stop_drawing) return;
  try {
    begin_tick(battle, performance.now());
    animate_army(battle.nframe, battle.was_skip_frame);
  } catch (failure) {
    my_alert(`${failure_text(failure)} ${battle.war_scr}`);
  } finally {
    if (!battle.next_timer_ok && !battle.next_timer_timeout) next_timer();
  }
}

export function next_timer(): void {
  const wait = time_to_next_tick(battle, performance.now());
  battle.next_timer_timeout = window.setTimeout(timer_show_army, wait);
}

/** Called by the renderer's ticker: counts the display's frames, and schedules the next tick after one that drew. */
export function on_display_frame(): void {
  battle.fps_test++;
  if (!battle.next_timer_ok) return;
  battle.next_timer_ok = false;
  next_timer();
}
