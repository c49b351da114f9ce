// Cells of the field as the pointer finds them, and the nearest of several.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { further_columns, further_rows } from '../../battle/rules/footprint.ts';
import { battle } from '../../battle/state.ts';

export interface Cell {
  x: number;
  y: number;
}

export const same_cell = (a: Cell, b: Cell): boolean => a.x === b.x && a.y === b.y;

/** Neither beyond the field nor on its border. */
export const is_playable = ({ x, y }: Cell): boolean =>
  x >= 1 && x <= battle.defxn - 2 && y >= 1 && y <= battle.defyn;

export const squared_distance = (a: Cell, b: Cell): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

/** Whether the acting stack can stand on a cell this turn. */
export const can_stand = ({ x, y }: Cell): boolean => battle.wmap2[cell_index(x, y)] >= 0;

/** The first of those that are equally near. */
export function nearest(cells: Cell[], to: Cell): Cell | undefined {
  let best: Cell | undefined;
  for (const cell of cells) {
    if (!best || squared_distance(cell, to) < squared_distance(best, to)) best = cell;
  }
  return best;
}

/** The cells of a rectangle, column by column. */
export function cells_between(x1: number, y1: number, x2: number, y2: number): Cell[] {
  const cells: Cell[] = [];
  for (let x = x1; x <= x2; x++) for (let y = y1; y <= y2; y++) cells.push({ x, y });
  return cells;
}

/** The cells that a stack covers, or would cover from another anchor; column by column. */
export const footprint_at = (object: BattleObject, { x, y }: Cell = object): Cell[] =>
  cells_between(x, y, x + further_columns(object), y + further_rows(object));

export const covers = (object: BattleObject, cell: Cell): boolean =>
  footprint_at(object).some((part) => same_cell(part, cell));
