// Removes an object's figure and label from the stage; the object itself stays.
import type { BattleObject } from '../battle/battle_object.ts';
import { destroy_node } from '../engine/draw/node_tree.ts';
import { remove_nodes } from '../engine/figures/figure_nodes.ts';
import { scene } from '../field/scene.ts';

export function remove_figure(object: BattleObject): void {
  const { layer, number } = object;
  if (!layer) return;
  for (const list of [scene.obj_z_array, scene.non_obj_z_array]) {
    const others = list.filter((entry) => entry !== object && entry !== number);
    list.splice(0, list.length, ...others);
  }
  if (number?.outside) destroy_node(number.layer);
  remove_nodes(object);
  object.number = undefined;
  object.inited_show = false;
  object.z_pushed = 0;
}
