// Chooses the base font size of the battle page from the size of the window. All controls of the page scale with it.
import { battle } from '../state.ts';
import { show_button } from './page_elements.ts';

export interface WindowMeasures {
  inner: [width: number, height: number];
  outer: [width: number, height: number];
  pixel_ratio: number;
  touch: boolean;
}

const between = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

export function base_font_size({ inner, outer, pixel_ratio, touch }: WindowMeasures): number {
  const outer_known = outer[0] > 0 && outer[1] > 50;
  const [width, height] = outer_known ? inner.map((side, i) => Math.min(side, outer[i])) : inner;
  const zoom = inner[0] && outer[0] ? between(0.4, outer[0] / inner[0], 4) : 1;
  const pixel_factor = touch
    ? Math.min(2, Math.max(1, pixel_ratio) / 2)
    : Math.min(1.5, Math.max(1, pixel_ratio));
  const screen = Math.min(1920, Math.round(Math.max(960, Math.max(width, height) * pixel_factor))) / 1920;
  let size = Math.round(Math.max(1, (screen * 24) / zoom));
  if (height > 100) size = Math.min(size, Math.max(size / 2, Math.floor(height / 23)));
  return touch ? Math.max(10, size) : size;
}

/** Sets the font size. Called when the start parameters are applied and at every layout pass. */
export function set_font_size() {
  const touch = Boolean(battle.android);
  const pixel_ratio = window.devicePixelRatio;
  battle.font_size = base_font_size({
    inner: [window.innerWidth, window.innerHeight],
    outer: [window.outerWidth, window.outerHeight],
    pixel_ratio,
    touch,
  });
  document.body.style.fontSize = `${battle.font_size}px`;
  if (!battle.initialized && !battle.bt_restricted) show_button('win_Loader');

  // The frame of a window consists of eight border pictures over one plain background.
  const border = touch && pixel_ratio > 1 ? 16 : 32;
  const background = [...new Array<string>(8).fill(`${border}px`), 'auto'].join(',');
  for (const frame of document.querySelectorAll<HTMLElement>('.window')) {
    frame.style.backgroundSize = background;
  }
}

const full_size = 24; // px

/** Shrinks a block together with the font. The block is designed for the full font size. */
export function fit_to_font(id: string): void {
  document.getElementById(id)?.style.setProperty('zoom', String(Math.min(1, battle.font_size / full_size)));
}
