// The glow of the stack under the pointer.
import { Container, type Filter, Sprite, Texture } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { GlowTest } from '../renderers/canvas_filters.ts';
import { multiply_colours, outline_filter } from '../renderers/webgl_filters.ts';
import { webgl_renderer } from '../renderers/webgl_renderer.ts';

export let FiltersGlowTest: Filter | undefined; // warms the picture
export let FiltersGlowTest2: Filter | undefined; // a yellow glow around its outline

/** Makes the WebGL filters of the glow. Every battle makes new ones. */
export function init_pixi_filters(): void {
  FiltersGlowTest = multiply_colours(1.15, 1.15, 1);
  FiltersGlowTest2 = outline_filter(1, 1, 0, 5);
  draw_unseen([FiltersGlowTest, FiltersGlowTest2]);
}

/** Draws once with the filters, unseen. The device compiles them at first use, which would delay the first touch. */
function draw_unseen(filters: Filter[]): void {
  const scene = new Container();
  const dot = new Sprite(Texture.WHITE);
  dot.filters = filters;
  scene.addChild(dot);
  webgl_renderer()?.generateTexture(scene).destroy(true);
  scene.destroy({ children: true });
}

/** Returns the filters that highlight a stack on the current renderer. */
export const get_GlowFilter = (): unknown[] =>
  battle.currentTip === 0 ? [GlowTest] : [FiltersGlowTest, FiltersGlowTest2];
