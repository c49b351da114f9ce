// Starts the WebGL renderer, and deals with the loss of its graphics memory, which the system may take away.
import type { Container } from 'pixi.js';
import { getURL } from '../../battle/page/navigation.ts';
import { battle } from '../../battle/state.ts';
import { _CONST_BATTLE_GRAPHICS_LOST } from '../../battle/texts/battle_texts.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { start_webgl_renderer } from '../renderers/webgl_renderer.ts';
import { pixis, surface_was_cleared } from './stages.ts';

/**
 * Starts the WebGL renderer, once for the page. When the promise has resolved, `Make_App` can open WebGL stages. It
 * resolves to true when the device can draw with WebGL.
 */
export function prepare_webgl(): Promise<boolean> {
  document.addEventListener('visibilitychange', surface_was_cleared); // phones clear it in the background
  return start_webgl_renderer(kvd_webglContextLost, webgl_context_restored);
}

const longest_loss = 10; // seconds that a visible battle may lack its figures before the page is loaded again

let loss_timer: ReturnType<typeof setInterval> | undefined;

function kvd_webglContextLost(): void {
  battle.webgl_redraw = true;
  console.log('WebGL context lost');
  let seconds = 0;
  clearInterval(loss_timer);
  loss_timer = setInterval(() => {
    if (document.hidden || !battle.war_scr || battle.currentTip !== 1 || ++seconds < longest_loss) return;
    clearInterval(loss_timer);
    window.alert(in_language(_CONST_BATTLE_GRAPHICS_LOST));
    getURL(window.location.href);
  }, 1000);
}

/** Draws the bitmaps of cached nodes again. The renderer uploads its pictures again by itself. */
function webgl_context_restored(): void {
  clearInterval(loss_timer);
  surface_was_cleared();
  battle.webgl_redraw = true;
  for (const app of Object.values(pixis ?? {})) renew_bitmaps(app.stage as Container);
}

function renew_bitmaps(node: Container): void {
  if (node.isCachedAsTexture) node.updateCacheTexture();
  for (const child of node.children) renew_bitmaps(child);
}
