// On touch screens a first tap can show what it would do; a button then confirms or cancels it.
import { hide_groups } from '../../battle/page/control_groups.ts';
import { show_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer } from '../../engine/draw/pointer.ts';
import { check_fast_but, show_war_buttons } from '../../turn_order/war_buttons.ts';
import { onMouseMoveFlash } from '../hover/on_mouse_move.ts';
import { cursor } from '../marks/cursor.ts';
import { end_light } from '../marks/outlines.ts';

/** Previews the tap. Where it would do nothing, there is nothing to confirm either. */
export function zoomin(): void {
  onMouseMoveFlash(false, 0, 0, 1, false, true);
  battle.zoomed = battle.cur_cursor > 0 && battle.cur_cursor !== cursor.impossible;
  if (battle.zoomed) {
    show_button('confirm_todo');
    show_button('cancel_todo');
    hide_groups('fast_battle', 'information', 'runes'); // they would stand in the same place
  } else close_choice();
}

function close_choice(): void {
  hide_groups('confirmation');
  show_war_buttons();
  check_fast_but();
}

export function cancel_todo_lite(): void {
  battle.zoomed = false;
  battle.xr_go = battle.yr_go = -1;
  battle.like_android = 0;
  close_choice();
}

export function cancel_todo_onRelease(): void {
  battle.cancel_was = true;
  cancel_todo_lite();
  get_pointer();
  battle.mousePos = { x: -1, y: -1 };
  end_light();
}
