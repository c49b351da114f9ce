// Draws the two stages. The ground is drawn only when something on it changed, and not twice within a tick.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { Make_draw, stage } from '../engine/draw/stages.ts';
import { scene } from './scene.ts';

/** The times (ms) until which the two stages count as being drawn. */
let units_drawing = 0;
let ground_drawing = 0;

const end_of_pause = () => performance.now() + battle.timer_interval - 4;

export const draw_units = (): void => Make_draw(stage[battle.war_scr], scene.unit_layer);

export function draw_ground(): void {
  if (battle.is_arrow) operations.scale_arrow?.();
  if (battle.need_redraw_ground && performance.now() >= ground_drawing) draw_ground_now();
}

export function draw_ground_now(): void {
  battle.need_redraw_ground = false;
  Make_draw(stage[battle.cont2], scene.second_layer, 0);
  ground_drawing = end_of_pause();
}

/**
 * Draws the units of a paused battle. It skips the draw while either stage counts as being drawn, so the stages take
 * turns.
 */
export function draw_units_between(): void {
  const now = performance.now();
  if (now < units_drawing || now < ground_drawing) return;
  draw_units();
  units_drawing = end_of_pause();
}
