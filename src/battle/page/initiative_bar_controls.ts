// Scrolling the initiative bar, and the factors by which its parts are sized.
import { operations } from '../operations.ts';
import { battle } from '../state.ts';

/** Width of one cell, stage pixels. */
const cell_width = () => Math.abs(Math.round(battle.atb_width * battle.atb_scaling));

/** A step of the wheel moves half a cell, up towards the start. */
export function MouseWheel(event: Event) {
  const { wheelDelta, detail } = event as WheelEvent & { wheelDelta?: number };
  const steps = Math.max(-1, Math.min(1, wheelDelta || -detail));
  operations.scroll_atb?.(-Math.round((steps * battle.atb_width * battle.atb_scaling) / 2));
}

/** Forward to the next cell. */
export const atb_next_release = () =>
  operations.scroll_atb?.(cell_width() - (battle.atb_scroll_x % cell_width()));

/** Back by five cells and the part of a cell already scrolled. */
export function atb_prev_release() {
  const page = 5 * cell_width();
  operations.scroll_atb?.(-((battle.atb_scroll_x % page) + page));
}

/** Called when the bar is scrolled by another number of whole cells. */
export const atbsd_change = () =>
  operations.show_bar_position?.(battle.atbsd ? String(battle.atbsd + 1) : '');

/** The stage's scaling, with sizes close to the drawn ones taken as exactly these. */
export function get_atb_scaling(stage_scaling: number): number {
  if (stage_scaling >= 0.985 && stage_scaling <= 1.004) return 1;
  if (stage_scaling >= 0.706 && stage_scaling <= 0.76) return 0.75;
  return stage_scaling;
}

/** How thick the frames of the portraits are drawn. */
export function get_stroke_mult(): number {
  const ratio = Math.min(2, battle.myPixelRatio);
  return Math.max(0.5, (Math.round(2 / ratio) / 2) * ratio);
}
