// The shaded cells of the field, as far as the pointer changes them.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { createpole2 } from '../../turn_order/zone_shades.ts';

/** After the pointer has left a stack: the zone of the acting one alone, or the cells that the chosen ability can be aimed at. */
export function clearpole2(): void {
  const { magicuse } = battle;
  if (magicuse === 'leap' || magicuse === 'leap6') operations.showleap?.();
  if (magicuse === 'raisedead' || magicuse === 'resurrection') operations.showraisedead?.();
  createpole2(0);
  battle.lastpole = 0;
}
