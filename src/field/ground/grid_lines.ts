// Chooses which of its edges a cell draws, so that the grid draws each edge only once.
import { battle } from '../../battle/state.ts';
import type { CellCorners } from '../geometry.ts';

const is_free = (x: number, y: number) => battle.walls[x][y] === 0;

export function* free_cells(): Generator<[x: number, y: number]> {
  for (let x = 1; x <= battle.defxn - 2; x++) {
    for (let y = 1; y <= battle.defyn; y++) if (is_free(x, y)) yield [x, y];
  }
}

/**
 * Returns the line of a cell: its lower and right edge, and its left and upper edge only where no other cell draws
 * them.
 */
export function cell_line(column: number, row: number, { x, y }: CellCorners): number[] {
  const [lower_left, lower_right, upper_right, upper_left] = x.map((corner, i) => [corner, y[i]]);
  const line = [lower_left, lower_right, upper_right];
  if (column === 1 || !is_free(column - 1, row)) line.unshift(upper_left);
  if (row === 1 || !is_free(column, row - 1)) line.push(upper_left);
  return line.flat();
}
