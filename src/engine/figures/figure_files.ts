// Finds the addresses of a model's files, and loads them.
import { battle } from '../../battle/state.ts';
import { anim, statix } from '../resources/animation_data.ts';
import { loadScript_obj } from '../resources/load_data_files.ts';
import { image_obj, loadImage } from '../resources/load_images.ts';
import type { ResourceOwner } from '../resources/resource_owner.ts';

export interface ModelFiles {
  model: string;
  version: number | string;
  subpath: string; // picture path, such as 'i/'
  subdir?: number | string; // size folder of atlas and data file
  not_unit?: boolean; // has no portrait
}

const is_terrain = (model: string): boolean => model.startsWith('land_');

export function request_files(owner: ResourceOwner, files: ModelFiles): void {
  const { model, version, subpath, not_unit, subdir = battle.subdir } = files;
  const request_image = (key: string, link: string) => {
    loadImage(owner, key, link, `${link}?v=${version}`);
  };
  request_image(model, `${subpath}png${subdir}/${model}.png`);
  if (!not_unit) {
    battle.subdir_p = String(portrait_size());
    request_image(`${model}p`, `${subpath}portraits/${model}p${battle.subdir_p}.png`);
  }
  if (!is_terrain(model) && !(statix[model] && anim[model])) {
    loadScript_obj(owner, `${subpath}anim_data${subdir}/${model}.js?v=${version}`);
  }
}

export const files_loaded = (model: string, with_portrait: boolean): boolean =>
  Boolean(image_obj[model]?.loaded && (!with_portrait || image_obj[`${model}p`]?.loaded) && statix[model]);

/** Chooses the size of portraits: small ones for small screens, large ones for screens that show them large. */
function portrait_size(): number {
  const { classic_chat, like_flash, stage_width, MainPixelRatio, small_portraits, android } = battle;
  const size = battle.subdir;
  if (size <= 30) return size;
  if (classic_chat && like_flash && stage_width <= 1920) return 30;
  return stage_width * MainPixelRatio > 1920 && !small_portraits && !android ? 60 : size;
}

/** Loads a picture and keeps its entry in the owner's field `name`. Returns the key of the picture. */
export function add_image(
  owner: ResourceOwner,
  name: string,
  filename: string,
  ext: string,
  version: number | string,
  subpath: string,
  subdir: number | string = battle.subdir,
): string {
  const link = `${subpath}png${subdir}/${filename}.${ext}`;
  loadImage(owner, filename, link, `${link}?v=${version}`, name);
  return filename;
}
