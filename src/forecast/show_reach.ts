// Lights the cells that the aimed attack would touch, and forecasts the attack for every stack that it reaches beside
// its target. The hover calls this before it forecasts the target itself.
import { cell_index, object_at } from '../battle/rules/cell_maps.ts';
import { type Cell, cells_between } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { light_cell, several_cells } from '../field/cell_marks.ts';
import { add_forecast, attackmonster } from './attackmonster.ts';
import { forecast_further_blow } from './blow/forecast_blow.ts';
import type { Reach } from './reach/further_targets.ts';
import { reach_of_blow } from './reach/reach_of_blow.ts';
import { line_of_shot, reach_of_shot } from './reach/reach_of_shot.ts';
import { showuron } from './showuron.ts';

function light(cells: Cell[]): void {
  if (cells.length) battle.lastshad = several_cells;
  for (const { x, y } of cells) light_cell(cell_index(x, y), 'target');
}

function show(reach: Reach): void {
  light(reach.cells);
  for (const blow of reach.blows) add_forecast(forecast_further_blow(reach, blow));
}

export function check_shoot_abilities(
  attacker: number,
  attackx: number,
  attacky: number,
  ax: number,
  ay: number,
): void {
  if (battle.obj[attacker]) show(reach_of_shot(battle.obj[attacker], attackx, attacky, ax, ay));
}

export function check_abilities(
  attacker: number,
  attackx: number,
  attacky: number,
  ax: number,
  ay: number,
): void {
  if (battle.obj[attacker]) show(reach_of_blow(battle.obj[attacker], attackx, attacky, ax, ay));
}

/** Lights all cells on the way of a shot that flies on beyond its target. */
export const magshot = (xr: number, yr: number): void =>
  light(line_of_shot(battle.obj[battle.activeobj], xr, yr));

/**
 * Forecasts two abilities: `battledive` strikes the stack on a cell, `griffassault` all stacks in two rows of the
 * field.
 */
export function check_uron_abil(ability: string, xr: number, yr: number): void {
  const dives = ability === 'battledive';
  if (!dives && ability !== 'griffassault') return;
  const cells = dives ? [{ x: xr, y: yr }] : cells_between(1, yr, battle.defxn - 2, yr + 1);
  const struck = new Set([battle.obj[battle.activeobj]]);
  for (const { x, y } of cells) {
    const defender = object_at(x, y);
    if (!defender || defender.traits.hero || struck.has(defender)) continue;
    struck.add(defender);
    attackmonster(battle.activeobj, x, y, x, y, defender.obj_index, 0, dives ? 1 : 0.75);
  }
  if (struck.size > 1) showuron();
}
