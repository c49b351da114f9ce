// Names the device's graphics card, and gives up WebGL when it can't be used.
import { battle } from '../../battle/state.ts';
import { webgl_renderer } from '../renderers/webgl_renderer.ts';

/** Leaves the page with the canvas renderer only. The player's choice between the renderers disappears. */
export function give_up_webgl(reason: string): void {
  if (!battle.no_webgl) console.log(reason);
  battle.no_webgl = true;
  battle.currentTip = 0;
  document.getElementById('webgl_settings_whole')?.replaceChildren();
}

/** Returns the graphics card's name, as WebGL reports it. */
export function detect_video_card(): string {
  const renderer = webgl_renderer();
  if (battle.no_webgl || !renderer) return 'Not detected';
  const { gl } = renderer;
  const names = gl.getExtension('WEBGL_debug_renderer_info');
  return (names && gl.getParameter(names.UNMASKED_RENDERER_WEBGL)) || 'Detect error';
}
