// Fits the ground's picture to the stage. Where a field is painted on the picture, also fits the cells to it.
import { battle } from '../../battle/state.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import { My_image_setAttrs } from '../../engine/draw/images.ts';
import { set_pole_data } from '../geometry.ts';
import type { Ground } from './ground.ts';
import { ground_view } from './ground_view.ts';

/** `width` and `height` are the stage's size in device pixels. */
export function set_ground_size(
  { ground_image, ground_im, ground_name, scaling }: Ground,
  width: number,
  height: number,
): void {
  if (!ground_image) return;
  battle.pole_top_inited = true;
  const picture_width = ground_im!.image!.naturalWidth;
  const sizes = { picture_width, stage_width: width, stage_height: height, scaling };
  const { crop, field } = ground_view(ground_name, sizes);
  if (field) {
    const { pole_left, pole_right, pole_top = battle.pole_top, top_size } = field;
    Object.assign(battle, { pole_left, pole_right, pole_top, minus_pole: 0 });
    set_pole_data(width, height, scaling, top_size);
  }
  const { scr_left: x, scr_top: y } = battle;
  My_image_setAttrs(ground_image, { x, y, width, height, crop }, 0);
}

/** Keeps the ground as a bitmap. It changes only here, so drawing a mark on a cell costs little. */
export function keep_as_bitmap({ glayer }: Ground, width: number, height: number): void {
  glayer!.bound_rect = { x: battle.scr_left, y: battle.scr_top, width, height };
  set_cache(glayer!, true);
}
