// Width, height and bounds of nodes.
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Returns the width of a node, or of a plain rectangle such as `get_clientRect` returns. */
export const get_width = (node: DrawNode | Bounds, tip?: Tip): number =>
  is_node(node) && on_canvas(node, tip) ? node.width() : (node as Bounds).width;

export const get_height = (node: DrawNode | Bounds, tip?: Tip): number =>
  is_node(node) && on_canvas(node, tip) ? node.height() : (node as Bounds).height;

const is_node = (node: DrawNode | Bounds): node is DrawNode => 'parent' in node;

export function set_Width(node: DrawNode, width: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.width(width);
  else if (!('app' in node)) node.width = width; // a stage has no picture that could be stretched
}

export function set_Height(node: DrawNode, height: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.height(height);
  else if (!('app' in node)) node.height = height;
}

/** Returns the box around a node: in stage coordinates on the canvas renderer, in the node's own on WebGL. */
export function get_clientRect(node: DrawNode, tip?: Tip): Bounds {
  const { x, y, width, height } = on_canvas(node, tip) ? node.getClientRect() : node.getLocalBounds();
  return { x, y, width, height };
}
