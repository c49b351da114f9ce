// Decides when the next tick comes, and whether a late tick skips its draw.

/** The part of the battle's state that these decisions read and write. */
export interface FrameTiming {
  timer_interval: number; // ms
  last_timer_in: number; // start of the last tick that did its work, 0 none yet
  nframe: number;
  animspeed_def: number; // animation frames per tick; below 1 means half speed
  animspeed: number; // the same for this tick
  was_skip_frame: 0 | 1;
  total_skips: number;
}

/** Returns the ms between two ticks, which are twice as far apart at half speed. */
const interval = ({ timer_interval, animspeed_def }: FrameTiming): number =>
  timer_interval * (animspeed_def < 1 ? 2 : 1);

/**
 * Begins a tick at the time `now`. A tick that comes two intervals or more after the last one is late: it makes a
 * double step and skips its draw. It never skips the draw twice in a row.
 */
export function begin_tick(timing: FrameTiming, now: number): void {
  timing.nframe++;
  timing.last_timer_in ||= now;
  const is_late = now - timing.last_timer_in >= 2 * interval(timing);
  timing.animspeed = Math.max(1, timing.animspeed_def) * (is_late ? 2 : 1);
  timing.last_timer_in = now;
  timing.total_skips = is_late ? timing.total_skips + 1 : 0;
  if (timing.total_skips > 1) timing.total_skips = 0;
  timing.was_skip_frame = timing.total_skips ? 1 : 0;
}

/** Returns how long to wait from `now` for the next tick, in ms. */
export function time_to_next_tick(timing: FrameTiming, now: number): number {
  const { last_timer_in, was_skip_frame } = timing;
  const elapsed = was_skip_frame ? interval(timing) : last_timer_in && now - last_timer_in;
  return Math.max(2, interval(timing) - elapsed);
}
