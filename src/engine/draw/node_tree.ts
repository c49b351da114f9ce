// How nodes hang in one another, in which order siblings are drawn, and how nodes end.
import type { Container as CanvasContainer } from 'konva/lib/Container.js';
import type { Container } from 'pixi.js';
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

/** Adds a child in front of its siblings. */
export function Make_addChild(parent: DrawNode, child: DrawNode, tip?: Tip): void {
  if (on_canvas(parent, tip)) (parent as unknown as CanvasContainer).add(child as never);
  else parent.addChild(child as Container);
}

/** Adds a child at a place among its siblings, 0 being the rearmost. */
export function Make_addChildAt(parent: DrawNode, child: DrawNode, at: number, tip?: Tip): void {
  if (on_canvas(parent, tip)) {
    (parent as unknown as CanvasContainer).add(child as never);
    (child as never as { setZIndex(at: number): void }).setZIndex(at);
  } else parent.addChildAt(child as Container, Math.min(at, parent.children.length));
}

/** Moves a node to another parent, in front of its new siblings. */
export function Make_setParent(node: DrawNode, parent: DrawNode, tip?: Tip): void {
  Make_addChild(parent, node, tip);
}

export const set_parent = (node: DrawNode, parent: DrawNode): void => Make_setParent(node, parent);

/** Gives a node its key of depth: siblings are drawn in ascending order of their keys. */
export function Make_setZIndex(node: DrawNode, z: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.zIndex(z);
  else node.zIndex = z;
}

export const set_ZIndex = Make_setZIndex;

/** Takes a node out of its parent; it can be added again. */
export function remove_node(node: DrawNode, tip?: Tip): void {
  if (on_canvas(node, tip)) node.remove();
  else node.removeFromParent();
}

/** Ends a node and everything in it, and frees what they hold. */
export function destroy_node(node: DrawNode, tip?: Tip): void {
  if (on_canvas(node, tip)) node.destroy();
  else node.destroy({ children: true });
}
