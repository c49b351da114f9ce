import { cell_code } from '../../battle/rules/cell_codes.ts';
import { playable_cells, setmap } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { clearpole, createpole } from '../../turn_order/zone_shades.ts';

/** Marks the target of incineration. It is always two by two cells, from the anchor of the acting stack. */
export function showincinerate(): void {
  for (const [x, y, cell] of playable_cells()) {
    if (battle.map[cell] === cell_code.zone) setmap(x, y, cell_code.free);
  }
  const { x, y } = battle.obj[battle.activeobj];
  for (const column of [x, x + 1]) for (const row of [y, y + 1]) setmap(column, row, cell_code.zone);
  clearpole();
  createpole();
}
