import { alike, type Controls, ignore_double_click } from '../battle/page/controls.ts';
import { info_off_onRelease, info_onRelease, shift_off_onRelease, shift_onRelease } from './modes.ts';
import { confirm_todo_onRelease } from './orders/confirm_todo.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from './orders/fast_battle.ts';
import { cancel_todo_onRelease } from './orders/touch_confirmation.ts';
import { defend_button_release, wait_button_release } from './orders/turn_buttons.ts';

export const input_controls: Controls = {
  ...alike(['wait_button', 'wait_button2'], ignore_double_click(wait_button_release)),
  ...alike(['defend_button', 'defend_button2'], ignore_double_click(defend_button_release)),
  shift_on: shift_onRelease,
  shift_off: shift_off_onRelease,
  info_on: info_onRelease,
  info_off: () => info_off_onRelease(),
  confirm_todo: confirm_todo_onRelease,
  cancel_todo: cancel_todo_onRelease,
  fastbattle_on: fastbut_onRelease2,
  fastbattle_off: fastbutcancel_onRelease,
};
