// How much of the stage the controls of the battle page leave free: a number that lies under them cannot be read.
import { battle } from '../battle/state.ts';
import { place_on_stage } from '../engine/draw/pointer.ts';

/** They stand over the upper edge of the field. The buttons in its corners are as high as the first of them. */
const above = ['btn_settings', 'log_panel'];

/** Of those at the right edge the one that is always there. */
const beside = 'wait_button';

/** Stage px. Phones held tall have room for the controls above and below the field. */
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
