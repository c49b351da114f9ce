import { type Controls, ignore_double_click } from '../../battle/page/controls.ts';
import { battle_control, wcontrol_cancel_request, wcontrol_send_request } from './control_window.ts';

export const army_control_controls: Controls = {
  btn_BattleControl: ignore_double_click(battle_control),
  btn_cancelBC: battle_control,
  btn_send_wcontrol: wcontrol_send_request,
  btn_cancel_wcontrol: wcontrol_cancel_request,
};
