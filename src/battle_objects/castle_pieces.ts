// The parts of a castle field that come with objects: road, castle, walls, moat and pit. They bring pictures for the
// ground and change the field's shape.
import type { BattleObject } from '../battle/battle_object.ts';
import { ground_ver } from '../battle/constants.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { add_image } from '../engine/figures/figure_files.ts';
import { statix } from '../engine/resources/animation_data.ts';
import { loadScript_obj } from '../engine/resources/load_data_files.ts';
import { set_pole_data } from '../field/geometry.ts';
import type { Ground } from '../field/ground/ground.ts';
import { resized_war_scr } from '../field/layout/layout.ts';
import { scene } from '../field/scene.ts';

type GroundPicture = keyof Ground & `${string}_im`;

export function bring_castle(object: BattleObject): void {
  const road = effect_value(object, 'dor');
  if (road !== undefined && !scene.ground.doroga_im) {
    if (road === 0) battle.hide_castle_doroga = true;
    request_piece('doroga_im', by_faction(road, 'doroga'));
  }
  const castle = effect_value(object, 'zam');
  if (castle !== undefined && !scene.ground.zamok_im) {
    if (!battle.iscastle) narrow_field();
    battle.iscastle = 1;
    request_piece('zamok_im', by_faction(castle, 'zamok'));
  }
  if (object.lname === 'wallani' && !battle.iscastle_wall) {
    battle.iscastle_wall = 1;
    narrow_field();
    resized_war_scr(1);
  }
  if (effect_value(object, 'rov') !== undefined) {
    dig_moat(object, 1, battle.defyn);
    request_piece('rov_im', 'rov');
  }
  if (effect_value(object, 'csp') !== undefined) {
    dig_moat(object, 0, battle.defyn + 1);
    request_piece('hole_im', 'hole');
    request_piece('spike_im', 'spike');
  }
}

/** Returns the file name of a castle or road picture, which comes in three looks. */
const by_faction = (look: number, name: string): string => (['', '', 'r_', 'eg_'][look] ?? '') + name;

function request_piece(field: GroundPicture, name: string): void {
  if (scene.ground[field]) return;
  add_image(scene.ground, field, name, 'png', ground_ver, scene.subpath);
  if (statix[name]) return;
  loadScript_obj(scene.ground, `${scene.subpath}anim_data${battle.subdir}/${name}.js?v=${ground_ver}`);
}

/** Narrows the far end of the field, where a castle behind it leaves less room. */
function narrow_field(): void {
  const { stage_width, stage_height, scr_right, scr_bottom } = battle;
  battle.top_size_def = 0.65;
  set_pole_data(stage_width - scr_right, stage_height - scr_bottom, scene.ground.scaling, 0.65);
}

const moat_column = 8;

function dig_moat({ obj_index }: BattleObject, first_row: number, last_row: number): void {
  battle.isgrounds = obj_index;
  for (let row = first_row; row <= last_row; row++) {
    battle.grounds[row * battle.defxn + moat_column] = obj_index;
  }
}
