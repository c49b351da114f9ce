// Makes a figure's shadow: its own pictures in one dark colour, laid on the ground and translucent as a whole.
import type { Container as CanvasContainer } from 'konva/lib/Container.js';
import type { Container } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { Make_Sprite, mark_canvas, mark_webgl } from '../draw/make_nodes.ts';
import { set_Alpha } from '../draw/node_place.ts';
import { Make_addChild, Make_addChildAt } from '../draw/node_tree.ts';
import { CanvasShadow } from '../renderers/canvas_shadow.ts';
import { WebglShadow } from '../renderers/webgl_shadow.ts';
import type { Figure } from './figure.ts';

export function add_shadow(figure: Figure): void {
  const { mobject, unit } = figure;
  const shadow = unit.konva_obj
    ? mark_canvas(new CanvasShadow(unit as unknown as CanvasContainer))
    : mark_webgl(new WebglShadow(unit as unknown as Container));
  figure.shadow_layer_under = Make_Sprite();
  figure.shadow_layer = Make_Sprite();
  figure.shadow_picture = shadow as Figure['shadow_picture'];
  Make_addChildAt(mobject, figure.shadow_layer_under, 0);
  Make_addChild(figure.shadow_layer_under, figure.shadow_layer);
  Make_addChild(figure.shadow_layer, shadow);
  set_shadow_alpha(figure, battle.shadow_alpha);
}

/** Sets how dark the shadow is, from 0 to 1. */
export function set_shadow_alpha({ shadow_layer }: Figure, alpha: number): void {
  if (shadow_layer) set_Alpha(shadow_layer, alpha);
}
