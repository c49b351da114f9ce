// Finds the renderer that an operation acts on: the one given, else the one that made the node, else the current one.
import { battle } from '../../battle/state.ts';
import type { CanvasNode, DrawNode, Tip } from './draw_node.ts';

/** Returns true when the operation acts on the canvas renderer. The node then has the type of a canvas node. */
export function on_canvas(node: DrawNode, tip?: Tip): node is CanvasNode {
  if (tip !== undefined) return tip === 0;
  if (node.konva_obj) return true;
  return node.pixi_obj ? false : battle.currentTip === 0;
}
