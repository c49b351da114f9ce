// Nodes kept as bitmaps, and the filters on nodes.
import { type Filter, Rectangle } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { GlowTest, glow_radius } from '../renderers/canvas_filters.ts';
import { texture_limit } from '../renderers/texture_limit.ts';
import type { CanvasNode, DrawNode, WebglNode } from './draw_node.ts';
import { set_X, set_Y } from './node_place.ts';
import type { Bounds } from './node_size.ts';

/**
 * Keeps a node as a bitmap, made now on the canvas renderer and with the next draw on WebGL, or draws it live again.
 * `ratio` is the bitmap's pixel ratio on the canvas renderer.
 */
export function set_cache(node: DrawNode, on: boolean, ratio?: number): void {
  if (node.konva_obj) cache_on_canvas(node as CanvasNode, on, ratio || 1);
  else if (node.pixi_obj) cache_with_webgl(node as WebglNode, on);
}

function cache_on_canvas(node: CanvasNode, on: boolean, ratio: number): void {
  node.clearCache(); // it would be measured as its old bitmap
  if (!on) return;
  // In its own space as it is painted, with the glow of what is cached inside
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
    if (Math.max(width, height) > texture_limit.pixels) return; // it is drawn live
  }
  if (node.bound_rect) set_bitmap_area(node, node.bound_rect);
  else if (node.under_shadow) {
    const { x, y, width, height } = node.getLocalBounds();
    const m = glow_margin;
    set_bitmap_area(node, { x: x - m, y: y - m, width: width + 2 * m, height: height + 2 * m });
  }
  node.cacheAsTexture(true);
}

/** What the bitmap of a node shows, in place of all that is in the node. */
function set_bitmap_area(node: WebglNode, area: Bounds | undefined): void {
  if (!area && !node.boundsArea) return;
  node.boundsArea = area ? new Rectangle(area.x, area.y, area.width, area.height) : undefined!;
  node._didViewChangeTick++; // else the renderer goes on with the bounds it has measured
}

const glow_margin = 10;

/** The node moves back as far as its content moves on, so the picture stays where it is. */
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

/** Of a node in unscaled groups that stand at the stage's origin. */
function part_on_stage(node: WebglNode): Bounds {
  const { x, y, width, height } = node.getLocalBounds();
  const left = Math.max(x, -node.x);
  const top = Math.max(y, -node.y);
  const right = Math.min(x + width, battle.stage_width - node.x);
  const bottom = Math.min(y + height, battle.stage_height - node.y);
  return { x: left, y: top, width: Math.max(1, right - left), height: Math.max(1, bottom - top) };
}

/** Puts a list of filters on a node; on the canvas renderer they act while the node is cached. */
export function set_filter(node: DrawNode, filters: readonly unknown[]): void {
  if (!node.konva_obj && !node.pixi_obj) return;
  node.filter_array = filters as unknown[];
  if (node.konva_obj) (node as CanvasNode).filters(filters as never);
  else (node as WebglNode).filters = filters as Filter[];
}
