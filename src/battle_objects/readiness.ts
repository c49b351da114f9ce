// Checks whether everything that the battle shows has loaded. The battle starts as soon as it has, and again each time
// it becomes ready after a moment in which it was not.
import { mathrandom } from '../battle/numbers.ts';
import { operations } from '../battle/operations.ts';
import { show_full_screen_button } from '../battle/page/full_screen.ts';
import { preload_home_cache } from '../battle/page/home_cache.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { show_ins_buttons } from '../battle/page/placement_controls.ts';
import { _REGWAR1 } from '../battle/rules/battle_type_names.ts';
import { fastloadmy } from '../battle/server/side_requests.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { nobody } from '../engine/resources/resource_owner.ts';
import { preload_music } from '../engine/sound/music.ts';
import { playsound, preload_sounds } from '../engine/sound/playsound.ts';
import { show_heroes_free } from '../field/ground/bushes.ts';
import { request_terrain } from '../field/ground/ground_files.ts';
import { show_surround } from '../field/ground/surround.ts';
import { scene } from '../field/scene.ts';

const first_picture = 100; // ms in which the battle can appear before dozens of sounds are requested

/**
 * Returns whether the battle is ready, and keeps the answer in `initialized`. Starts the battle when it has become
 * ready.
 */
export function check_initialized(): boolean {
  const is_ready = is_everything_in_place();
  if (!is_ready) battle.initialized = false;
  else if (!battle.initialized) start_battle();
  return is_ready;
}

function is_everything_in_place(): boolean {
  if (!scene.ground?.inited_ground || !battle.was_data) return false;
  const { spells, obj, obj_array } = battle;
  for (const name in spells) {
    const { obj_caster, doing, inited_show, no_visual } = spells[name];
    if ((obj_caster || doing) && !inited_show && !no_visual) return false;
  }
  if (obj_array.length > 0 && obj_array.every((number) => obj[number].inited_show)) return true;
  if (battle.turn_after_insert) show_button('win_Loader');
  return false;
}

function start_battle(): void {
  operations.set_cursor?.(0);
  if (!battle.inserted) {
    if (!battle.inssubmit) show_ins_buttons();
    operations.insert_show?.();
  }
  hide_button('win_Loader');
  if (battle.full_screen_ok) show_full_screen_button();
  battle.fps_test = 0;
  if (!shell.kdv_app_client) battle.fps_time = Date.now();
  if (!battle.playero || battle.battle_ended) operations.show_replay_buttons?.();
  battle.initialized = true;
  show_heroes_free(scene.ground);
  document.getElementById('full_container')?.style.removeProperty('background');
  report_start();
  if (!battle.inserted && battle.soundon) playsound(0, 'readysound', 60);
  show_surround(scene.ground);
  preload_once();
  operations.showchat?.(battle.nowturn);
  // Records that begin with these letters bring their own order of turns
  if (/^[Pr]/.test(battle.command)) return;
  operations.calcinitiative?.(-1);
  operations.showatb?.(0);
}

/** Reports to the server that a new player's first battle has started. */
function report_start(): void {
  const { btype, reg_loaded, no_reg_stat, player, warid } = battle;
  if (btype !== _REGWAR1 || reg_loaded || no_reg_stat) return;
  battle.reg_loaded = true;
  fastloadmy(`battle.php?reg_loaded=1&pl_id=${player}&warid=${warid}&rand=${mathrandom()}`);
}

function preload_once(): void {
  if (battle.was_preload) return;
  battle.was_preload = true;
  // Some browsers decode one file after the other, and the music takes longer than all sounds together
  setTimeout(() => {
    preload_sounds();
    preload_music();
  }, first_picture);
  if (!battle.android) operations.preload_cursors?.();
  if (battle.btype !== _REGWAR1) return;
  // The next battle is fought on grass, whichever faction the player chooses
  if (shell.kdv_app_client) request_terrain({ ...nobody, ground_name: 'land_grass' }, '_demo');
  else preload_home_cache(0);
}
