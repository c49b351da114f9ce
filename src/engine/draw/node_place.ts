// Reads and sets where a node stands, how it is turned and scaled, and how visible it is.
import { battle } from '../../battle/state.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { on_canvas } from './renderer_of_node.ts';

export function set_X(node: DrawNode, x: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.x(x);
  else node.x = x;
}

export function set_Y(node: DrawNode, y: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.y(y);
  else node.y = y;
}

export const get_X = (node: DrawNode, tip?: Tip): number => (on_canvas(node, tip) ? node.x() : node.x);

export const get_Y = (node: DrawNode, tip?: Tip): number => (on_canvas(node, tip) ? node.y() : node.y);

export function set_scaleX(node: DrawNode, scale: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.scaleX(scale);
  else node.scale.x = scale;
}

export function set_scaleY(node: DrawNode, scale: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.scaleY(scale);
  else node.scale.y = scale;
}

export const get_scaleX = (node: DrawNode, tip?: Tip): number =>
  on_canvas(node, tip) ? node.scaleX() : node.scale.x;

export const get_scaleY = (node: DrawNode, tip?: Tip): number =>
  on_canvas(node, tip) ? node.scaleY() : node.scale.y;

/** Leans a node over by an angle in radians. */
export function set_skewX(node: DrawNode, angle: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.skewX(Math.sin(angle));
  else node.skew.x = angle;
}

export function set_angle(node: DrawNode, degrees: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.rotation(degrees);
  else node.angle = degrees;
}

export function set_Alpha(node: DrawNode, alpha: number, tip?: Tip): void {
  if (on_canvas(node, tip)) node.opacity(alpha);
  else node.alpha = alpha;
}

export const get_visible = (node: DrawNode, tip?: Tip): boolean =>
  on_canvas(node, tip) ? node.visible() : node.visible;

/** Shows or hides a node. When a node on the ground appears or disappears, the ground is redrawn. */
export function set_visible(node: DrawNode | undefined, visible: boolean, tip?: Tip): void {
  if (!node) return;
  if (!on_canvas(node, tip)) {
    node.visible = visible;
    return;
  }
  if (node.ground_obj && node.visible() !== visible) battle.need_redraw_ground = true;
  node.visible(visible);
}
