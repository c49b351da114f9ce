// The page's pictures: atlases, portraits, terrains. They outlive the battle that asked for them.
import { battle } from '../../battle/state.ts';
import { upload_picture } from '../renderers/webgl_picture.ts';
import type { AtlasMarkup } from './animation_data.ts';
import { load_in_tries } from './load_tries.ts';
import { type ResourceOwner, tell_given_up, tell_loaded, tell_missing } from './resource_owner.ts';

export interface ImageEntry {
  image?: HTMLImageElement; // once it has loaded
  link: string; // address without its version
  loaded: boolean;
  numTries: number; // tries that failed
  objs: ResourceOwner[]; // who waits for it
  markup?: AtlasMarkup; // only of a picture that brings its own
}

/** By name: an atlas by its model, a portrait by its model and "p", a terrain's picture by its file. */
export const image_obj: Record<string, ImageEntry | undefined> = Object.create(null);

/**
 * The picture named `i`. The first to ask for it starts its load from `path`, which is `link` with a version. While
 * it loads, `paren` waits for it and is told when it is there; a picture that is there already is not announced.
 * With `g_name`, the owner's field of that name refers to the entry.
 */
export function loadImage(
  paren: ResourceOwner,
  i: string,
  link: string,
  path: string,
  g_name?: string,
): ImageEntry {
  const entry = image_obj[i] ?? request_image(i, link, path);
  if (g_name) Object.assign(paren, { [g_name]: entry });
  if (!entry.loaded && !entry.objs.includes(paren)) entry.objs.push(paren);
  return entry;
}

/** Where no renderer is chosen yet, WebGL will mostly win. */
const may_draw_by_webgl = () => !battle.was_benchmark || battle.currentTip === 1;

/** The grounds are drawn on canvas only. */
const is_ground = (link: string) => link.endsWith('.jpg');

function request_image(i: string, link: string, path: string): ImageEntry {
  const entry: ImageEntry = { link, loaded: false, numTries: 0, objs: [] };
  image_obj[i] = entry;
  load_in_tries(path, {
    fetch: fetch_image,
    loaded: (image) => {
      entry.image = image;
      entry.loaded = true;
      if (may_draw_by_webgl() && !is_ground(link)) upload_picture(image);
      tell_loaded(entry.objs.splice(0));
    },
    try_failed: () => void entry.numTries++,
    missing: () => tell_missing(entry.objs, link),
    given_up: (last_path) => {
      delete image_obj[i];
      tell_given_up(entry.objs, link, last_path);
    },
  });
  return entry;
}

function fetch_image(path: string): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    // Without this, a picture from another host could be neither filtered nor drawn by WebGL.
    image.crossOrigin = 'anonymous';
    image.onload = () => (image.naturalWidth > 0 ? resolve(image) : reject());
    image.onerror = reject;
    image.src = path;
  });
}
