// Sets up the scene of a battle on its two open stages, requests the ground's files and starts polling and ticks.
import { operations } from '../battle/operations.ts';
import { start_polling } from '../battle/server/polling.ts';
import { battle } from '../battle/state.ts';
import { Make_Layer, Make_Sprite } from '../engine/draw/make_nodes.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { Make_addChild, Make_addChildAt, Make_setZIndex } from '../engine/draw/node_tree.ts';
import { get_stage_height, get_stage_width, Remove_App, stage } from '../engine/draw/stages.ts';
import { check_active_music } from '../engine/sound/music.ts';
import { add_to_depth_order } from './depth_order.ts';
import { set_scaling } from './geometry.ts';
import { init_this_obj } from './ground/build_ground.ts';
import type { Ground } from './ground/ground.ts';
import { request_ground_files } from './ground/ground_files.ts';
import { do_without } from './ground/stand_ins.ts';
import { scene } from './scene.ts';
import { field } from './state.ts';
import { init_interface } from './status_texts.ts';
import { timer_show_army } from './ticks/frame_loop.ts';

const texts_depth = 100_000;

/** Opens the battle. `cont` is the id of the units stage's page element, `subpath` the path of the pictures. */
export function init_pole(cont: string, subpath: string): void {
  battle.stage_width = get_stage_width(cont) + battle.scr_right;
  battle.stage_height = get_stage_height(cont) + battle.scr_bottom;
  operations.getCookies?.();
  set_scaling();

  const ground: Ground = {
    ground_name: battle.land_id,
    scaling: field.scaling2,
    inited_ground: false,
    layer: Make_Sprite(0),
    flower_img: [],
    kusts: [],
    init_this_obj: () => init_this_obj(ground),
    do_without: (file) => do_without(ground, file),
    holds_battle_up: () => ground === scene.ground && !ground.inited_ground,
  };
  open_scene(cont, subpath, ground);
  request_ground_files(ground);
  start_polling();
  timer_show_army();
  watch_music();
}

function open_scene(cont: string, subpath: string, ground: Ground): void {
  const unit_layer = Make_Layer();
  Make_addChildAt(stage[cont], unit_layer, 0);
  Make_setZIndex(unit_layer, 2);
  set_visible(unit_layer, !battle.iscastle);
  const second_layer = Make_Layer(0);
  Make_addChild(stage[battle.cont2], second_layer);
  const shades = Make_Sprite(0);
  Make_addChild(second_layer, shades);
  const infos = Make_Sprite();
  Make_addChild(unit_layer, infos);
  const lists = { obj_z_array: [], non_obj_z_array: [], wall_rows: [] };
  Object.assign(scene, { subpath, ground, unit_layer, second_layer, shades, infos, ...lists });
  add_to_depth_order({ layer: infos, z: texts_depth, inited_show: true });
  init_interface();
}

/** Removes the units stage in the page element `cont`, its ground stage, and everything that stood on them. */
export function remove_stages(cont: string): void {
  for (const figure of [...Object.values(battle.obj), ...Object.values(battle.spells)]) figure.removed = true;
  for (const name of Object.keys(scene)) delete scene[name as keyof typeof scene];
  Remove_App(`${cont}2`);
  Remove_App(cont);
}

let watches_music = false;

/** Starts checking the music every second. One timer serves all battles of the page. */
function watch_music(): void {
  if (watches_music) return;
  watches_music = true;
  setInterval(check_active_music, 1000);
}
