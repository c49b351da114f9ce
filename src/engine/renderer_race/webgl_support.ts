// What the device's WebGL is, and what follows when it cannot be used.
import { battle } from '../../battle/state.ts';
import { webgl_renderer } from '../renderers/webgl_renderer.ts';

/** Settles for the page that only the canvas renderer is left; the player can no longer choose. */
export function give_up_webgl(reason: string): void {
  if (!battle.no_webgl) console.log(reason);
  battle.no_webgl = true;
  battle.currentTip = 0;
  document.getElementById('webgl_settings_whole')?.replaceChildren();
}

/** The graphics card as WebGL names it. */
export function detect_video_card(): string {
  const renderer = webgl_renderer();
  if (battle.no_webgl || !renderer) return 'Not detected';
  const { gl } = renderer;
  const names = gl.getExtension('WEBGL_debug_renderer_info');
  return (names && gl.getParameter(names.UNMASKED_RENDERER_WEBGL)) || 'Detect error';
}
