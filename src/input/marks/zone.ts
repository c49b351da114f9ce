// Updates the shaded cells of the field when the pointer changes them.

import { playable_cells } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { shade_cell, show_cell_shades } from '../../field/cell_marks.ts';
import { showleap } from '../../spellbook/aiming/leap_marks.ts';
import { showraisedead } from '../../spellbook/aiming/raise_marks.ts';
import { createpole2 } from '../../turn_order/zone_shades.ts';
import { can_land } from '../spells/carried.ts';

/** After the pointer has left a stack, shades the acting stack's zone again, or the targets of the chosen ability. */
export function clearpole2(): void {
  const magicuse = battle.completed ? battle.magicuse : ''; // nothing is aimed while the server's answer plays
  if (magicuse === 'leap' || magicuse === 'leap6') showleap();
  if (magicuse === 'raisedead' || magicuse === 'resurrection') showraisedead();
  createpole2(0);
  battle.lastpole = 0;
  if (magicuse === 'teleport' && battle.carryo > 0 && battle.activeobj) show_landing_places();
}

/** Shades the cells on which the picked stack can land after its teleport. */
export function show_landing_places(): void {
  const caster = battle.obj[battle.activeobj];
  const stack = battle.obj[battle.carryo];
  for (const [x, y, cell] of playable_cells()) {
    shade_cell(cell, can_land(stack, { x, y }, caster) ? 'reach' : undefined);
  }
  show_cell_shades(true);
}
