// Leads from loading to the battle: hands over the first objects once the terrain has loaded, and builds the ground
// once all its files have.
import { operations } from '../../battle/operations.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { battle } from '../../battle/state.ts';
import { My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { Make_addChild, Make_addChildAt } from '../../engine/draw/node_tree.ts';
import { set_shadow_alpha } from '../../engine/figures/shadow.ts';
import { statix } from '../../engine/resources/animation_data.ts';
import { init_war_images } from '../interface_sprites.ts';
import { resized_war_scr } from '../layout/layout.ts';
import { scene } from '../scene.ts';
import { create_kust } from './bushes.ts';
import { create_castle } from './castle.ts';
import { create_flowers } from './flowers.ts';
import type { Ground } from './ground.ts';
import { has_all_files, has_terrain } from './ground_files.ts';
import { init_stage_data } from './siege_walls.ts';

/**
 * Called whenever a file has loaded or an object block has come. Files may still call it for the ground of an earlier
 * battle, which is ignored.
 */
export function init_this_obj(ground: Ground): void {
  if (!battle.war_scr || !ground || ground !== scene.ground) return;
  try {
    if (has_terrain(ground)) hand_over_objects();
    if (!ground.inited_ground && has_all_files(ground)) build(ground);
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

function hand_over_objects(): void {
  const block = battle.got_data;
  if (!block || block === '0') return;
  battle.got_data = '0';
  operations.procceed_data(block);
  if (battle.srt_fin) operations.prep_finish?.();
}

function build(ground: Ground): void {
  init_stage_data();
  init_war_images();
  init_land_const(ground);
  Make_addChildAt(scene.second_layer, ground.layer, 0, 0);
  ground.glayer = Make_Sprite(0);
  ground.ground_image = My_Image({ image: ground.ground_im!.image }, 0);
  Make_addChild(ground.layer, ground.glayer);
  Make_addChild(ground.glayer, ground.ground_image);
  create_flowers(ground);
  create_kust(ground);
  if (battle.iscastle) create_castle(ground);
  battle.inited_scr = 1;
  ground.inited_ground = true;
  set_visible(scene.unit_layer, true);
  resized_war_scr(1);
}

/**
 * Takes the look of the grid, the shadows and the sounds from the terrain's data. What the data leave out stays as it
 * was.
 */
function init_land_const({ ground_name }: Ground): void {
  const { f_lcolor, f_lalpha, f_shadowalpha, horseSound, stepSound } = statix[ground_name]!;
  if (f_lcolor !== undefined) {
    battle.f_lcolor = `rgb(${f_lcolor >> 16},${(f_lcolor >> 8) & 255},${f_lcolor & 255})`;
  }
  battle.f_lalpha = f_lalpha ?? battle.f_lalpha;
  battle.shadow_alpha = f_shadowalpha ?? battle.shadow_alpha;
  battle.horseSound = horseSound ?? battle.horseSound;
  battle.stepSound = stepSound ?? battle.stepSound;
  for (const number of battle.obj_array) {
    const object = battle.obj[number];
    set_shadow_alpha(object, battle.shadow_alpha);
    if (object.inited_show) operations.init_filters(object); // some objects have a lighter shadow
  }
}
