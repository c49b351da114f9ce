// Lights cells of the field: where the acting stack would stand, and what a blow or a spell would hit.
// `battle.lastshad` holds what is lit.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { type CellLook, light_cell, light_footprint } from '../../field/cell_marks.ts';
import { scene } from '../../field/scene.ts';

/** Puts out all cells that the hover has lit. */
export function end_light(): void {
  show_cells([]);
  battle.lastshad = 0;
}

/** Lights these cells and no others. */
export function show_cells(cells: Cell[], look: CellLook = 'target'): void {
  const lit = new Set(cells.map(({ x, y }) => cell_index(x, y)));
  const count = scene.cell_marks?.outlines.length ?? 0;
  for (let cell = 0; cell < count; cell++) light_cell(cell, lit.has(cell) ? look : undefined);
}

/** Lights the cells that a stack would cover from another anchor, in place of those lit before. */
export function show_place(object: BattleObject, anchor: Cell): void {
  const cell = cell_index(anchor.x, anchor.y);
  if (battle.lastshad > 0 && cell !== battle.lastshad) light_footprint(object, battle.lastshad, false);
  battle.lastshad = cell;
  light_footprint(object, cell, true);
}

/** Lights the cell of the defender that a blow would hit. Without a cell it puts out the last one. */
export function show_struck(cell?: Cell): void {
  const struck = cell ? cell_index(cell.x, cell.y) : 0;
  if (struck !== battle.struck_cell) light_cell(battle.struck_cell);
  battle.struck_cell = struck;
  if (struck) light_cell(struck, 'target');
}
