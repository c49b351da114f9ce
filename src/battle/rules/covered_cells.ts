// The cells that an object covers. It stands on its anchor, the first column and the first row of them.
import type { BattleObject } from '../battle_object.ts';

/** 2 by 2 cells, or so many more columns and rows than one. */
export type Shape = Pick<BattleObject, 'big' | 'bigx' | 'bigy'>;

type Cell = [x: number, y: number];

/** The anchor comes first, the cell furthest from it last. */
export function covered_cells(shape: Shape, x: number, y: number): Cell[] {
  const cells: Cell[] = [];
  for (let row = 0; row <= further(shape.big, shape.bigy); row++) {
    for (let column = 0; column <= further(shape.big, shape.bigx); column++) {
      cells.push([x + column, y + row]);
    }
  }
  return cells;
}

const further = (big: number, cells: number) => Math.max(big ? 1 : 0, cells || 0);

/** The anchors from which an object would cover the cell. */
export const anchors_covering = (shape: Shape, x: number, y: number): Cell[] =>
  covered_cells(shape, 0, 0).map(([columns, rows]) => [x - columns, y - rows]);
