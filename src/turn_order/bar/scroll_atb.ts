// Scrolls the initiative bar through later turns.
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { wheel_steps } from '../../battle/page/wheel_steps.ts';
import { battle } from '../../battle/state.ts';
import { atb_scale } from './atb_scale.ts';
import { show_bar_position } from './bar_nodes.ts';
import { showatb } from './showatb.ts';

/** Width of one cell, design pixels. */
const cell_width = () => Math.abs(Math.round(battle.atb_width * battle.atb_scaling));

/** Scrolls the bar by `plus` design pixels, towards later turns when it is positive. */
export function scroll_atb(plus: number): void {
  if (!battle.inserted || !battle.setted_atb) return;
  battle.total_scroll += Math.abs(plus);
  const width = cell_width();
  const offset = battle.atb_scroll_x + plus;
  const before = battle.atbsd;
  battle.atbsd = before + Math.floor(offset / width);
  battle.atb_scroll_x = offset - Math.floor(offset / width) * width;
  if (offset < 0 && battle.atbsd <= 0) battle.atbsd = battle.atb_scroll_x = 0;

  if (battle.atbsd || battle.atb_scroll_x) {
    if (battle.buttons_visible.atb_next) show_button('atb_prev');
  } else hide_button('atb_prev');
  if (battle.atbsd === before) atb_scale();
  else {
    show_bar_position();
    showatb();
  }
}

/** Scrolls the bar by half a cell for each step of the wheel. Turning the wheel up leads towards the start. */
export function MouseWheel(event: WheelEvent): void {
  scroll_atb(Math.round((wheel_steps(event) * battle.atb_width * battle.atb_scaling) / 2));
}

/** Scrolls forward to the next cell. */
export const atb_next_release = (): void => scroll_atb(cell_width() - (battle.atb_scroll_x % cell_width()));

/** Scrolls back by five cells and the part of a cell already scrolled. */
export function atb_prev_release(): void {
  const page = 5 * cell_width();
  scroll_atb(-((battle.atb_scroll_x % page) + page));
}
