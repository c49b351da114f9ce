// Handles the release of the pointer over the field. It closes what is open, shows information that was asked for, or
// sends one order. The target is what the hover finds at the point of release; what it found before doesn't count.
import { operations } from '../../battle/operations.ts';
import { is_field_covered } from '../../battle/page/control_groups.ts';
import { is_rest_of_double_click } from '../../battle/page/double_press.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { type Cell, covers } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer } from '../../engine/draw/pointer.ts';
import { getxa_from } from '../../field/geometry.ts';
import { hide_reghint, is_help_new } from '../../playback/tutorial/help_overlay.ts';
import { get_cur_atb } from '../hover/bar_cell.ts';
import { read_modifiers } from '../hover/modifiers.ts';
import { most_drag, onMouseMoveFlash } from '../hover/on_mouse_move.ts';
import { close_information } from '../modes.ts';
import { give_order } from './give_order.ts';
import { pick_up } from './pick_up.ts';
import { click_placement, drag_pressed_stack, end_stack_drag, may_place } from './placement.ts';
import { end_press } from './press.ts';
import { cancel_todo_lite, zoomin } from './touch_confirmation.ts';

let acted_at = 0; // when a release last showed information, picked a stack or gave an order, ms

/** `force` is 1 when it is called by the button that confirms a previewed tap. */
export function onMouseUpFlash(from_event: Event | 0, _center?: boolean, force?: 1): void {
  const was_drag = battle.total_delta > most_drag;
  drag_pressed_stack(); // a quick drag may be over before a tick sees it
  end_press();
  if (battle.press_is_used && !force) {
    battle.press_is_used = false;
    return;
  }
  // The second half of a double click leaves alone what the first has brought about: a window, a picked stack, the next
  // stack's turn.
  const is_double_click = is_rest_of_double_click(Math.max(battle.book_closed_timer, acted_at));
  close_result_window();
  if (is_double_click || is_field_covered()) return;
  if (was_drag || is_help_new()) return;
  hide_reghint();

  const is_confirmed = force === 1 && battle.zoomed;
  read_modifiers(from_event);
  get_pointer();
  const { x, y } = battle.mousePos;
  const slot = get_cur_atb(x, y);
  if (!is_confirmed) onMouseMoveFlash(from_event, x, y, 1, battle.ctrldown);
  if (battle.inserted && slot) {
    onMouseMoveFlash(from_event, x, y, 1, true);
    if (!is_tutorial(battle.btype)) show_info(battle.atb[slot - 1 + battle.atbsd]);
    return;
  }
  const cell = released_cell(is_confirmed);
  if (show_information(cell, slot) || close_information() || battle.finished) return;
  if (battle.inserted && asks_first(force)) {
    zoomin();
    return;
  }
  if (battle.zoomed && !force) return;
  if (!battle.inserted && release_placement(cell, slot)) return;
  if (battle.activeobj > 0 && (pick_up(cell) || give_order(cell))) acted_at = Date.now();
}

/** Closes the result window, except for beginners, who have to use its button. */
function close_result_window(): void {
  const is_beginner = battle.heroes[1] > 0 && battle.pl_level < 5;
  if (battle.buttons_visible.win_BattleResult && !is_beginner) operations.finish_battle_close_onRelease?.();
}

/** Returns the cell that the hover has settled on, or else the one under the pointer. */
function released_cell(is_confirmed: boolean): Cell {
  const { attack_xr, attack_yr, xr_last, yr_last, scr_xmouse, scr_ymouse } = battle;
  if (is_confirmed) return { x: xr_last, y: yr_last };
  if (attack_xr > 0 && attack_yr > 0) return { x: attack_xr, y: attack_yr };
  const place = getxa_from(scr_xmouse, scr_ymouse);
  return { x: Math.ceil(place.x), y: Math.ceil(place.y) };
}

/** Shows information about what was clicked, if asked for. For a hero a plain click is enough when nothing is aimed. */
function show_information(cell: Cell, slot: number): boolean {
  const { ctrldown, inserted, stackcount, stekid, steknumber, obj, obj_array, magicuse } = battle;
  if (ctrldown && !inserted && slot) {
    if (slot <= stackcount && stekid[slot] > 0 && steknumber[slot] > 0) show_info(slot);
    return true;
  }
  const number = obj_array.find((i) => obj[i].mvisible && obj[i].nownumber > 0 && covers(obj[i], cell));
  if (!number || !(ctrldown || (obj[number].traits.hero && !magicuse))) return false;
  show_info(number);
  return true;
}

function asks_first(force?: 1): boolean {
  const { android, like_android, android_submit, command, activeobj } = battle;
  return !force && Boolean(android || like_android) && android_submit && !command && activeobj > 0;
}

/** True when the release belonged to the placement of the army. */
function release_placement(cell: Cell, slot: number): boolean {
  if (!may_place()) return false;
  if (!battle.dragingstek) return battle.initialized && click_placement(cell);
  end_stack_drag(slot);
  return true;
}

/** The tap has left what an earlier one previewed, so nothing is left to confirm. */
function show_info(object: number): void {
  acted_at = Date.now();
  if (battle.zoomed) cancel_todo_lite();
  operations.show_any_info?.(object);
}
