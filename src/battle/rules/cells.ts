// Cells of the field, and the cells that a stack covers. A stack's position is its anchor, the top-left of its cells.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';

export interface Cell {
  x: number;
  y: number;
}

/** A stack's anchor and shape: `big` is 2 by 2 cells; `bigx` and `bigy` are the columns and rows beyond the first. */
export type Footprint = Pick<BattleObject, 'x' | 'y' | 'big' | 'bigx' | 'bigy'>;

/**
 * The columns and rows that a stack covers beyond the first: never more than the field has, whatever its record says.
 */
export const further_columns = ({ big, bigx }: Footprint): number =>
  Math.min(Math.max(big ? 1 : 0, bigx || 0), battle.defxn);
export const further_rows = ({ big, bigy }: Footprint): number =>
  Math.min(Math.max(big ? 1 : 0, bigy || 0), battle.defyn + 1);

/**
 * Returns the cells of a rectangle, column by column. The order matters: of equally good cells, rules take the first.
 */
export function cells_between(x1: number, y1: number, x2: number, y2: number): Cell[] {
  const cells: Cell[] = [];
  for (let x = x1; x <= x2; x++) for (let y = y1; y <= y2; y++) cells.push({ x, y });
  return cells;
}

/** Returns all playable cells. */
export const field_cells = (): Cell[] => cells_between(1, 1, battle.defxn - 2, battle.defyn);

/** Returns the cells that a stack covers, or would cover from another anchor. */
export const covered_cells = (stack: Footprint, { x, y }: Cell = stack): Cell[] =>
  cells_between(x, y, x + further_columns(stack), y + further_rows(stack));

/** Returns the anchors from which a stack would cover a cell. */
export const anchors_covering = (stack: Footprint, { x, y }: Cell): Cell[] =>
  cells_between(x - further_columns(stack), y - further_rows(stack), x, y);

export const covers = (stack: Footprint, cell: Cell): boolean =>
  covered_cells(stack).some((part) => same_cell(part, cell));

/** Returns the corner cell of a stack that faces the cell `to`. The stack may also be imagined on another anchor. */
export const cell_towards = (stack: Footprint, to: Cell, { x, y }: Cell = stack): Cell => ({
  x: to.x > x ? x + further_columns(stack) : x,
  y: to.y > y ? y + further_rows(stack) : y,
});

export const same_cell = (a: Cell, b: Cell): boolean => a.x === b.x && a.y === b.y;

/** Returns whether a position lies neither beyond the field nor on its border. It may lie between cells. */
export const is_playable = ({ x, y }: Cell): boolean =>
  x > 0 && x <= battle.defxn - 2 && y > 0 && y <= battle.defyn;

export const squared_distance = (a: Cell, b: Cell): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

/** Returns the cell nearest to `to`; the first of those that are equally near. */
export function nearest(cells: Cell[], to: Cell): Cell | undefined {
  let best: Cell | undefined;
  for (const cell of cells) {
    if (!best || squared_distance(cell, to) < squared_distance(best, to)) best = cell;
  }
  return best;
}

/** Returns the length of the way over `dx` columns and `dy` rows. A diagonal step counts as one and a half. */
export function field_distance(dx: number, dy: number): number {
  const columns = Math.abs(dx);
  const rows = Math.abs(dy);
  return Math.abs(columns - rows) + 1.5 * Math.min(columns, rows);
}
