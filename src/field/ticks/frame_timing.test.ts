import { expect, test } from 'vitest';
import { begin_tick, type FrameTiming, time_to_next_tick } from './frame_timing.ts';

const timing = (more: Partial<FrameTiming> = {}): FrameTiming => ({
  timer_interval: 40,
  last_timer_in: 0,
  nframe: 0,
  animspeed_def: 1,
  animspeed: 1,
  was_skip_frame: 0,
  total_skips: 0,
  ...more,
});

test('a late tick makes a double step without a draw, but the draw is never left out twice in a row', () => {
  const state = timing();
  const steps = [1000, 1079, 1164, 1249, 1334, 1374].map((now) => {
    begin_tick(state, now);
    return [state.animspeed, state.was_skip_frame, time_to_next_tick(state, now + 5)];
  });
  expect(steps).toEqual([
    [1, 0, 35],
    [1, 0, 35],
    [2, 1, 2],
    [2, 0, 35],
    [2, 1, 2],
    [1, 0, 35],
  ]);
});

test('at half speed ticks are twice as far apart, and none of them counts as late', () => {
  const state = timing({ animspeed_def: 0.5 });
  for (const now of [1000, 1080, 1160]) {
    begin_tick(state, now);
    expect([state.animspeed, time_to_next_tick(state, now + 5)]).toEqual([1, 75]);
  }
});

test('after a long draw the next tick comes at once', () => {
  const state = timing({ last_timer_in: 1000 });
  expect(time_to_next_tick(state, 1100)).toBe(2);
});
