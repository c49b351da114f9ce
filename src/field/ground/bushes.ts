// Bushes and mist around the field. Bushes beside the field stand among the units, the rest is drawn behind everything.
import { shadow_height } from '../../battle/constants.ts';
import { battle } from '../../battle/state.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { type ImageOptions, My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import {
  get_scaleX,
  get_scaleY,
  get_X,
  get_Y,
  set_Alpha,
  set_angle,
  set_scaleX,
  set_scaleY,
  set_skewX,
  set_visible,
  set_X,
  set_Y,
} from '../../engine/draw/node_place.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { add_to_depth_order } from '../depth_order.ts';
import { column_lean, type FieldPlace, getxa } from '../geometry.ts';
import { scene } from '../scene.ts';
import { field } from '../state.ts';
import { type Ground, type ScenePicture, scene_pictures } from './ground.ts';
import { type BushPlace, scatter_bushes } from './scenery_places.ts';
import { soft_silhouette } from './soft_shadow.ts';

const far_shadow_height = 0.1; // a longer shadow would reach over the crest of the hill on which these bushes stand

export interface Bush {
  layer: DrawNode; // placed on the stage
  scale_layer: DrawNode; // scaled to size
  place: FieldPlace;
  picture: ScenePicture;
  in_back: boolean;
  xscale: number;
  yscale: number;
}

export function create_kust(ground: Ground): void {
  const { ground_name, decors } = ground;
  const atlas = decors!.image!;
  const behind_all = battle.currentTip === 1; // the canvas renderer paints them onto the ground
  const kusty = Make_Sprite();
  kusty.cut_bounds = true;
  ground.kusty = kusty;
  if (behind_all) {
    const layer = Make_Sprite();
    Make_addChild(layer, kusty);
    Make_addChild(scene.unit_layer, layer);
    add_to_depth_order({ layer, z: -100, inited_show: true });
  } else Make_addChild(ground.glayer!, kusty);

  const places = scatter_bushes(scene_pictures(ground_name, 'dec'), scene_pictures(ground_name, 'mist'));
  ground.kusts = places.map((bush) => {
    const layer = Make_Sprite();
    if (bush.in_back) Make_addChild(kusty, layer);
    else {
      Make_addChild(scene.unit_layer, layer);
      add_to_depth_order({ layer, z: (bush.place.y + 0.5) * 10 + 0.1, inited_show: true });
    }
    const { place, picture, in_back, mist } = bush;
    const { xscale = 1, yscale = 1 } = mist ?? {};
    return { layer, scale_layer: paint(layer, bush, atlas), place, picture, in_back, xscale, yscale };
  });
}

function paint(layer: DrawNode, bush: BushPlace, atlas: HTMLImageElement): DrawNode {
  const { picture, mist } = bush;
  const scale_layer = Make_Sprite();
  Make_addChild(layer, scale_layer);
  if (!mist && battle.is_shadow) Make_addChild(scale_layer, shadow_of(bush, atlas));
  const { crop, sdx, sdy } = picture;
  const shown = part_picture(atlas, { crop, x: Math.round(sdx), y: Math.round(sdy) });
  if (!mist) {
    Make_addChild(scale_layer, shown);
    return scale_layer;
  }
  const turned = Make_Sprite();
  set_angle(turned, mist.rotation);
  set_Alpha(layer, mist.opacity);
  Make_addChild(turned, shown);
  Make_addChild(scale_layer, turned);
  return scale_layer;
}

const part_picture = (
  image: HTMLImageElement,
  option: ImageOptions & { crop: { width: number; height: number } },
) => My_Image({ image, width: option.crop.width, height: option.crop.height, ...option });

/** Returns the bush's shadow, which lies on the ground and leans as the columns do. */
function shadow_of({ picture, place, in_back }: BushPlace, atlas: HTMLImageElement): DrawNode {
  const { crop, shadow_x, shadow_y } = picture;
  const { width, height } = crop;
  const shadow = Make_Sprite();
  const image = soft_silhouette(atlas, crop);
  Make_addChild(shadow, My_Image({ image, x: shadow_x, y: shadow_y, width, height }));
  set_Alpha(shadow, battle.shadow_alpha);
  set_scaleY(shadow, in_back ? far_shadow_height : shadow_height);
  set_skewX(shadow, lean_at(place));
  return shadow;
}

function lean_at(place: FieldPlace): number {
  const lean = column_lean(getxa(Math.floor(place.x), Math.floor(place.y)));
  return place.x < (battle.defxn - 2) / 2 ? -lean : lean;
}

/** Puts the bushes back on their places beside the cells. */
export function scale_kusts(ground: Ground): void {
  const { kusty, kusts, scaling } = ground;
  if (!kusty || !kusts.length) return;
  const scale = scaling * battle.sub_scale * battle.sub_scale2;
  const highest = battle.scr_top + field.pole_height / (2 * battle.defyn);
  for (const { layer, scale_layer, place, xscale, yscale } of kusts) {
    const { x, y } = getxa(place.x, place.y);
    set_scaleX(scale_layer, scale * xscale);
    set_scaleY(scale_layer, scale * yscale);
    set_X(layer, Math.round(x[1]));
    set_Y(layer, Math.round(Math.max(y[0], highest)));
  }
  if (kusty.pixi_obj) set_cache(kusty, true); // on the canvas renderer they are part of the ground's bitmap
  show_heroes_free(ground);
}

/** Hides the bushes that would cover a hero: heroes stand beside the field, among the bushes. */
export function show_heroes_free({ kusts }: Ground): void {
  const heroes = battle.obj_array.map((number) => battle.obj[number]).filter(({ traits }) => traits.hero);
  for (const bush of kusts) {
    if (!bush.in_back) set_visible(bush.layer, !heroes.some((hero) => hides(bush, hero)));
  }
}

function hides({ layer, scale_layer, picture, place }: Bush, hero: FieldPlace): boolean {
  if (place.y < hero.y - 0.5) return false; // the bush stands behind the hero
  const { crop, sdx, sdy } = picture;
  const left = get_X(layer) + sdx * get_scaleX(scale_layer);
  const top = get_Y(layer) + sdy * get_scaleY(scale_layer);
  const right = left + crop.width * get_scaleX(scale_layer);
  const { xc, yc } = getxa(hero.x, hero.y);
  const half_width = field.kletka_width / 2;
  return left < xc + half_width && right > xc - half_width && top < yc;
}
