// Nodes kept as bitmaps, and the filters on nodes.
import type { Filter } from 'pixi.js';
import type { DrawNode } from './draw_node.ts';

/** Keeps a node as a bitmap, or draws it live again; `ratio` is the bitmap's pixel ratio on canvas. */
export function set_cache(node: DrawNode, on: boolean, ratio?: number): void {
  if (node.konva_obj) {
    const canvas_node = node as unknown as { cache(how: object): void; clearCache(): void };
    if (on) canvas_node.cache({ pixelRatio: ratio || 1 });
    else canvas_node.clearCache();
  } else if (node.pixi_obj) {
    (node as unknown as { cacheAsTexture(on: boolean): void }).cacheAsTexture(on);
  }
}

/** Puts a list of filters on a node; on canvas they act while the node is cached. */
export function set_filter(node: DrawNode, filters: unknown[]): void {
  if (!node.konva_obj && !node.pixi_obj) return;
  node.filter_array = filters;
  if (node.konva_obj) (node as never as { filters(list: unknown[]): void }).filters(filters);
  else (node as never as { filters: Filter[] }).filters = filters as Filter[];
}
