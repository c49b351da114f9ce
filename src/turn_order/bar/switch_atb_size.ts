// Changes the size of the portraits on the initiative bar.
import { set_atb_size } from '../../field/layout/atb_size.ts';
import { resized_war_scr } from '../../field/layout/layout.ts';
import { atb_scale } from './atb_scale.ts';
import { set_portraits } from './bar_nodes.ts';
import { showatb } from './showatb.ts';

/** Builds the bar anew after a change of the settings. */
export function switch_atb_size(): void {
  set_atb_size();
  set_portraits();
  showatb(0);
  atb_scale();
  resized_war_scr(1);
}
