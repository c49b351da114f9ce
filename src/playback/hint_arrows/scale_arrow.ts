// Moves the visible hint arrows of the field to their targets, with a small bounce, and lights the cells of the stacks
// that they point at. Called with every draw of the field while an arrow is visible.
import { original_width } from '../../battle/constants.ts';
import { hide_div_arrow } from '../../battle/page/page_elements.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { covered_cells } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { get_visible, set_scaleX, set_scaleY, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { light_cell, shade_cell } from '../../field/cell_marks.ts';
import { scene } from '../../field/scene.ts';
import { arrow_point } from './arrow_point.ts';

const step_time = 20; // ms
const highest = 10; // stage px

let arrow_delta = 0; // phase of the bounce: up to 10 the shift grows, up to 20 it shrinks
let arrow_timer = 0; // time of its last step

export function scale_arrow(): void {
  const bounce = next_bounce(Date.now());
  const { stage_width, minus_pole, sub_scale } = battle;
  const scale = ((stage_width - minus_pole) / original_width) * sub_scale;
  battle.is_arrow = false;
  for (const arrow of scene.sprites?.hintarrow ?? []) {
    if (!arrow || !get_visible(arrow.layer)) continue;
    battle.is_arrow = true;
    const { x, y } = arrow_point(arrow);
    set_scaleX(arrow.layer, scale);
    set_scaleY(arrow.layer, scale);
    set_X(arrow.layer, x + bounce);
    set_Y(arrow.layer, y + bounce);
    if (arrow.obj_link) light_cells(arrow.obj_link);
  }
  if (battle.is_arrow || !battle.was_waitdef_arrow) return;
  hide_div_arrow('defend_button');
  hide_div_arrow('wait_button');
}

/** Returns how far an arrow is shifted to the right and down, in stage px. It grows in 20 steps and shrinks in 10. */
export function next_bounce(now: number): number {
  if (now - arrow_timer >= step_time) {
    arrow_timer = now;
    arrow_delta += arrow_delta >= highest ? 1 : 0.5;
  }
  const bounce = arrow_delta <= highest ? arrow_delta : 2 * highest - arrow_delta;
  if (arrow_delta === 2 * highest) arrow_delta = 0;
  return bounce;
}

function light_cells(number: number): void {
  for (const { x, y } of covered_cells(battle.obj[number])) {
    light_cell(cell_index(x, y), 'target');
    shade_cell(cell_index(x, y), 'pointed_at');
  }
}
