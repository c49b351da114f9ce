// Finds the objects around a stack.
import type { BattleObject } from '../battle_object.ts';
import { object_at } from './cell_maps.ts';
import { type Footprint, further_columns, further_rows } from './cells.ts';

/** Returns the footprint that a stack would have on another cell. */
export const placed_at = ({ big, bigx, bigy }: Footprint, x: number, y: number): Footprint => ({
  ...{ x, y, big, bigx, bigy },
});

/** Returns whether two footprints have cells that are neighbours or the same. */
export const touch = (a: Footprint, b: Footprint): boolean =>
  a.x <= b.x + further_columns(b) + 1 &&
  b.x <= a.x + further_columns(a) + 1 &&
  a.y <= b.y + further_rows(b) + 1 &&
  b.y <= a.y + further_rows(a) + 1;

/**
 * Returns the objects on a footprint and on the ring of cells around it, as columns from left to right, each from top
 * to bottom. An object appears once for each of its cells.
 */
export function columns_around(place: Footprint): BattleObject[][] {
  const columns: BattleObject[][] = [];
  for (let x = place.x - 1; x <= place.x + 1 + further_columns(place); x++) {
    const column: BattleObject[] = [];
    for (let y = place.y - 1; y <= place.y + 1 + further_rows(place); y++) {
      const object = object_at(x, y);
      if (object) column.push(object);
    }
    columns.push(column);
  }
  return columns;
}

export const objects_around = (place: Footprint): BattleObject[] => columns_around(place).flat();
