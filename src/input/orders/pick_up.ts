// The first click of teleport and carry picks a stack; the second one is the order.
import { type Cell, covered_cells } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { hidepole } from '../../turn_order/zone_shades.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { end_light, show_cells } from '../marks/outlines.ts';
import { show_landing_places } from '../marks/zone.ts';
import { carries, find_carried } from '../spells/carried.ts';

/** Picks the stack on a cell. False when there is none that can be picked. */
export function pick_up(cell: Cell): boolean {
  const { carryo, magicuse, activeobj } = battle;
  if (carryo !== -1 || !carries(magicuse)) return false;
  const caster = battle.obj[activeobj];
  const stack = find_carried(cell, caster);
  if (!stack) return false;
  battle.carryo = stack.obj_index;
  set_cursor(cursor.cast);
  show_cells(covered_cells(stack), 'place');
  if (magicuse === 'teleport') show_landing_places();
  return true;
}

/** Forgets the picked stack once the order has been sent. */
export function put_down(): void {
  if (battle.magicuse === 'teleport') hidepole();
  battle.carryo = -1;
  end_light();
}
