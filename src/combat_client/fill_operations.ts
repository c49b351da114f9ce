// Fills the table of operations, through which a folder calls code of the folders that build on it.
import { type Brought, operations } from '../battle/operations.ts';
import { set_number, set_number_outside } from '../battle_objects/count_label.ts';
import { get_obj_z } from '../battle_objects/depth_key.ts';
import { procceed_data } from '../battle_objects/object_block.ts';
import { check_initialized } from '../battle_objects/readiness.ts';
import { set_pole_pos } from '../battle_objects/set_pole_pos.ts';
import { init_filters } from '../battle_objects/tints.ts';
import { getxa } from '../field/geometry.ts';
import { init_this_obj } from '../field/ground/build_ground.ts';
import { remove_stages } from '../field/init_pole.ts';
import { hide_mini_info, showmitnv } from '../field/mini_info.ts';
import { scene } from '../field/scene.ts';
import { set_status_text, set_warning_text } from '../field/status_texts.ts';
import { reset_temp_magic } from '../forecast/temp_magic.ts';
import { onMouseMoveFlash } from '../input/hover/on_mouse_move.ts';
import { show_coords } from '../input/marks/coords.ts';
import { preload_cursors, set_cursor } from '../input/marks/cursor.ts';
import { showshadow } from '../input/marks/glow.ts';
import { end_light } from '../input/marks/outlines.ts';
import { prepare_field } from '../input/marks/prepare_field.ts';
import { showmap } from '../input/marks/showmap.ts';
import { cancel_todo_onRelease } from '../input/orders/touch_confirmation.ts';
import { wcontrol_razbor } from '../interface/army_control/control_window.ts';
import { updateChat } from '../interface/chat/chat_setup.ts';
import { btn_SendChatMessage_release } from '../interface/chat/sending.ts';
import { showchat } from '../interface/chat/showchat.ts';
import { show_sound_dialog } from '../interface/dialog/yes_no_dialog.ts';
import { follow_layout } from '../interface/follow_layout.ts';
import { make_perks_html } from '../interface/hero_card/perk_icons.ts';
import { get_name_html } from '../interface/info/get_name_html.ts';
import { show_any_info } from '../interface/info/show_any_info.ts';
import { mission_ok_onRelease } from '../interface/leaving/mission_button.ts';
import { finish_battle_close_onRelease, prep_finish } from '../interface/leaving/result_controls.ts';
import { check_short_log, showtext } from '../interface/log/battle_log.ts';
import { getCookies } from '../interface/settings/stored_preferences.ts';
import { check_timer } from '../interface/turn_timer.ts';
import { hide_all_buttons, hide_windows } from '../interface/windows.ts';
import { usemagic } from '../magic/usemagic.ts';
import { showlose } from '../playback/battle_end/result_window.ts';
import { commandsproc } from '../playback/commandsproc.ts';
import { doComs } from '../playback/do_coms.ts';
import { hidehintarrows } from '../playback/hint_arrows/hint_arrows.ts';
import { scale_arrow } from '../playback/hint_arrows/scale_arrow.ts';
import { show_replay_buttons } from '../playback/replay_controls.ts';
import { hide_reghint } from '../playback/tutorial/help_overlay.ts';
import { show_path_to_enemy } from '../playback/tutorial/path_arrows.ts';
import { calcpossiblemagic } from '../spellbook/abilities/choice_button.ts';
import { hide_magic_book } from '../spellbook/book/book_window.ts';
import { prepare_runes } from '../spellbook/runes/rune_buttons.ts';
import { loadmagic } from '../spellbook/sprites/loadmagic.ts';
import { set_spell_data } from '../spellbook/sprites/set_spell_data.ts';
import { show_chain_lighting } from '../spellbook/visuals/chain_lighting.ts';
import { checkdemonic } from '../spellbook/visuals/demon_gate.ts';
import { checksnares, showstorm } from '../spellbook/visuals/markers.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { showdefwait } from '../spellbook/visuals/status_badge.ts';
import { atb_scale } from '../turn_order/bar/atb_scale.ts';
import { hide_atbg, set_portraits } from '../turn_order/bar/bar_nodes.ts';
import { scroll_atb } from '../turn_order/bar/scroll_atb.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { dispelmagic } from '../turn_order/dispelmagic.ts';
import { clearsteki } from '../turn_order/placement/clearsteki.ts';
import { insert_show } from '../turn_order/placement/insert_show.ts';
import { calcinitiative } from '../turn_order/turn_opening.ts';
import { scale_ring } from '../turn_order/turn_ring.ts';
import { hide_war_buttons, show_war_buttons } from '../turn_order/war_buttons.ts';
import { createpole2 } from '../turn_order/zone_shades.ts';
import { show_pole } from './show_pole.ts';

const brought: Brought = {
  show_pole: show_pole as Brought['show_pole'],

  // The field
  getxa,
  set_status_text,
  set_warning_text,
  hide_mini_info,
  showmitnv,
  prepare_field,
  follow_layout,
  remove_stages,
  init_this_obj: () => init_this_obj(scene.ground),

  // Battle objects
  check_initialized,
  set_pole_pos,
  get_obj_z,
  init_filters,
  set_number,
  set_number_outside,
  procceed_data,

  // Initiative, placement and movement
  set_portraits,
  atb_scale,
  showatb,
  scroll_atb,
  hide_atbg,
  calcinitiative,
  dispelmagic,
  createpole2,
  scale_ring,
  show_war_buttons,
  hide_war_buttons,
  insert_show,
  clearsteki,

  // Turn playback
  doComs,
  commandsproc,
  showlose,
  show_path_to_enemy,

  // Pointer
  cancel_todo_onRelease,
  set_cursor,
  preload_cursors,
  onMouseMoveFlash,
  end_light,
  showshadow,
  showmap,
  show_coords,

  // Forecast
  reset_temp_magic,

  // Spell book
  hide_magic_book,
  calcpossiblemagic,
  prepare_runes,
  loadmagic,
  set_spell_data,
  showmagic,
  show_chain_lighting,
  showstorm,
  checksnares,
  checkdemonic,
  showdefwait,

  // Magic
  usemagic,

  // Interface
  updateChat,
  showchat,
  btn_SendChatMessage_release,
  wcontrol_razbor,
  make_perks_html,
  show_sound_dialog,
  check_timer,
  getCookies,
  showtext,
  check_short_log,
  hide_windows,
  hide_all_buttons,
  hidehintarrows,
  hide_reghint,
  scale_arrow,
  get_name_html,
  show_any_info,
  show_replay_buttons,
  prep_finish,
  finish_battle_close_onRelease,
  mission_ok_onRelease,
};

export const fill_operations = () => Object.assign(operations, brought);
