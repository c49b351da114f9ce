// Marks the cells on which no demon gate may open: the border, and all cells on which an object stands.
import { cell_index, playable_cells } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';

export function mark_gate_cells(): void {
  const { defxn, defyn, obj_array, obj } = battle;
  battle.mapg = new Array((defyn + 2) * defxn).fill(1);
  for (const [, , cell] of playable_cells()) battle.mapg[cell] = 0;
  for (const object of obj_array.map((number) => obj[number])) {
    const { x, nownumber } = object;
    const stands_there = nownumber > 0 || nownumber === -1; // -1: it is coming through a gate itself
    if (!stands_there || x <= 0 || x >= defxn) continue;
    for (const cell of covered_cells(object)) battle.mapg[cell_index(cell.x, cell.y)] = 1;
  }
}
