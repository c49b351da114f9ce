// The hover: finds what lies under the pointer and what a click there would do. It only shows and remembers that; the
// release sends the order. One look goes through this file from top to bottom.
import { control_groups, is_field_covered } from '../../battle/page/control_groups.ts';
import { is_any_shown } from '../../battle/page/page_elements.ts';
import { is_playable } from '../../battle/rules/cells.ts';
import { loader } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { get_visible, set_visible } from '../../engine/draw/node_place.ts';
import { draw_ground } from '../../field/draw_stages.ts';
import { getxa_from } from '../../field/geometry.ts';
import { scene } from '../../field/scene.ts';
import { show_coords } from '../marks/coords.ts';
import { drag_pressed_stack } from '../orders/placement.ts';
import { hover_bar } from './bar_hover.ts';
import { hover_field } from './field_hover.ts';
import { read_modifiers } from './modifiers.ts';
import { hover_placement } from './placement_hover.ts';
import { end_previews } from './previews.ts';
import { hover_stack } from './stack_hover.ts';

export const most_drag = 20; // px by which the initiative bar may move under a tap

const beyond_field = { x: -5, y: -5 };

/**
 * `xmouse` and `ymouse` are stage pixels; with `lastcoords` those of the last look count again. With `reset` the
 * pointer counts as beyond the field.
 */
export function onMouseMoveFlash(
  from_event: Event | false | 0,
  xmouse: number,
  ymouse: number,
  _force?: 1,
  reset?: boolean,
  lastcoords?: boolean,
): void {
  battle.attack_xr = battle.attack_yr = 0;
  if (is_field_covered() || battle.total_delta > most_drag || !scene.sprites) return;
  read_modifiers(from_event);
  end_previews();
  forget_targets();
  if (!lastcoords) {
    battle.scr_xmouse = xmouse;
    battle.scr_ymouse = ymouse;
  }
  const place = getxa_from(battle.scr_xmouse, battle.scr_ymouse);
  const cell = reset ? beyond_field : { x: Math.ceil(place.x), y: Math.ceil(place.y) };
  battle.xr_last = cell.x;
  battle.yr_last = cell.y;
  if (is_any_shown(control_groups.information_windows)) return;
  if (is_playable(cell)) show_coords(cell.x, cell.y);
  else show_coords(0, 0);

  const is_playing = battle.someactive || battle.command !== '';
  if (loader.loading || (is_playing && !battle.gpause)) return;
  if (!battle.inserted) {
    drag_pressed_stack();
    if (!battle.inssubmit) hover_placement(cell);
    return;
  }
  if (!hover_bar()) {
    hover_stack(cell);
    hover_field({ cell, place });
    draw_ground();
  }
  // The help's labels are hidden while a forecast is shown, because they would lie under its figures
  set_visible(scene.reghint?.layer, battle.reg_hint_visible && !get_visible(scene.sprites.myuron.layer));
}

function forget_targets(): void {
  battle.attackx = battle.attacky = 0;
  battle.movex = battle.movey = 0;
  battle.magicx = -1;
  battle.magicy = 0;
}
