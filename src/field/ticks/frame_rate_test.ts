// Measures how many frames per second the device shows at the start of a battle. Slow devices lose shadows and idle
// animations.
import { fps_test_seconds, quality_fps, shadow_fps } from '../../battle/constants.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';

const window_length = fps_test_seconds * 1000;
const discarded_windows = 2; // the device is still busy loading

export function test_frame_rate(now = Date.now()): void {
  const elapsed = now - battle.fps_time;
  if (battle.fps_time <= 0 || battle.fps_test_ok || !battle.initialized || elapsed < window_length) return;
  const rate = battle.fps_test / fps_test_seconds;
  start_window(now);
  // The player was in another app or tab, where the display showed nothing of the battle
  if (elapsed > 2 * window_length) return;
  console.log(`${rate.toFixed(1)} frames per second`);
  if (++battle.fps_test_count > discarded_windows) judge(rate);
}

function start_window(now: number): void {
  battle.fps_time = now;
  battle.fps_test = 0;
}

function judge(rate: number): void {
  const { android, animspeed_init } = battle;
  if (!android && animspeed_init > 1 && rate < shadow_fps * animspeed_init) {
    if (battle.timer_interval <= 20) set_default_fps();
    return;
  }
  battle.fps_test_ok = 1;
  const is_slow = rate < shadow_fps;
  if (is_slow) lower_quality();
  const is_very_slow = android && battle.currentTip === 1 && rate < quality_fps * animspeed_init;
  if (is_very_slow) {
    battle.fps_test_count = 0;
    battle.fps_test_ok = 0;
  }
  if (is_slow || is_very_slow) drop_shadows();
}

/**
 * Goes back from fast ticks to plain ones, at the speed that was set. Changes by the buttons of a replay still count.
 */
export function set_default_fps(): void {
  const { animspeed_def, animspeed_def2, animspeed_was } = battle;
  battle.animspeed = battle.animspeed_def = animspeed_was * (animspeed_def / animspeed_def2);
  battle.animspeed_def2 = animspeed_was;
  battle.animspeed_init = 1;
  battle.timer_interval = 40;
}

function lower_quality(): void {
  battle.is_shadow = 0;
  battle.free_cnt_max = 0;
  battle.pixel_ratio_cache = 1;
  if (battle.android && battle.MainPixelRatio > 2 && battle.setted_atb && battle.showed_atb) {
    operations.set_portraits?.();
    operations.atb_scale?.();
  }
}

function drop_shadows(): void {
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    object.shadow = false;
    set_visible(object.shadow_layer, false);
    object.need_refresh = 1;
    object.need_cache = 0;
    show_obj(object);
  }
}
