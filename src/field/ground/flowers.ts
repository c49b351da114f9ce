// Flowers and stones scattered over the field, painted onto the ground.
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_Alpha, set_scaleX, set_scaleY, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { type FieldPlace, getxa } from '../geometry.ts';
import { type Ground, scene_pictures } from './ground.ts';
import { ground_scale, scatter_flowers } from './scenery_places.ts';

export interface Flower {
  picture: DrawNode;
  place: FieldPlace;
}

const opacity = 0.7; // applied to each flower, and once more to all of them together

export function create_flowers(ground: Ground): void {
  const flowers = Make_Sprite(0);
  set_Alpha(flowers, opacity);
  Make_addChild(ground.glayer!, flowers);
  const { image } = ground.decors!;
  const places = scatter_flowers(scene_pictures(ground.ground_name, 'flower'), ground.scaling);
  ground.flower_img = places.map(({ picture: { crop }, place }) => {
    const picture = My_Image({ image, crop, width: crop.width, height: crop.height, opacity }, 0);
    Make_addChild(flowers, picture);
    return { picture, place };
  });
  scale_flowers(ground);
}

/** Puts the flowers back on their places among the cells. */
export function scale_flowers(ground: Ground): void {
  const scale = ground_scale(ground.scaling * battle.sub_scale * battle.sub_scale2);
  for (const { picture, place } of ground.flower_img) {
    const { x, y } = getxa(place.x, place.y);
    set_scaleX(picture, scale);
    set_scaleY(picture, scale);
    set_X(picture, x[1]);
    set_Y(picture, y[0]);
  }
}
