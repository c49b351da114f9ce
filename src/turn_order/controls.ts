import { alike, type Controls, numbered } from '../battle/page/controls.ts';
import { atb_next_release, atb_prev_release } from './bar/scroll_atb.ts';
import { waitbutton_onRollOut, waitbutton_onRollOver, waitbutton_onTouchstart } from './bar/wait_preview.ts';
import { btn_collapse_release, btn_expand_release } from './button_folding.ts';
import { confirm_ins_event, confirm_ins_event2, setins_event_save } from './placement/recorded_buttons.ts';
import { separate_army_apply, separate_army_cancel } from './placement/separaty_apply.ts';
import { slider_but1_onRelease, slider_but2_onRelease } from './placement/split_window.ts';
import {
  atb_combine_onRelease,
  atb_separat_onRelease,
  backarmy_button_onRelease,
  separate_button_onRelease,
} from './placement/stack_buttons.ts';

const all_events = (handler: (event: Event) => void) => ({
  ...{ mouseup: handler, mousedown: handler, mousemove: handler },
  ...{ touchstart: handler, touchend: handler, touchmove: handler },
});

const wait_previews = {
  mouseover: waitbutton_onRollOver,
  mousedown: waitbutton_onRollOver,
  touchstart: waitbutton_onTouchstart,
  mouseup: waitbutton_onRollOut, // on a touch screen no `mouseout` follows, and the release may order nothing
  mouseout: waitbutton_onRollOut,
  touchend: waitbutton_onRollOut, // no mouse events follow a long touch
};

export const turn_order_controls: Controls = {
  wait_button: wait_previews,
  wait_button2: wait_previews,
  btn_expand: btn_expand_release,
  btn_collapse: btn_collapse_release,
  atb_next: atb_next_release,
  atb_prev: atb_prev_release,

  // Placement
  ...alike(['make_ins', 'make_ins2'], all_events(setins_event_save)),
  ...alike(['confirm_ins', 'confirm_ins2'], all_events(confirm_ins_event)),
  ...alike(['confirm_def_ins', 'confirm_def_ins2'], all_events(confirm_ins_event2)),
  backarmy_button: backarmy_button_onRelease,
  separate_button: separate_button_onRelease,
  ...alike(numbered('atb_combine', 10), atb_combine_onRelease),
  ...alike(numbered('atb_separat', 10), atb_separat_onRelease),
  slider_but1: slider_but1_onRelease,
  slider_but2: slider_but2_onRelease,
  btn_separate_separate_army: separate_army_apply,
  btn_cancel_separate_army: separate_army_cancel,
};
