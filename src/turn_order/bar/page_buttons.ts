// The buttons over the initiative bar on the battle page of the game's site: they scroll it, and before a battle they
// merge and split stacks.

import { show_button } from '../../battle/page/page_elements.ts';
import { hide_atb_buttons } from '../../battle/page/placement_controls.ts';
import { is_tablet } from '../../battle/page/platform.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { field } from '../../field/state.ts';
import { get_atb_scaling } from './bar_scaling.ts';

/** CSS pixels. */
interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

function show_at(id: string, box: Box): void {
  show_button(id);
  const style = document.getElementById(id)?.style;
  for (const side of Object.keys(box) as (keyof Box)[]) style?.setProperty(side, `${box[side]}px`);
}

/** Puts the buttons that scroll the bar at its ends. Touch screens need none, because a finger scrolls the bar. */
export function show_atb_next_button(): void {
  if (battle.android || !document.getElementById('atb_next')) return;
  const { atbx, atby, atb_width, atb_scaling, atb_count, atbsd, atb_scroll_x } = battle;
  const { combat_top, MainPixelRatio: ratio } = battle;
  const { scaling } = field;
  const snapped = get_atb_scaling(scaling);
  const top = combat_top + (atby + 1) / ratio - 2;
  const width = Math.round((snapped * 8) / ratio);
  const height = (snapped * 120 * atb_scaling) / ratio;
  const right_end = atbx + atb_width * atb_scaling * atb_count * scaling;
  show_at('atb_next', {
    left: Math.floor(right_end / ratio),
    top,
    width,
    height: Math.ceil(height + 2 / ratio),
  });
  if (!atbsd && !atb_scroll_x) return;
  const left = Math.ceil((atbx - 8 * scaling + 1) / ratio);
  show_at('atb_prev', { left, top, width, height: Math.round(height + 2 / ratio) });
}

/** The size of a button and its distance from the edges of its cell, in design px. */
const button = { width: 48, height: 32, beside: 9, below: 8 };

/** Offers at each placement slot to merge its stack with others of its kind, and to split it into an empty slot. */
export function show_atb_buttons(): void {
  if (shell.kdv_app_client || (battle.android && !is_tablet())) return;
  hide_atb_buttons();
  const { stackcount, steknumber, stekid } = battle;
  const slots = Array.from({ length: stackcount }, (_, i) => i + 1);
  const has_room = slots.some((slot) => !steknumber[slot]);
  for (const slot of slots.filter((filled) => steknumber[filled] > 0)) {
    const is_like = (other: number) =>
      other !== slot && steknumber[other] > 0 && stekid[other] === stekid[slot];
    const right = battle.atb_width * battle.atb_scaling * slot;
    if (slots.some(is_like)) place_button(`atb_combine${slot}`, right - inside(button.width + button.beside));
    if (!has_room || steknumber[slot] <= 1) continue;
    place_button(`atb_separat${slot}`, right - battle.atb_width * battle.atb_scaling + inside(button.beside));
  }
}

const inside = (length: number) => length * battle.atb_scaling;

/** Places a button over the bar. `left` is its distance from the left end of the first cell, in design px. */
function place_button(id: string, left: number): void {
  const { atb_n_x, atby, combat_top, MainPixelRatio: ratio } = battle;
  const { scaling } = field;
  show_at(id, {
    left: (atb_n_x + left * scaling) / ratio,
    top: combat_top + (atby + inside(button.below) * get_atb_scaling(scaling)) / ratio,
    width: (inside(button.width) * scaling) / ratio,
    height: (inside(button.height) * scaling) / ratio,
  });
}
