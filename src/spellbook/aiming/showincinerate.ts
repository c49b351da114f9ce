import { cell_code } from '../../battle/rules/cell_codes.ts';
import { playable_cells, setmap } from '../../battle/rules/cell_maps.ts';
import { covered_cells } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { clearpole, createpole } from '../../turn_order/zone_shades.ts';

/** Marks only the acting stack's own cells: it incinerates from where it stands. */
export function showincinerate(): void {
  for (const [x, y, cell] of playable_cells()) {
    if (battle.map[cell] === cell_code.zone) setmap(x, y, cell_code.free);
  }
  for (const { x, y } of covered_cells(battle.obj[battle.activeobj])) setmap(x, y, cell_code.zone);
  clearpole();
  createpole();
}
