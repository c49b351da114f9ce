// Which renderer an operation acts on: the one asked for, else the one that made the node, else the current one.
import { battle } from '../../battle/state.ts';
import type { CanvasNode, DrawNode, Tip } from './draw_node.ts';

/** True when the operation goes the canvas way; the type then follows. */
export function on_canvas(node: DrawNode, tip?: Tip): node is CanvasNode {
  if (tip !== undefined) return tip === 0;
  if (node.konva_obj) return true;
  return node.pixi_obj ? false : battle.currentTip === 0;
}
