// Makes and removes the tree of nodes in which a figure, its shadow and its flying parts are drawn.

import type { DrawNode } from '../draw/draw_node.ts';
import { Make_Sprite } from '../draw/make_nodes.ts';
import { destroy_node, Make_addChild } from '../draw/node_tree.ts';
import type { Figure } from './figure.ts';
import { add_shadow } from './shadow.ts';

/** Makes a node under another. */
function node_in(parent: DrawNode): DrawNode {
  const node = Make_Sprite();
  Make_addChild(parent, node);
  return node;
}

/** Makes the nodes of a new figure in a layer of the stage. */
export function make_nodes(figure: Figure, stage_layer: DrawNode): void {
  figure.layer = node_in(stage_layer);
  figure.under_layer3 = node_in(figure.layer);
  figure.under_layer2 = node_in(figure.under_layer3);
  figure.under_layer2a = node_in(figure.under_layer2);
  figure.under_layer = node_in(figure.under_layer2a);
  figure.mobject = node_in(figure.under_layer);
  figure.unit_top = node_in(figure.mobject);
  figure.unit = node_in(figure.unit_top);
  if (figure.shadow) add_shadow(figure);
  figure.under_layer3.calc_bounds = figure.obj_index;
  figure.under_layer3.calc_bounds_link = figure.under_layer2;

  figure.arrow_layer = node_in(stage_layer);
  figure.arrow_under_layer = node_in(figure.arrow_layer);
  figure.mobject_arrow = node_in(figure.arrow_under_layer);
  if (figure.magic_spell) return;
  figure.uron_layer = node_in(stage_layer);
  figure.uron_under_layer = node_in(figure.uron_layer);
}

/** Removes a figure from the stage for good. Its files may still be loading. */
export function remove_nodes(figure: Figure): void {
  const { layer, arrow_layer, uron_layer } = figure;
  figure.removed = true;
  destroy_node(layer);
  destroy_node(arrow_layer);
  if (uron_layer) destroy_node(uron_layer);
}
