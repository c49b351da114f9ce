// The work of a tick: actions, playback, pointer, animations, depth order, and the draw.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { Zsort } from '../depth_order.ts';
import { draw_ground, draw_units, draw_units_between } from '../draw_stages.ts';
import { check_animation } from '../interface_sprites.ts';
import { resized_war_scr } from '../layout/layout.ts';
import { scene } from '../scene.ts';
import { animate_objects } from './animate_objects.ts';
import { test_frame_rate } from './frame_rate_test.ts';
import { check_drawings } from './pointer_pump.ts';
import { animate_spells, preload_spells } from './spell_sprites.ts';

/**
 * Does the work of a tick. With `skip_frame` 1 the tick came late and draws nothing. A tick that draws sets
 * `next_timer_ok`.
 */
export function animate_army(nframe: number, skip_frame: 0 | 1): void {
  // At fast speeds every second tick leaves out the turn timer, the playback, the pointer and idle animations
  const is_half_tick = nframe % battle.animspeed_init !== 0 && battle.animspeed_def >= 1;
  if (!is_half_tick) operations.check_timer?.();
  operations.doComs?.();
  if (!is_half_tick) {
    operations.commandsproc?.();
    check_drawings();
  }
  if (!scene.ground?.inited_ground) return;
  if (battle.gpause && battle.initialized) {
    if (!skip_frame) draw_paused();
    return;
  }

  operations.check_initialized();
  test_frame_rate();
  if (battle.initialized) {
    if (battle.webgl_redraw) resized_war_scr(1);
    if (!is_half_tick) check_animation();
  } else if (!battle.bt_restricted) operations.set_cursor?.(-1);

  animate_objects(is_half_tick);
  animate_spells();
  if (battle.need_sort) {
    Zsort();
    battle.need_sort = false;
  }
  if (!skip_frame) {
    draw_ground();
    battle.next_timer_ok = true;
    draw_units();
  }
  battle.total_frames++;
  preload_spells();
}

/** Draws a paused battle: nothing moves, but the pointer may have changed something. */
function draw_paused(): void {
  draw_ground();
  battle.next_timer_ok = true;
  draw_units_between();
}
