// Width, height and bounds of nodes.
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

export interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const get_width = (node: DrawNode, tip?: Tip): number =>
  on_canvas(node, tip) ? node.width() : node.width;

export const get_height = (node: DrawNode, tip?: Tip): number =>
  on_canvas(node, tip) ? node.height() : node.height;

export function set_Width(node: DrawNode, width: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.width(width);
  else node.width = width;
}

export function set_Height(node: DrawNode, height: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.height(height);
  else node.height = height;
}

/** The box around a node: in stage coordinates on the canvas renderer, in the node's own on WebGL. */
export const get_clientRect = (node: DrawNode, tip?: Tip): Bounds =>
  on_canvas(node, tip) ? node.getClientRect() : node.getLocalBounds();
