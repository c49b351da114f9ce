// Adds nodes to their parents, sets the order in which siblings are drawn, and destroys nodes.
import type { Container as CanvasContainer } from 'konva/lib/Container.js';
import type { Container } from 'pixi.js';
import { find_place, set_depth_key } from '../renderers/canvas_group.ts';
import type { CanvasNode, DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

/** Adds a child in front of its siblings. */
export function Make_addChild(parent: DrawNode, child: DrawNode, tip?: Tip): void {
  if (on_canvas(parent, tip)) {
    (child as CanvasNode).remove();
    (parent as unknown as CanvasContainer).add(child as never);
    find_place(child as CanvasNode);
  } else parent.addChild(child as Container);
}

/** Adds a child at a place among its siblings, 0 being the rearmost. */
export function Make_addChildAt(parent: DrawNode, child: DrawNode, at: number, tip?: Tip): void {
  Make_addChild(parent, child, tip);
  if (on_canvas(parent, tip)) {
    const last = (parent as unknown as CanvasContainer).children.length - 1;
    (child as CanvasNode).setZIndex(Math.min(at, last));
  } else parent.setChildIndex(child as Container, Math.min(at, parent.children.length - 1));
}

/** Moves a node to another parent, in front of its new siblings. */
export const Make_setParent = (node: DrawNode, parent: DrawNode, tip?: Tip): void =>
  Make_addChild(parent, node, tip);

export const set_parent = Make_setParent;

/** Sets a node's depth among its siblings, which are drawn in ascending order of depth. The default is 0. */
export function Make_setZIndex(node: DrawNode, z: number, tip?: Tip): void {
  if (on_canvas(node, tip)) set_depth_key(node, z);
  else node.zIndex = z;
}

export const set_ZIndex = Make_setZIndex;

/** Destroys a node and everything in it, and frees the memory they hold. */
export function destroy_node(node: DrawNode, tip?: Tip): void {
  if (on_canvas(node, tip)) node.destroy();
  else free_webgl_node(node);
}

function free_webgl_node(node: Container): void {
  for (const child of [...node.children]) free_webgl_node(child);
  // If a node is destroyed while it is kept as a bitmap, the bitmap's memory is never freed
  if (node.isCachedAsTexture) node.cacheAsTexture(false);
  node.destroy();
}
