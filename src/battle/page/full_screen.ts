// Full screen on the web site's battle page. The player's choice is remembered. The app's shell has a setting of its
// own.

import { battle } from '../state.ts';
import type { Controls } from './controls.ts';
import { setCookies } from './cookies.ts';
import { hide_button, show_button } from './page_elements.ts';

type Holder = Record<string, unknown>;

const page = document as unknown as Holder;
const root = document.documentElement as unknown as Holder;

/** Names of the browser's operations and properties. The second and third are those of older browsers. */
const requests = ['requestFullscreen', 'mozRequestFullScreen', 'webkitRequestFullscreen'];
const exits = ['exitFullscreen', 'mozCancelFullScreen', 'webkitExitFullscreen'];
const elements = ['fullscreenElement', 'mozFullScreenElement', 'webkitFullscreenElement'];
const with_keyboard = 1; // without it, the last form of the request allows no typing

export const has_full_screen = (): boolean => elements.some((name) => Boolean(page[name]));
export const offers_full_screen = (): boolean => requests.some((name) => root[name]);

async function call(owner: Holder, names: string[]): Promise<void> {
  const name = names.find((known) => owner[known]);
  if (!name) return;
  try {
    await (owner[name] as (keyboard?: number) => unknown)(...(name === requests[2] ? [with_keyboard] : []));
  } catch (refusal) {
    console.warn(refusal); // the next battle asks again
  }
}

export function toggleFullScreen(): void {
  const is_wanted = !has_full_screen();
  void (is_wanted ? call(root, requests) : call(page, exits));
  setCookies('combat_fullscreen', is_wanted);
}

export function fullscreen_on_release(): void {
  hide_button('fullscreen_on');
  show_button('fullscreen_off');
  hide_button('win_Settings');
  toggleFullScreen();
}

export function fullscreen_off_release(): void {
  hide_button('fullscreen_off');
  show_button('fullscreen_on');
  toggleFullScreen();
}

export const full_screen_controls: Controls = {
  fullscreen_setting: { change: fullscreen_on_release },
  fullscreen_on: fullscreen_on_release,
  fullscreen_off: fullscreen_off_release,
};

/**
 * Switches to full screen if the stored settings ask for it. This has to wait for a touch, because browsers only allow
 * it while they handle one. Returns true if the settings did ask for it.
 */
export function check_fullscreen(): boolean {
  if (!battle.set_fullscreen) return false;
  battle.set_fullscreen = false;
  if (!has_full_screen()) toggleFullScreen();
  return true;
}

/** Shows the button that fits the current state and hides the other. */
export function show_full_screen_button(): void {
  hide_button(has_full_screen() ? 'fullscreen_on' : 'fullscreen_off');
  show_button(has_full_screen() ? 'fullscreen_off' : 'fullscreen_on');
}

/** Updates setting and button after a change. The player may also leave full screen with a key of the device. */
export function check_off_fullscreen(): void {
  if (!has_full_screen()) setCookies('combat_fullscreen', false);
  show_full_screen_button();
}
