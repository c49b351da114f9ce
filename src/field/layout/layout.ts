// Lays the battle out for the window's size: stages, field, scenery, everything that stands on the cells.
import { desktop_runes, original_width, pole_left_def } from '../../battle/constants.ts';
import { operations } from '../../battle/operations.ts';
import { set_font_size } from '../../battle/page/base_font_size.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { _VILLAGE_EVENT } from '../../battle/rules/battle_type_names.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import { pole_getMyPixelRatio } from '../../engine/draw/pixel_ratio.ts';
import { Make_resizeApp, set_Stage_Height, set_Stage_Width, stage } from '../../engine/draw/stages.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { draw_ground_now, draw_units } from '../draw_stages.ts';
import { free_stage } from '../free_stage.ts';
import { get_scr_left_right, set_pole_data, set_scaling } from '../geometry.ts';
import { scale_kusts } from '../ground/bushes.ts';
import { castle_scale } from '../ground/castle.ts';
import { scale_flowers } from '../ground/flowers.ts';
import { draw_grid } from '../ground/grid.ts';
import { keep_as_bitmap, set_ground_size } from '../ground/ground_size.ts';
import { draw_walls } from '../ground/siege_walls.ts';
import { show_surround } from '../ground/surround.ts';
import { scene } from '../scene.ts';
import { field } from '../state.ts';
import { scale_interface } from '../status_texts.ts';
import { set_atb_size } from './atb_size.ts';
import { fit_mission_text, make_room_for_notch, place_canvases, window_size } from './page_layout.ts';
import { lay_out_short_log, wanted_log_height } from './short_log.ts';

let resize_cnt = 0;

/** Lays the battle out once the window's size has stopped changing. */
export function resize_start(): void {
  if (!battle.war_scr) return;
  const count = ++resize_cnt;
  operations.updateChat?.();
  setTimeout(() => {
    if (count === resize_cnt && battle.war_scr) resized_war_scr();
  }, battle.resize_min_time);
}

/** Runs the layout pass. With `anyway` 1 it also runs when the window's size has not changed. */
export function resized_war_scr(anyway = 0): void {
  if (!battle.inited_scr || !document.getElementById(battle.cont2)) return;
  // While the player types, the keyboard covers half the window. A pass that is needed anyway waits for the first tick
  // after that
  const is_typing = Boolean(battle.chatfocus && battle.android && battle.was_resize);
  if (anyway) battle.webgl_redraw = is_typing;
  if (is_typing) return;
  fit_mission_text();
  try {
    lay_out(anyway === 1);
  } catch (failure) {
    my_alert(failure_text(failure));
  } finally {
    // After a tick that drew, the ticker schedules the next one: without the ticker the battle would stand still
    battle.ticker?.start();
  }
}

function lay_out(anyway: boolean): void {
  if (battle.android || !battle.shownchat) operations.updateChat?.();
  const page = window_size();
  battle.scaling_ratio = Math.max(page.width, page.height) / original_width;
  const ratio = pole_getMyPixelRatio(); // changes with the browser's zoom and on another monitor
  const width = Math.round(page.width * ratio);
  const height = Math.round(page.height * ratio);
  const has_changed =
    battle.stage_width !== width || battle.stage_height !== height || battle.MainPixelRatio !== ratio;
  if (!anyway && !has_changed) return;

  battle.MainPixelRatio = ratio;
  battle.stage_width = width;
  battle.stage_height = height;
  battle.vertical_window = width < height;
  choose_margins();
  operations.hide_windows?.(true);
  set_scaling();
  scene.ground.scaling = field.scaling;
  set_atb_size();
  const { scr_right, scr_bottom } = battle;
  battle.stage_height =
    Math.ceil(Math.max((width - scr_right) / battle.min_height, height - scr_bottom)) + scr_bottom;
  set_font_size();

  const log_height = wanted_log_height();
  lay_out_field(log_height, height);
  const stage_height = size_stages(width - scr_right);
  place_canvases(width - scr_right, stage_height, height);
  show_surround(scene.ground);
  lay_out_short_log(field.scaling, log_height);
  place_all(width - scr_right, stage_height);
  draw_ground_now();
  draw_units();
  operations.follow_layout?.();
  field.free = free_stage();
  battle.was_resize = true;
}

/**
 * Chooses the side margins (design px) and the perspective. Phones and castle fields get a steeper view in a wide
 * window.
 */
function choose_margins(): void {
  const { android, iscastle, player_gnom, vertical_window } = battle;
  battle.pole_left = pole_left_def;
  if (android || iscastle) {
    battle.top_size_def = vertical_window ? 0.65 : 0.8;
    if (!vertical_window) battle.pole_left = 130;
  }
  if (!android && desktop_runes && player_gnom) battle.pole_left = 65;
  battle.pole_right = battle.pole_left;
  make_room_for_notch(!vertical_window);
}

/** Leaves room for the short log above the field, and computes where the field lies then. */
function lay_out_field(log_height: number, window_height: number): void {
  const { stage_width, stage_height, scr_right, scr_bottom, defyn, classic_chat, pole_top_def } = battle;
  const { scaling } = field;
  const size = [stage_width - scr_right, stage_height - scr_bottom] as const;
  const is_high_field = defyn > 16;
  let log_share = battle.vertical_window ? 2 : 1;
  if (is_high_field) log_share *= 0.6;
  if (classic_chat) log_share = 0.1;
  if (!battle.android) log_share *= 0.8;
  battle.pole_top = pole_top_def * (classic_chat ? (is_high_field ? 0.5 : 0.6) : is_high_field ? 0.7 : 1);
  battle.minus_pole = 0;
  if (battle.vertical_window && defyn > 18) battle.pole_top += (shell.notch_width * 3) / scaling;

  field.pole_height = get_scr_left_right(...size, scaling);
  const free_above = Math.max(0, (window_height - field_height()) / 2);
  const missing = Math.max(0, log_height - free_above);
  if (!classic_chat) battle.pole_top = Math.max(battle.pole_top, (missing * log_share) / scaling);
  get_scr_left_right(...size, scaling);
  if (battle.iscastle) battle.pole_top = pole_top_def;
  set_pole_data(...size, scaling, battle.top_size_def);
  if (battle.btype !== _VILLAGE_EVENT) return;
  const width = field.kletka_width * battle.defxn;
  battle.top_size_def = Math.max(0.6, (width - 0.9 * field.kletka_height * defyn) / width);
  set_pole_data(...size, scaling, battle.top_size_def);
}

/** Returns the height from the top of the stage to the bottom of the initiative bar, in stage px. */
const field_height = (): number =>
  battle.scr_top + (battle.pole_top + battle.pole_bottom) * field.scaling + field.pole_height;

/** Sizes both stages so that they end below the initiative bar, and returns their height. */
function size_stages(width: number): number {
  const highest = battle.stage_height - battle.scr_bottom;
  let height = Math.min(highest, field_height());
  if (!battle.pole_top_inited) {
    set_ground_size(scene.ground, width, height);
    height = Math.min(highest, field_height());
  }
  for (const id of [battle.war_scr, battle.cont2]) {
    set_Stage_Width(id, width);
    set_Stage_Height(id, height);
    Make_resizeApp(stage[id], width, height);
  }
  return height;
}

/** Puts everything on the field back on its cells. */
function place_all(width: number, height: number): void {
  const { ground } = scene;
  scale_interface();
  set_ground_size(ground, width, height);
  draw_grid(ground);
  set_scaling(); // the side margins are known now
  if (!battle.someactive && !battle.command) {
    operations.createpole2?.(0);
    operations.scale_ring?.();
  }
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    if (!object.inited_show) continue;
    object.scaling = field.scaling2;
    object.need_refresh = 2;
    // Whoever acts goes on facing its target
    operations.set_pole_pos(object, object.x, object.y, object.doing ? object.b_view : 0);
    operations.set_number?.(object);
    if (object.uron_stage) set_cache(object.uron_layer!, true); // the old bitmap shows the number where it was before
  }
  for (const key in battle.spells) {
    const sprite = battle.spells[key];
    if (!sprite.inited_show) continue;
    sprite.scaling = field.scaling2;
    operations.set_pole_pos(sprite, sprite.x, sprite.y, 0, true);
    sprite.need_refresh = 1;
    show_obj(sprite);
  }
  battle.need_sort = true;
  castle_scale(ground);
  scale_flowers(ground);
  scale_kusts(ground);
  keep_as_bitmap(ground, width, height);
  operations.scale_arrow?.();
  draw_walls();
}
