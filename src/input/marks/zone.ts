// The shaded cells of the field, as far as the pointer changes them.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
<<<<<<< HEAD
=======
import { set_visible } from '../../engine/draw/node_place.ts';
import { cell_shade, show_cell_shades } from '../../field/cell_marks.ts';
>>>>>>> 0ec65c2c42ec2ab43f74bb396bdc2283339b4640
import { createpole2 } from '../../turn_order/zone_shades.ts';
import { can_land } from '../spells/carried.ts';

/** After the pointer has left a stack: the zone of the acting one alone, or the cells that the chosen ability can be aimed at. */
export function clearpole2(): void {
  const { magicuse } = battle;
  if (magicuse === 'leap' || magicuse === 'leap6') operations.showleap?.();
  if (magicuse === 'raisedead' || magicuse === 'resurrection') operations.showraisedead?.();
  createpole2(0);
  battle.lastpole = 0;
  if (magicuse === 'teleport' && battle.carryo > 0 && battle.activeobj) show_landing_places();
}

/** Where the stack that is teleported can be put down. */
export function show_landing_places(): void {
  const caster = battle.obj[battle.activeobj];
  const stack = battle.obj[battle.carryo];
  show_cell_shades(true);
  for (const [x, y] of playable_cells()) set_visible(cell_shade(x, y), can_land(stack, { x, y }, caster));
}
