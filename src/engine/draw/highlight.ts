// The glow of the stack under the pointer.
import type { Filter } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { GlowTest } from '../renderers/canvas_filters.ts';
import { multiply_colours, outline_filter } from '../renderers/webgl_filters.ts';

export let FiltersGlowTest: Filter | undefined; // warms the picture
export let FiltersGlowTest2: Filter | undefined; // a yellow glow around its outline

/** Makes the WebGL filters of the glow, for every battle anew. */
export function init_pixi_filters(): void {
  FiltersGlowTest = multiply_colours(1.15, 1.15, 1);
  FiltersGlowTest2 = outline_filter(1, 1, 0, 5);
}

/** The filters that highlight a stack on the current renderer. */
export const get_GlowFilter = (): unknown[] =>
  battle.currentTip === 0 ? [GlowTest] : [FiltersGlowTest, FiltersGlowTest2];
