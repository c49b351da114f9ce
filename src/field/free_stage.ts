// How much of the stage the controls of the battle page leave free. Numbers must stay in this part: under a control
// they could not be read.
import { battle } from '../battle/state.ts';
import { place_on_stage } from '../engine/draw/pointer.ts';

/** Controls over the upper edge of the field. The buttons in its corners are as high as the first one. */
const above = ['btn_settings', 'log_panel'];

/** The only control at the right edge that is always there. */
const beside = 'wait_button';

/**
 * Returns where the free part begins at the top and ends at the right, in stage px. On a phone held upright the
 * controls have room above and below the field, so the whole field is free.
 */
export function free_stage(): { top: number; right: number } {
  const { stage_width, atby } = battle;
  const free = { top: 0, right: stage_width };
  for (const id of [...above, beside]) {
    const box = document.getElementById(id)?.getBoundingClientRect();
    if (!box?.width) continue;
    const { x: left, y: top } = place_on_stage(box.left, box.top);
    if (left >= stage_width || top >= atby) continue;
    if (id === beside) free.right = left;
    else free.top = Math.max(free.top, place_on_stage(box.left, box.bottom).y);
  }
  return free;
}
