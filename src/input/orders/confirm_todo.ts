// The button that confirms a previewed action.
import { hide_groups } from '../../battle/page/control_groups.ts';
import { battle } from '../../battle/state.ts';
import { hide_forecast } from '../../field/interface_sprites.ts';
import { check_fast_but, show_info_button } from '../../turn_order/war_buttons.ts';
import { onMouseUpFlash } from './release.ts';

export function confirm_todo_onRelease(): void {
  if (!battle.zoomed) return;
  check_fast_but();
  show_info_button(); // the preview has hidden it
  hide_groups('confirmation');
  onMouseUpFlash(0, false, 1);
  hide_forecast();
  battle.zoomed = false;
  battle.like_android = 0;
  battle.mousePos = { x: -1, y: -1 }; // what was tapped is no longer pointed to
}
