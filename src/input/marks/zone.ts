// The shaded cells of the field, as far as the pointer changes them.

import { playable_cells } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { shade_cell, show_cell_shades } from '../../field/cell_marks.ts';
import { showleap } from '../../spellbook/aiming/leap_marks.ts';
import { showraisedead } from '../../spellbook/aiming/raise_marks.ts';
import { createpole2 } from '../../turn_order/zone_shades.ts';
import { can_land } from '../spells/carried.ts';

/** After the pointer has left a stack: the zone of the acting one alone, or where the chosen ability can be aimed. */
export function clearpole2(): void {
  const magicuse = battle.completed ? battle.magicuse : ''; // nothing is aimed while an answer plays
  if (magicuse === 'leap' || magicuse === 'leap6') showleap();
  if (magicuse === 'raisedead' || magicuse === 'resurrection') showraisedead();
  createpole2(0);
  battle.lastpole = 0;
  if (magicuse === 'teleport' && battle.carryo > 0 && battle.activeobj) show_landing_places();
}

/** Where the stack that is teleported can be put down. */
export function show_landing_places(): void {
  const caster = battle.obj[battle.activeobj];
  const stack = battle.obj[battle.carryo];
  for (const [x, y, cell] of playable_cells()) {
    shade_cell(cell, can_land(stack, { x, y }, caster) ? 'reach' : undefined);
  }
  show_cell_shades(true);
}
