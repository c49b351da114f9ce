// Where the acting stack can stand to strike.
import { operations } from '../battle/operations.ts';
import { playable_cells } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { close_cells, is_occupied } from './occupancy.ts';

/**
 * Copies the acting stack's move points to `wmap_a`, without the cells that it can cross but not stand on: water, and
 * what it flies over. If the stack can act now, the buttons of its turn appear.
 */
export function fill_wmap_a(ind: number): void {
  const { activeobj, wmap, wmap_a, mapobj, command, finished, battle_ended } = battle;
  if (!ind || ind !== activeobj) return;
  const stack = battle.obj[ind];
  for (const [, , cell] of playable_cells()) wmap_a[cell] = wmap[cell];
  const flies_over = (cell: number) =>
    Boolean(stack.traits.flyer) && is_occupied(cell) && mapobj[cell] !== ind;
  close_cells(wmap_a, stack, (cell, wall) => wall !== 0 || flies_over(cell));
  if (!command && !finished && !battle_ended) operations.show_war_buttons?.();
}
