// Starting the WebGL renderer, and what happens when the system takes its graphics memory away.
import type { Container } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { start_webgl_renderer } from '../renderers/webgl_renderer.ts';
import { pixis } from './stages.ts';

/**
 * Starts the WebGL renderer, once for the page; `Make_App` can open WebGL stages when this has ended. Tells whether the
 * device can draw with WebGL.
 */
export const prepare_webgl = (): Promise<boolean> =>
  start_webgl_renderer(kvd_webglContextLost, webgl_context_restored);

function kvd_webglContextLost(): void {
  battle.webgl_redraw = true;
  console.log('WebGL context lost');
}

/** The renderer uploads its pictures again by itself; what nodes keep as bitmaps must be drawn anew. */
function webgl_context_restored(): void {
  battle.webgl_redraw = true;
  for (const app of Object.values(pixis ?? {})) renew_bitmaps(app.stage as Container);
}

function renew_bitmaps(node: Container): void {
  if (node.isCachedAsTexture) node.updateCacheTexture();
  for (const child of node.children) renew_bitmaps(child);
}
