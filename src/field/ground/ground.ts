// The ground of a battle: the terrain's pictures and data, and the nodes drawn from them.
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import type { Crop } from '../../engine/draw/images.ts';
import { type AtlasMarkup, razmetka, type Skeleton, statix } from '../../engine/resources/animation_data.ts';
import type { ImageEntry } from '../../engine/resources/load_images.ts';
import type { ResourceOwner } from '../../engine/resources/resource_owner.ts';
import type { Bush } from './bushes.ts';
import type { Castle } from './castle.ts';
import type { Flower } from './flowers.ts';

export interface Ground extends ResourceOwner {
  ground_name: string; // terrain, such as 'land_snow'
  scaling: number; // stage pixels per design pixel
  inited_ground: boolean; // true once it is built
  is_substitute?: boolean; // the meadow replaces a terrain that the game's host lacks

  // Requested pictures. Road, castle, moat, hole and spikes are requested when the objects that bring them arrive
  ground_im?: ImageEntry; // the background
  decors?: ImageEntry; // the terrain's atlas
  war_images?: ImageEntry; // the interface's atlas
  noise?: ImageEntry; // tops of the walls on a castle field; `bwall`: their sides
  bwall?: ImageEntry;
  doroga_im?: ImageEntry;
  zamok_im?: ImageEntry;
  rov_im?: ImageEntry;
  hole_im?: ImageEntry;
  spike_im?: ImageEntry;

  // Nodes, from the bottom up
  layer: DrawNode;
  glayer?: DrawNode; // parent of those that follow
  ground_image?: DrawNode;
  flower_img: Flower[];
  kusty?: DrawNode; // holds the bushes behind the field
  kusts: Bush[]; // all bushes and patches of mist
  castle?: Castle;
  grid?: DrawNode;
}

/** A picture of the terrain's atlas. */
export interface ScenePicture {
  crop: Crop;
  sdx: number; // its top-left corner, relative to its foot
  sdy: number;
  shadow_x: number;
  shadow_y: number;
}

/** Returns the pictures of a terrain whose names begin with `name`: "flower", "dec" for bushes, "mist". */
export function scene_pictures(terrain: string, name: string): ScenePicture[] {
  const skeleton = statix[terrain] as Skeleton;
  const markup = razmetka[terrain] as AtlasMarkup;
  const pictures: ScenePicture[] = [];
  for (let part = 1; part <= skeleton.c_length; part++) {
    const entry = markup[part];
    if (!skeleton[part]?.name.startsWith(name) || typeof entry !== 'object') continue;
    const [x, y, sdx, sdy, , , , width, height] = entry;
    const { sdx: shadow_x, sdy: shadow_y } = skeleton[part];
    pictures.push({ crop: { x, y, width, height }, sdx, sdy, shadow_x, shadow_y });
  }
  return pictures;
}
