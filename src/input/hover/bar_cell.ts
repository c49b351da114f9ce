// Finds the cell of the initiative bar under the pointer.

import { battle } from '../../battle/state.ts';
import { field } from '../../field/state.ts';

/** Returns the cell, counted from 1, or 0 off the bar. The deltas widen the bar by design pixels. */
export function get_cur_atb(x: number, y: number, x_delta = 0, y_delta = 0): number {
  if (!battle.setted_atb) return 0;
  const { atb_n_x, atby, atb_width, atb_height, atb_scaling, atb_scroll_x, atb_count, stackcount } = battle;
  const { scaling } = field;
  const width = atb_width * scaling * atb_scaling;
  const height = atb_height * scaling * atb_scaling;
  const cells = battle.inserted ? atb_count : stackcount;
  const from_left = x - atb_n_x;
  const from_top = y - atby;
  const is_beside = from_left < -x_delta * scaling || from_left >= width * cells + x_delta * scaling;
  const is_above = from_top < -y_delta * scaling || from_top > height + y_delta * scaling;
  if (is_beside || is_above) return 0;
  return Math.max(1, Math.floor((from_left + atb_scroll_x * scaling) / width) + 1);
}
