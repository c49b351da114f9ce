// Shows the column and row of the cell under the pointer, on the site's battle page.
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { field } from '../../field/state.ts';

/** Column 0 hides the label. */
export function show_coords(x: number, y: number): void {
  const label = document.getElementById('kletka_coords');
  if (!label) return;
  const text = `${x}:${y}`;
  const is_unchanged = label.style.display === '' && label.textContent === text; // measuring it lays the page out
  label.style.display = x ? '' : 'none';
  if (!x || is_unchanged) return;
  const { atbx, atby, atb_height, atb_scaling, MainPixelRatio, combat_top, scr_left } = battle;
  const { stage_width, stage_height } = battle;
  label.textContent = text;
  label.style.fontSize = `${Math.max(7, Math.round((24 * field.scaling) / MainPixelRatio))}px`;

  // Centred in the space to the left of the initiative bar, with its lower edge level with that of the bar
  const foot = (atby + atb_height * atb_scaling * field.scaling) / MainPixelRatio;
  const notch = shell.notch_width > 0 && stage_width > stage_height ? shell.notch_width : 0;
  const middle = scr_left + (atbx - scr_left) / 2;
  label.style.top = `${Math.floor(Math.floor(foot - label.offsetHeight) + combat_top)}px`;
  label.style.left = `${Math.floor(Math.floor(middle - label.offsetWidth / 2 + notch) / MainPixelRatio)}px`;
}
