// Pictures and data files come in three sizes, each in a folder of its own: 40, 30 and 20.
import { obj_scale_adjustment, original_width } from '../constants.ts';
import { battle } from '../state.ts';

export function set_subdir(folder: number) {
  battle.subdir = folder;
  battle.subdir_object = folder;
  battle.sub_scale = 40 / folder;
}

/** Returns the longer side of the screen in device pixels. */
export const screen_size = () => Math.max(screen.width, screen.height) * battle.MainPixelRatio;

/** Chooses the next smaller folder for figures when a wide field or a small screen makes them small enough. */
export function choose_figure_folder() {
  const size = Math.floor(
    (((12 / (battle.defxn - 2)) * 40 * screen_size()) / original_width) * obj_scale_adjustment,
  );
  if (size <= 30 && battle.subdir === 40) battle.subdir_object = 30;
  if (size <= 20 && battle.subdir === 30) battle.subdir_object = 20;
}
