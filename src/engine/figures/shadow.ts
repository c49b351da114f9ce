// A figure's shadow: its own pictures in black, laid on the ground and seen through as one.
import { battle } from '../../battle/state.ts';
import { set_filter } from '../draw/caching.ts';
import { Make_Sprite } from '../draw/make_nodes.ts';
import { set_Alpha } from '../draw/node_place.ts';
import { Make_addChild } from '../draw/node_tree.ts';
import { AlphaFilter } from '../renderers/webgl_filters.ts';
import type { Figure } from './figure.ts';

export function add_shadow(figure: Figure): void {
  figure.shadow_layer_under = Make_Sprite();
  figure.shadow_layer = Make_Sprite();
  Make_addChild(figure.mobject, figure.shadow_layer_under);
  Make_addChild(figure.shadow_layer_under, figure.shadow_layer);
  set_shadow_alpha(figure, battle.shadow_alpha);
}

/** How dark the shadow is, 0 to 1. */
export function set_shadow_alpha({ shadow_layer }: Figure, alpha: number): void {
  if (!shadow_layer) return;
  if (shadow_layer.konva_obj) {
    set_Alpha(shadow_layer, alpha);
    return;
  }
  const [filter] = (shadow_layer.filter_array ?? []) as AlphaFilter[];
  // At half the resolution the shadow is soft and costs little
  if (filter) filter.alpha = alpha;
  else set_filter(shadow_layer, [new AlphaFilter({ alpha, resolution: 0.5 })]);
}

const black_atlases = new WeakMap<HTMLImageElement, HTMLCanvasElement>();

/** The atlas as a silhouette: the canvas renderer cannot tint. */
export function black_atlas(atlas: HTMLImageElement): HTMLCanvasElement {
  const known = black_atlases.get(atlas);
  if (known) return known;
  const black = document.createElement('canvas');
  black.width = atlas.naturalWidth;
  black.height = atlas.naturalHeight;
  const pen = black.getContext('2d')!;
  pen.drawImage(atlas, 0, 0);
  pen.globalCompositeOperation = 'source-in';
  pen.fillRect(0, 0, black.width, black.height);
  black_atlases.set(atlas, black);
  return black;
}
