// The page's pictures: atlases, portraits and terrains. They stay loaded after the battle that needed them.
import { battle } from '../../battle/state.ts';
import { upload_picture } from '../renderers/webgl_picture.ts';
import type { AtlasMarkup } from './animation_data.ts';
import { load_in_tries } from './load_tries.ts';
import { type ResourceOwner, tell_given_up, tell_loaded, tell_missing } from './resource_owner.ts';

export interface ImageEntry {
  image?: HTMLImageElement; // once it has loaded
  link: string; // address without the version
  loaded: boolean;
  numTries: number; // failed tries
  objs: ResourceOwner[]; // the owners that wait for it
  markup?: AtlasMarkup; // only for a picture that has markup of its own
}

/**
 * The pictures by name. An atlas is named after its model, a portrait after its model with "p" added, and a terrain's
 * picture after its file.
 */
export const image_obj: Record<string, ImageEntry | undefined> = Object.create(null);

/**
 * Returns the entry of the picture named `i`. The first call for a picture starts loading it from `path`, which is
 * `link` with a version. `paren`, the owner, is notified when the picture has loaded, but not if it had already loaded
 * before. With `g_name`, the owner's field of that name is set to the entry.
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

/** Returns true when WebGL draws the pictures, and also before a renderer is chosen, because WebGL usually wins. */
const may_draw_by_webgl = () => !battle.was_benchmark || battle.currentTip === 1;

/** Returns true for the picture of a ground. Only the canvas renderer draws these. */
const is_ground = (link: string) => link.endsWith('.jpg');

function request_image(i: string, link: string, path: string): ImageEntry {
  const entry: ImageEntry = { link, loaded: false, numTries: 0, objs: [] };
  image_obj[i] = entry;
  const open_tries = new Map<string, HTMLImageElement>(); // by address
  load_in_tries(path, {
    fetch: (address) => fetch_image(address, open_tries),
    loaded: (image) => {
      for (const other of open_tries.values()) other.src = ''; // ends its download, which would slow down all others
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

/** Loads a picture once. `open_tries` holds the tries for the same picture that have neither succeeded nor failed. */
function fetch_image(path: string, open_tries: Map<string, HTMLImageElement>): Promise<HTMLImageElement> {
  // The browser lets a second picture with the same address wait for the first. When that hangs, both would hang.
  const address = open_tries.has(path) ? `${path}&again=${Date.now()}` : path;
  const image = new Image();
  open_tries.set(address, image);
  return new Promise<HTMLImageElement>((resolve, reject) => {
    // Without this, a picture from another host could neither be filtered nor be drawn by WebGL.
    image.crossOrigin = 'anonymous';
    image.onload = () => (image.naturalWidth > 0 ? resolve(image) : reject());
    image.onerror = reject;
    image.src = address;
  }).finally(() => open_tries.delete(address));
}
