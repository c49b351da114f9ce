// A figure's shadow: its own pictures in black, laid on the ground and seen through as one.
import { battle } from '../../battle/state.ts';
import { set_filter } from '../draw/caching.ts';
import { Make_Sprite, mark_canvas } from '../draw/make_nodes.ts';
import { set_Alpha } from '../draw/node_place.ts';
import { Make_addChild } from '../draw/node_tree.ts';
import { AlphaFilter } from '../renderers/webgl_filters.ts';
import { CanvasShadow } from './canvas_shadow.ts';
import type { Figure } from './figure.ts';

export function add_shadow(figure: Figure): void {
  figure.shadow_layer_under = Make_Sprite();
  figure.shadow_layer =
    battle.currentTip === 0 ? mark_canvas(new CanvasShadow({ listening: false })) : Make_Sprite();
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
  if (filter) filter.alpha = alpha;
  else set_filter(shadow_layer, [new AlphaFilter({ alpha })]);
}
