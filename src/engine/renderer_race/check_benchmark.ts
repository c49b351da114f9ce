// Checks whether the renderer for the units has been chosen. Outside the app the result of a race is kept for 7 days.
import { combat_cookie_ver, google_swift_fps } from '../../battle/constants.ts';
import { getCookie, setCookies } from '../../battle/page/cookies.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { webgl_failed, webgl_is_known } from '../renderers/webgl_renderer.ts';
import { draws_full_resolution, is_software } from './choice.ts';
import { detect_video_card, give_up_webgl } from './webgl_support.ts';

const engine_cookie = `combat_engine${combat_cookie_ver}`;
const rate_cookie = `combat_fps${combat_cookie_ver}`;
const kept_for = 7 * 24 * 60 * 60 * 1000; // ms

/** Returns true when the battle can be built, false when `start_benchmark` has to choose the renderer first. */
export function check_benchmark(): boolean {
  if (!webgl_is_known() && !battle.no_webgl) return false;
  const was_settled = battle.was_benchmark && !battle.need_benchmark;
  let fps = 0;
  if (battle.need_benchmark) {
    battle.need_benchmark = false;
    battle.was_benchmark = false;
  } else if (!battle.was_benchmark) fps = read_choice();

  if (battle.no_webgl || webgl_failed()) give_up_webgl('WebGL fail code #2');
  if (!was_settled || (shell.kdv_app_client && !shell.client_android)) {
    battle.android_hires = draws_full_resolution(fps);
  }
  const checkbox = document.getElementById('webgl_checkbox') as HTMLInputElement | null;
  if (checkbox && !battle.no_webgl) checkbox.checked = battle.currentTip === 1;
  return battle.was_benchmark;
}

/** Applies the stored choice, if there is one, and returns the WebGL frames per second that its race measured. */
function read_choice(): number {
  const engine = getCookie(engine_cookie);
  const fps = Number(getCookie(rate_cookie) ?? 0);
  if (engine === undefined) return fps;
  battle.was_benchmark = true;
  battle.currentTip = Number(engine) === 1 ? 1 : 0;
  if (is_software(detect_video_card()) && fps < google_swift_fps) battle.currentTip = 0;
  return fps;
}

export const keep_engine = (): void => setCookies(engine_cookie, battle.currentTip, kept_for);

export function keep_choice(webgl_fps: number): void {
  keep_engine();
  setCookies(rate_cookie, webgl_fps, kept_for);
}
