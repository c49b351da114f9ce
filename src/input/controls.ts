import type { Controls } from '../battle/page/controls.ts';
import { confirm_todo_onRelease } from './orders/confirm_todo.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from './orders/fast_battle.ts';
import { cancel_todo_onRelease } from './orders/touch_confirmation.ts';

export const input_controls: Controls = {
  confirm_todo: confirm_todo_onRelease,
  cancel_todo: cancel_todo_onRelease,
  fastbattle_on: fastbut_onRelease2,
  fastbattle_off: fastbutcancel_onRelease,
};
