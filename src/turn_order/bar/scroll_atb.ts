// Scrolls the initiative bar through later turns.
import { atbsd_change } from '../../battle/page/initiative_bar_controls.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { atb_scale } from './atb_scale.ts';
import { showatb } from './showatb.ts';

/** By design pixels, towards later turns when they are positive. */
export function scroll_atb(plus: number): void {
  if (!battle.inserted || !battle.setted_atb) return;
  battle.total_scroll += Math.abs(plus);
  const cell_width = Math.round(battle.atb_width * battle.atb_scaling);
  const offset = battle.atb_scroll_x + plus;
  const before = battle.atbsd;
  battle.atbsd = before + Math.floor(offset / cell_width);
  battle.atb_scroll_x = offset - Math.floor(offset / cell_width) * cell_width;
  if (offset < 0 && battle.atbsd <= 0) battle.atbsd = battle.atb_scroll_x = 0;

  if (battle.atbsd || battle.atb_scroll_x) {
    if (battle.buttons_visible.atb_next) show_button('atb_prev');
  } else hide_button('atb_prev');
  if (battle.atbsd === before) atb_scale();
  else {
    atbsd_change();
    showatb();
  }
}
