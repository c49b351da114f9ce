// Brings an object's figure onto the field once its pictures and data have loaded.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { def_pos } from '../engine/figures/def_pos.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { add_sounds } from '../engine/sound/playsound.ts';
import { draw_grid } from '../field/ground/grid.ts';
import { is_unseen_barrier } from '../field/ground/unseen_barriers.ts';
import { scene } from '../field/scene.ts';
import { field } from '../field/state.ts';
import { add_number } from './count_label.ts';
import { set_pole_pos } from './set_pole_pos.ts';
import { init_filters } from './tints.ts';

export function obj_inited_show(object: BattleObject): void {
  if (!battle.war_scr || object.inited_show) return;
  if (battle.showsummon[object.obj_index] === 1) appear(object);
  take_last_pose(object);
  object.scaling = field.scaling2;
  set_pole_pos(object, object.x, object.y);
  add_number(object);
  init_filters(object);
  operations.checkdemonic?.(object.obj_index);
  operations.checksnares?.(object.obj_index);
  object.inited_show = true;
  battle.need_sort = true;
  object.need_cache = 1;
  add_sounds(object.filename);
  show_obj(object);
  if (scene.ground.inited_ground && is_unseen_barrier(object)) draw_grid(scene.ground);
}

/** Shows a stack that was summoned a moment ago, and makes it active at once. */
function appear(object: BattleObject): void {
  object.doing = '';
  object.next_doing = '';
  object.active = true;
  object.mvisible = true;
  set_visible(object.layer, true);
  battle.someactive = true;
}

/**
 * Puts the figure into the final pose of what happened before it could be seen: its gate is open, or it has taken its
 * second form and may have died in it.
 */
function take_last_pose(object: BattleObject): void {
  const changed_form = object.doing === 'trans';
  if (object.doing === 'down' || changed_form) def_pos(object);
  if (!changed_form || object.nownumber !== 0) return;
  object.doing = 'die';
  def_pos(object);
}
