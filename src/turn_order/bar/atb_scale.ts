// Places the initiative bar below the field, and its cells in it.
import { hide_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import { set_scaleX, set_scaleY, set_visible, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { scene } from '../../field/scene.ts';
import { field } from '../../field/state.ts';
import { fit_frame } from './bar_frame.ts';
import type { InitiativeBar } from './bar_nodes.ts';
import { set_text_size } from './bar_text.ts';

/** Called whenever the field or the bar has changed. */
export function atb_scale(): void {
  const { scr_top, scr_left, scr_right, stage_width, atb_width, atb_scaling, atb_count, atb_top } = battle;
  const { scaling } = field;
  const cell_width = atb_width * atb_scaling * scaling;
  const middle = (stage_width - scr_left - scr_right) / 2 + scr_left;
  battle.atby = Math.round(scr_top + field.pole_top_now + field.pole_height + atb_top * scaling);
  battle.atbx = Math.round(middle - (cell_width * atb_count) / 2);
  const bar = scene.atb;
  if (!bar || !battle.showed_atb) return;

  const shown = battle.inserted ? atb_count : battle.stackcount;
  battle.atb_n_x = battle.atbx + ((atb_count - shown) * cell_width) / 2;
  set_X(bar.atbg, Math.floor(battle.atb_n_x));
  set_Y(bar.atbg, Math.floor(battle.atby));
  set_scaleX(bar.atbg2, scaling);
  set_scaleY(bar.atbg2, scaling);
  place_cells(bar, battle.inserted ? atb_count : shown - 1);
  place_frames(bar, shown);
  bar.is_changed = true;
  re_cache_atb();
}

function place_cells({ portraits, p_array, ochered }: InitiativeBar, last: number): void {
  const { atb_width, atb_scaling, atb_scroll_x } = battle;
  p_array.forEach((number, slot) => {
    const cell = portraits[number];
    set_visible(cell.layer, slot <= last && cell.key !== '');
    set_X(cell.layer, Math.round(slot * atb_width * atb_scaling));
  });
  set_text_size(ochered, 90 * atb_scaling);
  set_X(ochered, Math.floor(10 * atb_scaling) + Math.round(atb_scroll_x));
  set_Y(ochered, 1);
}

/** Places both frames. The light one marks the first turn, as long as the bar shows its whole cell. */
function place_frames({ frame, acting_frame }: InitiativeBar, cells: number): void {
  const { scaling } = field;
  const { atb_width, atb_height, atb_scaling, inserted, atbsd, atb_scroll_x } = battle;
  const width = atb_width * atb_scaling * scaling;
  const height = (atb_height * atb_scaling + 2) * scaling;
  fit_frame(frame, width * cells, height, scaling);
  fit_frame(acting_frame, width, height, scaling);
  set_visible(acting_frame.layer, inserted && battle.atb[0] > 0 && !atbsd && !atb_scroll_x);
}

/** Keeps the visible part of the bar as one bitmap: as much of the row of cells as the bar is wide. */
export function re_cache_atb(): void {
  const bar = scene.atb;
  if (!bar?.is_changed) return;
  bar.is_changed = false;
  const { atb_scroll_x, atbsd, atb_width, atb_height, atb_scaling, atb_count } = battle;
  const { scaling } = field;
  if (!atb_scroll_x && !atbsd) hide_button('atb_prev');
  set_X(bar.atbg2, -Math.round(atb_scroll_x * scaling));
  const width = Math.floor((atb_width * atb_count + 3) * atb_scaling * scaling);
  bar.atbg3.bound_rect = { x: 0, y: 0, width, height: Math.floor(atb_height * atb_scaling * scaling) + 2 };
  set_cache(bar.atbg3, true);
}
