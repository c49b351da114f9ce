// While the pointer or a finger is on the wait button, the initiative bar shows the order of turns as if the acting
// stack waited.
import { is_window_open } from '../../battle/page/control_groups.ts';
import { battle } from '../../battle/state.ts';
import { showatb } from './showatb.ts';

export function waitbutton_onRollOver(): void {
  if (is_window_open() || battle.someactive || !battle.inserted || !battle.activeobj) return;
  showatb(battle.activeobj);
}

export function waitbutton_onTouchstart(): void {
  if (battle.android) battle.lasttimerwait = Date.now();
  waitbutton_onRollOver();
}

export function waitbutton_onRollOut(): void {
  if (battle.activeobj) showatb();
}
