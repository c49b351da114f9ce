// The order in which things on the units stage hide one another. Code that moves a thing sets `battle.need_sort`, and
// the next tick sorts.
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { set_ZIndex } from '../engine/draw/node_tree.ts';
import { scene } from './scene.ts';

/** A figure, or a single node with its depth. */
export interface DepthEntry {
  layer: DrawNode;
  arrow_layer?: DrawNode; // its missiles in flight
  uron_layer?: DrawNode; // its floating number
  inited_show: boolean; // false: not shown yet, takes no part
  z: number; // the larger, the further in front
}

const Zarray: DepthEntry[] = [];

const compareNumeric_z = (a: DepthEntry, b: DepthEntry) => a.z - b.z;

/** Adds something that is not a battle object. */
export function add_to_depth_order<Entry extends DepthEntry>(entry: Entry): Entry {
  scene.obj_z_array.push(entry);
  scene.non_obj_z_array.push(entry);
  battle.need_sort = true;
  return entry;
}

/**
 * Sets the drawing order of everything that has been shown. Entries of equal depth stay in the order in which they were
 * added.
 */
export function Zsort(): void {
  Zarray.length = 0;
  for (const entry of scene.obj_z_array) {
    if (!entry.inited_show) continue;
    entry.z ||= 0;
    Zarray.push(entry);
  }
  Zarray.sort(compareNumeric_z);

  let place = 0;
  for (const { layer, arrow_layer, uron_layer } of Zarray) {
    set_ZIndex(layer, ++place);
    if (arrow_layer) set_ZIndex(arrow_layer, ++place);
    if (uron_layer && !battle.show_numbers) set_ZIndex(uron_layer, ++place);
  }
  if (!battle.show_numbers) return;
  for (const { uron_layer } of Zarray) if (uron_layer) set_ZIndex(uron_layer, ++place);
}
