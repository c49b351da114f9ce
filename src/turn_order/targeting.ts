// The targeting mode `magicuse`: the spell or ability that the next click on the field uses, '' for none.
import { operations } from '../battle/operations.ts';
import { cell_index } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { light_cell } from '../field/cell_marks.ts';
import { showatb } from './bar/showatb.ts';
import { hidepole } from './zone_shades.ts';

/** Ends the mode, and takes its preview off the initiative bar. */
export function reset_magicuse(): void {
  if (battle.magicuse) {
    operations.reset_temp_magic?.();
    showatb();
  }
  battle.magicuse = '';
}

/** Ends all aiming and carrying, because the turn has passed or the player has changed his mind. */
export function leave_targeting(): void {
  const carried = battle.obj[battle.carryo];
  if (battle.magicuse === 'teleport') hidepole();
  reset_magicuse();
  if (carried) {
    for (const { x, y } of covered_cells(carried)) light_cell(cell_index(x, y));
  }
  battle.carryo = 0;
  battle.magicpower = false;
}
