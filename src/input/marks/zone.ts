// The shaded cells of the field, as far as the pointer changes them.
import { operations } from '../../battle/operations.ts';
import { playable_cells } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { cell_shade } from '../../field/cell_marks.ts';
import { createpole2 } from '../../turn_order/zone_shades.ts';

/** After the pointer has left a stack: the zone of the acting one alone, or the cells that the chosen ability can be aimed at. */
export function clearpole2(): void {
  const { magicuse } = battle;
  if (magicuse === 'leap' || magicuse === 'leap6') operations.showleap?.();
  if (magicuse === 'raisedead' || magicuse === 'resurrection') operations.showraisedead?.();
  createpole2(0);
  battle.lastpole = 0;
}

export function hidepole(): void {
  for (const [x, y] of playable_cells()) set_visible(cell_shade(x, y), false);
}
