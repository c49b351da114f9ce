// Shades the move zones on the ground: that of the acting stack, and over it that of the stack under the pointer.
import { cell_code } from '../battle/rules/cell_codes.ts';
import { playable_cells } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { light_cell, shade_cell, show_cell_shades } from '../field/cell_marks.ts';
import { hide_rings } from '../field/interface_sprites.ts';

const is_in_zone = (code: number) => code === cell_code.own || code === cell_code.zone;

/** Shades the zone of the acting stack. If `object` is a stack, also shades its zone, which `showposway` has found. */
export function createpole2(object: number): void {
  const { lastpole, map, mapzz, gpause } = battle;
  if (object && lastpole === object) return;
  battle.lastpole = object;
  for (const [, , cell] of playable_cells()) {
    const hovered = object > 0 ? mapzz[cell] : cell_code.free;
    const stands_here = map[cell] === cell_code.own || hovered === cell_code.own;
    if (gpause && stands_here) continue;
    if (!is_in_zone(hovered)) shade_reach(cell);
    else shade_cell(cell, is_in_zone(map[cell]) ? 'both_reach' : 'other_reach');
  }
}

/** Shades the cells at which a spell can be aimed. */
export function createpole(): void {
  if (battle.inserted && !battle.activeobj) return;
  for (const [, , cell] of playable_cells()) shade_reach(cell);
}

function shade_reach(cell: number): void {
  const { map, mapobj, activeobj } = battle;
  if (!is_in_zone(map[cell])) shade_cell(cell);
  else shade_cell(cell, activeobj && mapobj[cell] === activeobj ? 'acting' : 'reach');
}

export function hidepole(): void {
  for (const [, , cell] of playable_cells()) shade_cell(cell);
}

/** Hides all shades and the rings. */
export function clearpole(): void {
  hide_rings();
  hidepole();
}

/** Clears the field for the turn of the next stack. */
export function reset_hod_data(): void {
  const { obj, lasti, loaded_data, lastturn, activeobj, command } = battle;
  // Makes the hover describe the stack under the pointer anew
  if (obj[lasti]?.shadowed) obj[lasti].shadowed = 0;
  // This object block is out of date: the clock has gone on since the server sent it
  loaded_data[lastturn] = '';
  hidepole();
  for (const [, , cell] of playable_cells()) light_cell(cell);
  if (!activeobj || command) show_cell_shades(false);
}
