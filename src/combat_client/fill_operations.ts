// Fills the table through which a folder calls what a later folder brings. Whoever brings an operation of the table
// adds it here.
import { type Operations, operations } from '../battle/operations.ts';
import { set_number, set_number_outside } from '../battle_objects/count_label.ts';
import { get_obj_z } from '../battle_objects/depth_key.ts';
import { procceed_data } from '../battle_objects/object_block.ts';
import { check_animation, check_initialized } from '../battle_objects/readiness.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { init_filters } from '../battle_objects/tints.ts';
import { def_pos } from '../engine/figures/def_pos.ts';
import { show_cell_shades } from '../field/cell_marks.ts';
import { getxa } from '../field/geometry.ts';
import { init_this_obj } from '../field/ground/build_ground.ts';
import { remove_stages } from '../field/init_pole.ts';
import { hide_forecast, hide_mini_info } from '../field/interface_sprites.ts';
import { scene } from '../field/scene.ts';
import { set_status_text, set_warning_text } from '../field/status_texts.ts';
import { check_drawings } from '../field/ticks/pointer_pump.ts';
import { setBonus } from '../forecast/set_bonus.ts';
import { setrage } from '../forecast/setrage.ts';
import { showtext } from '../interface/log/battle_log.ts';
import { getCookies } from '../interface/settings/stored_preferences.ts';
import { addself } from '../playback/addself.ts';
import { commandsproc } from '../playback/commandsproc.ts';
import { doComs } from '../playback/do_coms.ts';
import { set_atb_size } from '../turn_order/atb_size.ts';
import { clearpole, createpole2 } from '../turn_order/zone_shades.ts';
import { show_pole } from './show_pole.ts';

const brought: Operations = {
  show_pole: show_pole as Operations['show_pole'],

  // Engine
  def_pos,

  // The field
  getxa,
  set_status_text,
  set_warning_text,
  hide_mini_info,
  check_drawings,
  hide_forecast,
  hide_active_shadow: () => show_cell_shades(false),
  remove_stages,
  init_this_obj: () => init_this_obj(scene.ground),

  // Battle objects
  check_initialized,
  check_animation,
  set_pole_pos,
  get_obj_z,
  init_filters,
  set_number,
  set_number_outside,
  procceed_data,

  // Initiative, placement and movement
  set_atb_size,
  createpole2,
  clearpole,

  // Turn playback
  doComs,
  commandsproc,
  addself,

  // Forecast
  setrage,
  setBonus,

  // Interface
  getCookies,
  showtext,
};

export const fill_operations = () => Object.assign(operations, brought);
