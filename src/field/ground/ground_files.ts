// Requests the pictures and data of a battle's ground and interface, and checks whether they have loaded.
import { ground_ver, war_images_ver } from '../../battle/constants.ts';
import { _NAIM_MAP_EVENT, _REGWAR1, NEWKZS } from '../../battle/rules/battle_type_names.ts';
import { getbtype, is_tutorial } from '../../battle/rules/battle_types.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { add_image } from '../../engine/figures/figure_files.ts';
import { razmetka, statix } from '../../engine/resources/animation_data.ts';
import { loadScript_obj } from '../../engine/resources/load_data_files.ts';
import type { ImageEntry } from '../../engine/resources/load_images.ts';
import type { ResourceOwner } from '../../engine/resources/resource_owner.ts';
import { scene } from '../scene.ts';
import { castle_markup } from './castle.ts';
import type { Ground } from './ground.ts';
import { rand_my_t } from './scenery_random.ts';

/** Terrains with a single background picture. */
const single = ['tnv', 'arena_tnv', '2ship', '3ship', 'inship', 'bridge', 'ship', 'ship2beach', '2bridges'];

type TerrainOwner = ResourceOwner & Pick<Ground, 'ground_name'>;

/** Pictures that only some battles have. */
export const pieces = ['noise', 'bwall', 'zamok_im', 'doroga_im', 'rov_im', 'hole_im', 'spike_im'] as const;

export function request_ground_files(ground: TerrainOwner): void {
  const { btype, subdir } = battle;
  if (getbtype(btype) === NEWKZS) {
    for (const name of ['noise', 'bwall']) {
      add_image(ground, name, name, 'png', ground_ver, scene.subpath);
      request_data(ground, name, subdir, ground_ver);
    }
  }
  request_terrain(ground, picture_number(ground.ground_name));
  add_image(ground, 'war_images', 'war_images', 'png', war_images_ver, scene.subpath);
  request_data(ground, 'war_images', subdir, war_images_ver);
}

/** Requests a terrain's data, its atlas and one of its several backgrounds, whose file name ends with `picture`. */
export function request_terrain(ground: TerrainOwner, picture: string): void {
  const terrain = ground.ground_name;
  const folder = terrain_folder();
  request_data(ground, terrain, folder, ground_ver);
  add_image(ground, 'decors', terrain, 'png', ground_ver, scene.subpath, folder);
  const background = `lands/${terrain}${picture}`;
  add_image(ground, 'ground_im', background, 'jpg', ground_ver, scene.subpath, folder);
}

function request_data(ground: TerrainOwner, model: string, folder: number, version: number): void {
  if (statix[model]) return;
  loadScript_obj(ground, `${scene.subpath}anim_data${folder}/${model}.js?v=${version}`);
}

/**
 * Returns the folder of the terrain's files. On the web site the first tutorial battle takes smaller ones, to start
 * quickly.
 */
function terrain_folder(): number {
  const { btype, subdir } = battle;
  if (btype !== _REGWAR1 || shell.kdv_app_client || (subdir !== 30 && subdir !== 40)) return subdir;
  battle.sub_scale2 = subdir === 30 ? 1.5 : 1.33;
  return subdir - 10;
}

function picture_number(terrain: string): string {
  if (is_tutorial(battle.btype)) return '_demo';
  if (single.includes(terrain.slice('land_'.length))) battle.lands_count = 1;
  return String(Math.floor(rand_my_t(battle.warid + 2000) * battle.lands_count) + 1);
}

/**
 * Returns true when the background and the terrain's data have loaded. The first object block needs no more than these.
 */
export const has_terrain = ({ ground_im, ground_name }: Ground): boolean =>
  Boolean(ground_im?.loaded && statix[ground_name]);

export function has_all_files(ground: Ground): boolean {
  const { decors, war_images, zamok_im } = ground;
  if (!has_terrain(ground) || !decors?.loaded || !war_images?.loaded || !razmetka.war_images) return false;
  if (battle.btype === _NAIM_MAP_EVENT && !battle.obj[1]) return false;
  if (battle.iscastle && !zamok_im) return false;
  const is_there = (entry: ImageEntry | undefined) => !entry || (entry.loaded && castle_markup(entry));
  return pieces.every((piece) => is_there(ground[piece]));
}
