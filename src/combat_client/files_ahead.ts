// Loads the files of a tutorial battle before it begins. Pictures and data outlive battles, so the battle finds them
// already loaded.
import { read_object_record } from '../battle/records/object_record.ts';
import { read_battle_text } from '../battle/server/battle_text.ts';
import { set_params_lite } from '../battle/start/start_parameters.ts';
import { battle } from '../battle/state.ts';
import { object_records } from '../battle_objects/object_block.ts';
import { init_pixi_filters } from '../engine/draw/highlight.ts';
import { pole_getMyPixelRatio } from '../engine/draw/pixel_ratio.ts';
import { prepare_webgl } from '../engine/draw/prepare_webgl.ts';
import { request_files } from '../engine/figures/figure_files.ts';
import { nobody } from '../engine/resources/resource_owner.ts';
import { request_ground_files } from '../field/ground/ground_files.ts';
import { load_surround } from '../field/ground/surround.ts';
import { scene } from '../field/scene.ts';

/** Prepares WebGL. Pictures that arrive afterwards are decoded for it as they load. */
export async function prepare_renderer(): Promise<void> {
  if (await prepare_webgl()) init_pixi_filters();
}

/**
 * Requests the files of a battle on a page that has none yet. The values that decide which files are needed are set
 * here as the battle itself will set them. `subpath` is the picture path.
 */
export function prepare_battle(start: string, text: string, subpath: string): void {
  set_params_lite(start);
  battle.MainPixelRatio = pole_getMyPixelRatio();
  battle.stage_width = Math.max(window.innerWidth, window.innerHeight);
  scene.subpath = subpath;
  const ground = { ...nobody, ground_name: battle.land_id };
  request_ground_files(ground);
  load_surround(ground);
  request_army_files(text, subpath);
}

/** Requests the figures and portraits of everything that a battle text places on the field. */
export function request_army_files(text: string, subpath: string): void {
  for (const record of object_records(read_battle_text(text, battle.lang)?.battle?.objects ?? '')) {
    const { lname, version } = read_object_record(record);
    request_files(nobody, { model: lname, version, subpath });
  }
}
