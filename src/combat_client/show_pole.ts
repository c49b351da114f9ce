// The entry point of the combat client. It clears away an earlier battle, chooses the renderer, opens the stages and
// starts the battle. A step that fails reports its own failure, and the next step runs all the same.
import { mathrandom } from '../battle/numbers.ts';
import { failure_text, my_alert } from '../battle/page/error_reports.ts';
import { show_button } from '../battle/page/page_elements.ts';
import { _REGWAR1 } from '../battle/rules/battle_type_names.ts';
import { fastloadmy } from '../battle/server/side_requests.ts';
import { shell } from '../battle/shell_border.ts';
import { init_combat_data } from '../battle/start/init_combat_data.ts';
import { reset_combat_data } from '../battle/start/reset_combat_data.ts';
import { set_params_lite } from '../battle/start/start_parameters.ts';
import { battle } from '../battle/state.ts';
import { calc_number_spaces } from '../battle_objects/count_label.ts';
import { init_pixi_filters } from '../engine/draw/highlight.ts';
import { pole_getMyPixelRatio } from '../engine/draw/pixel_ratio.ts';
import { Make_App, set_Stage_Height, set_Stage_Width, stage } from '../engine/draw/stages.ts';
import { check_benchmark } from '../engine/renderer_race/check_benchmark.ts';
import { start_benchmark } from '../engine/renderer_race/race.ts';
import { make_ticker } from '../engine/renderers/ticker.ts';
import { get_scr_left_right, set_pole_data, set_scaling } from '../field/geometry.ts';
import { init_pole } from '../field/init_pole.ts';
import { field } from '../field/state.ts';
import { on_display_frame } from '../field/ticks/frame_loop.ts';
import { listen_to_keys } from '../input/keys/key_events.ts';
import { init_html_data, init_html_data2 } from '../interface/page_controls.ts';
import { listen_to_field } from './field_events.ts';
import * as stage_operations from './stage_operations.ts';

type EntryArguments = [
  cont: string, // id of the page element of the units stage; the ground's has a "2" added
  obj_ver: number,
  fon: number,
  fon_ver: number,
  subpath: string, // picture path, such as "i/"
  stage_width: number,
  stage_height: number,
  quality: number,
];

/**
 * Starts the battle that `param` describes; with an empty string the earlier parameters stay. The app passes `s_name`,
 * the address of the battle server, with its first battle. When no renderer has been chosen yet, the race between them
 * comes first and then calls this function again.
 */
export function show_pole(param: string, ...rest: [...EntryArguments, s_name?: string]): void {
  const [cont, , , , subpath, , , , s_name] = rest;
  if (s_name !== undefined) enter_app(s_name);
  shell.war_start_time ??= Date.now();
  set_content_paths(subpath);
  battle.init_params = [undefined, ...rest.slice(0, 8)];
  if (stage[cont]) reset_combat_data(cont);
  battle.cont2 = `${cont}2`;
  battle.pole_showed = true;
  battle.params = param || battle.params;
  if (!battle.params) return;
  battle.war_scr = cont;

  let is_racing = false;
  step(() => {
    is_racing = !has_renderer();
    if (!is_racing) return;
    show_button('win_Loader'); // otherwise the empty field of the last battle shows during the race
    start_benchmark();
  });
  if (is_racing) return;
  step(() => open_battle(cont));
  step(prepare_glow);
  step(() => start_battle(cont, subpath));
}

function step(work: () => void): void {
  try {
    work();
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function enter_app(s_name: string): void {
  shell.kdv_app_client = true;
  shell.server_name = s_name;
  battle.no_reg_stat = false;
  battle.need_benchmark = false;
}

/** Sets the paths of the sounds and clan icons. They lie beside the pictures when these come from another host. */
function set_content_paths(subpath: string): void {
  const end = subpath.indexOf('/i/');
  if (end <= 0) return;
  battle.sndpath = subpath.slice(0, end + 1);
  battle.dcdn_path = battle.sndpath;
}

/** Reads the values on which the choice of the renderer depends. Returns false when the race still has to choose. */
function has_renderer(): boolean {
  battle.was_benchmark = check_benchmark();
  battle.MainPixelRatio = pole_getMyPixelRatio();
  set_params_lite(battle.params);
  const { btype, reg_preloaded, no_reg_stat, player, warid } = battle;
  if (btype === _REGWAR1 && !reg_preloaded && !no_reg_stat) {
    battle.reg_preloaded = true;
    fastloadmy(`battle.php?preloaded=1&pl_id=${player}&warid=${warid}&rand=${mathrandom()}`);
  }
  return battle.was_benchmark;
}

function open_battle(cont: string): void {
  init_konva_data();
  init_html_data();
  init_combat_data(battle.params);
  init_html_data2();

  battle.stage_width = window.innerWidth;
  set_scaling();
  const width = window.innerWidth - battle.scr_right;
  const height = window.innerHeight - battle.scr_bottom;
  get_scr_left_right(width, height, field.scaling);
  set_pole_data(width, height, field.scaling, battle.top_size_def);
  Make_App(cont, 1, 1, 1);
  Make_App(battle.cont2, 1, 1, 1, 0);
}

/**
 * Adjusts the drawing to the canvas renderer: outlines are thinner, and touch devices other than those with iOS do
 * without shadows.
 */
export function init_konva_data(): void {
  if (battle.currentTip !== 0) return;
  battle.uron_stroke_width = 2;
  battle.miniinfo_stroke_width = 3;
  battle.atb_stroke_width = 2;
  if (!battle.android || battle.iOS) return;
  battle.shadowdef = 0;
  battle.is_shadow = 0;
}

/** Prepares the glow filters of the WebGL renderer. If that fails, the device draws on canvas. */
function prepare_glow(): void {
  if (battle.currentTip !== 1) return;
  try {
    init_pixi_filters();
  } catch (failure) {
    console.error(failure);
    battle.no_webgl = true;
  }
}

function start_battle(cont: string, subpath: string): void {
  if (battle.currentTip === 1 && battle.no_webgl) draw_on_canvas(cont);
  // The app prepares the first battle before it shows it, so the battle begins paused
  if (shell.kdv_app_client && battle.btype === _REGWAR1 && !shell.kdv_client_no_gpause) battle.gpause = true;
  battle.ticker = make_ticker(on_display_frame);
  for (const id of [cont, battle.cont2]) {
    set_Stage_Width(id, window.innerWidth - battle.scr_right);
    set_Stage_Height(id, window.innerHeight - battle.scr_bottom);
  }
  Object.assign(stage[cont], stage_operations);
  listen_to_field(document.getElementById(cont)!);
  if (!shell.kdv_app_client) listen_to_keys();
  calc_number_spaces();
  init_pole(cont, subpath);
}

function draw_on_canvas(cont: string): void {
  battle.currentTip = 0;
  init_konva_data();
  Make_App(cont, 1, 1, 1);
  if (!stage[battle.cont2]) Make_App(battle.cont2, 1, 1, 1, 0);
}
