// Keeps nodes as bitmaps, and puts filters on nodes.
import { type Filter, Rectangle } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { GlowTest, glow_radius } from '../renderers/canvas_filters.ts';
import { texture_limit } from '../renderers/texture_limit.ts';
import type { CanvasNode, DrawNode, WebglNode } from './draw_node.ts';
import { set_X, set_Y } from './node_place.ts';
import type { Bounds } from './node_size.ts';

/**
 * Keeps a node as a bitmap, or draws it live again. The canvas renderer makes the bitmap now, WebGL with the next draw.
 * `ratio` is the bitmap's pixel ratio on the canvas renderer.
 */
export function set_cache(node: DrawNode, on: boolean, ratio?: number): void {
  if (node.konva_obj) cache_on_canvas(node as CanvasNode, on, ratio || 1);
  else if (node.pixi_obj) cache_with_webgl(node as WebglNode, on);
}

function cache_on_canvas(node: CanvasNode, on: boolean, ratio: number): void {
  node.clearCache(); // otherwise its old bitmap would be measured
  if (!on) return;
  // Measured in the node's own space as it is painted, including the glow of cached nodes inside it
  const painted = { relativeTo: node, _forDrawing: true };
  const { x, y, width, height } = node.bound_rect ?? node.getClientRect(painted);
  if (!(width > 0 && height > 0)) return;
  const margin = node.filter_array?.includes(GlowTest) ? glow_radius : 0;
  const left = Math.floor(x) - margin;
  const top = Math.floor(y) - margin;
  const right = Math.ceil(x + width) + margin;
  const bottom = Math.ceil(y + height) + margin;
  node.bitmap_ratio = ratio;
  node.cache({ x: left, y: top, width: right - left, height: bottom - top, pixelRatio: ratio });
}

function cache_with_webgl(node: WebglNode, on: boolean): void {
  node.cacheAsTexture(false);
  set_bitmap_area(node, undefined);
  if (!on) return;
  if (node.calc_bounds && node.calc_bounds_link) move_content_to_positive_places(node, node.calc_bounds_link);
  if (node.cut_bounds) {
    node.bound_rect = part_on_stage(node);
    const { width, height } = node.bound_rect;
    if (Math.max(width, height) > texture_limit.pixels) return; // too large for a texture: it is drawn live
  }
  if (node.bound_rect) set_bitmap_area(node, node.bound_rect);
  else if (node.under_shadow) {
    const { x, y, width, height } = node.getLocalBounds();
    const m = glow_margin;
    set_bitmap_area(node, { x: x - m, y: y - m, width: width + 2 * m, height: height + 2 * m });
  }
  node.cacheAsTexture(true);
}

/** Limits the bitmap of a node to an area. Without one it shows everything in the node. */
function set_bitmap_area(node: WebglNode, area: Bounds | undefined): void {
  if (!area && !node.boundsArea) return;
  node.boundsArea = area ? new Rectangle(area.x, area.y, area.width, area.height) : undefined!;
  node._didViewChangeTick++; // otherwise the renderer keeps the bounds that it has measured
}

const glow_margin = 10;

/** Moves a node's content to positive coordinates. The node moves back as far, so the picture stays where it is. */
function move_content_to_positive_places(node: WebglNode, content: DrawNode): void {
  const margin = node.under_shadow ? glow_margin : 0;
  const { x, y } = (content as WebglNode).getLocalBounds();
  if (x < 0) {
    set_X(content, Math.ceil(-x + margin));
    node.x = Math.floor(x - margin);
  }
  if (y < 0) {
    set_Y(content, Math.ceil(-y + margin));
    node.y = Math.floor(y - margin);
  }
}

/**
 * Returns the part of a node that lies on the stage. The groups around it must be unscaled and at the stage's origin.
 */
function part_on_stage(node: WebglNode): Bounds {
  const { x, y, width, height } = node.getLocalBounds();
  const left = Math.max(x, -node.x);
  const top = Math.max(y, -node.y);
  const right = Math.min(x + width, battle.stage_width - node.x);
  const bottom = Math.min(y + height, battle.stage_height - node.y);
  return { x: left, y: top, width: Math.max(1, right - left), height: Math.max(1, bottom - top) };
}

/** Puts a list of filters on a node. On the canvas renderer they only work while the node is cached. */
export function set_filter(node: DrawNode, filters: readonly unknown[]): void {
  if (!node.konva_obj && !node.pixi_obj) return;
  node.filter_array = filters as unknown[];
  if (node.konva_obj) (node as CanvasNode).filters(filters as never);
  else (node as WebglNode).filters = filters as Filter[];
}
