// The page's buttons of the placement.
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { show_button } from '../../battle/page/page_elements.ts';
import { show_placement_buttons } from '../../battle/page/placement_controls.ts';
import { note_placement_shown } from '../../battle/page/placement_record.ts';
import { battle } from '../../battle/state.ts';

const beginner_level = 3; // from here on nobody needs to be told

export function show_ins_buttons(): void {
  if (!battle.playero) return;
  note_placement_shown();
  show_placement_buttons();
  show_button('info_on');
  if (battle.pl_level < beginner_level) show_div_arrow('confirm_ins');
}
