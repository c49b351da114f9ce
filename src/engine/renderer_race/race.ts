// The race between the renderers. Both draw the same hundred moving sprites for a moment: first WebGL, then canvas,
// then WebGL again. The number of frames that each has drawn decides. The race runs before a battle, in the page
// elements of the battle's stages.

import { operations } from '../../battle/operations.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { prepare_webgl } from '../draw/prepare_webgl.ts';
import { Make_draw, Remove_App, stage } from '../draw/stages.ts';
import { make_ticker } from '../renderers/ticker.ts';
import { webgl_is_known, webgl_renderer } from '../renderers/webgl_renderer.ts';
import { check_benchmark, keep_choice } from './check_benchmark.ts';
import { choose_renderer, draws_full_resolution, is_slow_device, type RaceResult } from './choice.ts';
import { send_device_report } from './device_report.ts';
import { draw_scattered, make_scene, type RaceScene } from './race_scene.ts';
import { detect_video_card, give_up_webgl } from './webgl_support.ts';

let benchmark_timer = 1000; // length of a run, ms

let running = false;
let pixi_count = 0; // frames drawn in the first WebGL run
let pixi_count2 = 0; // in the second
let konva_count = 0;
let was_konva = false; // the canvas run is over
let run_start = 0; // ms
let pixi_scene: RaceScene;
let konva_scene: RaceScene;

const pixi_ticker = make_ticker(draw_pixi);
const konva_ticker = make_ticker(draw_konva);

/**
 * Starts a race and returns at once. When the race is over, it calls `show_pole` again. The first call on a page also
 * starts WebGL; if a choice is stored, no race follows.
 */
export function start_benchmark(): void {
  if (running) return;
  running = true;
  const first_call = !webgl_is_known();
  pixi_count = pixi_count2 = konva_count = 0;
  was_konva = false;
  if (is_tutorial(battle.btype)) benchmark_timer = 100; // the tutorial must start quickly
  prepare_webgl()
    .then(() => (first_call && check_benchmark() ? enter_battle() : start_runs()))
    .catch((failure) => {
      running = false;
      my_alert(failure_text(failure));
    });
}

function start_runs(): void {
  if (webgl_renderer()?.context.isLost) give_up_webgl('WebGL fail code #1');
  konva_scene = make_scene('pole2', 0);
  if (battle.no_webgl) {
    start_run(konva_ticker);
    return;
  }
  pixi_scene = make_scene('pole', 1);
  Make_draw(stage.pole, pixi_scene.layer); // uploads the picture before the clock starts
  start_run(pixi_ticker);
}

function start_run(ticker: typeof pixi_ticker): void {
  run_start = performance.now();
  ticker.start();
}

const run_is_over = () => performance.now() - run_start > benchmark_timer;

/**
 * Returns true when the player has left the battle during the race. The race then ends, and starts again if another
 * battle is waiting for its renderer.
 */
function was_cleared_away(): boolean {
  if (stage.pole2) return false;
  pixi_ticker.stop();
  konva_ticker.stop();
  running = false;
  if (battle.war_scr) start_benchmark();
  return true;
}

function draw_pixi(): void {
  if (was_cleared_away()) return;
  if (run_is_over() || battle.no_webgl) {
    pixi_ticker.stop();
    if (was_konva) clear_benchmark();
    else start_run(konva_ticker);
    return;
  }
  draw_scattered(pixi_scene); // if this fails, the frame doesn't count
  if (was_konva) pixi_count2++;
  else pixi_count++;
}

function draw_konva(): void {
  if (was_cleared_away()) return;
  if (run_is_over()) {
    konva_ticker.stop();
    was_konva = true;
    if (battle.no_webgl) clear_benchmark();
    else start_run(pixi_ticker);
    return;
  }
  draw_scattered(konva_scene);
  konva_count++;
}

/** Removes what the race drew, chooses the renderer, and goes on with the battle. */
function clear_benchmark(): void {
  const per_second = 1000 / benchmark_timer;
  const result: RaceResult = {
    webgl: !battle.no_webgl,
    video_card: detect_video_card(),
    pixi_count: Math.max(pixi_count, pixi_count2) * per_second,
    konva_count: konva_count * per_second,
  };
  Remove_App('pole');
  Remove_App('pole2');
  settle(result);
  enter_battle();
}

function enter_battle(): void {
  running = false;
  operations.show_pole(battle.params, ...battle.init_params.slice(1, 9));
}

function settle(result: RaceResult): void {
  battle.currentTip = choose_renderer(result);
  console.log(`WebGL ${result.pixi_count} fps, canvas ${result.konva_count} fps: ${battle.currentTip}`);
  if (is_slow_device(result)) {
    battle.pixel_ratio_cache = 1;
    battle.is_shadow = 0;
    battle.slow_fps = 1;
  }
  battle.android_hires = draws_full_resolution(battle.currentTip === 1 ? result.pixi_count : 0);
  battle.was_benchmark = true;
  battle.need_benchmark = false;
  if (shell.kdv_app_client) return;
  if (!battle.slow_fps) keep_choice(result.pixi_count);
  if (!battle.no_reg_stat) send_device_report(result);
}
