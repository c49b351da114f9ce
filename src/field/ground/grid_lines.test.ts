/*
 * Checks that the lines of all free cells together draw each edge of the grid once, with and
 * without a wall among them.
 */
import { beforeEach, expect, test } from 'vitest';
import { make_cell_maps } from '../../battle/rules/cell_maps.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { getxa, set_pole_data } from '../geometry.ts';
import { cell_line, free_cells } from './grid_lines.ts';

beforeEach(() => {
  back_to_load_values();
  Object.assign(battle, { defxn: 11, defyn: 8 });
  make_cell_maps();
  set_pole_data(1600, 800, 1, 0.8);
});

/** Returns every line that is drawn between two corners, named by its ends. */
function edges(): string[] {
  return [...free_cells()].flatMap(([x, y]) => {
    const points = cell_line(x, y, getxa(x, y)).map((value) => value.toFixed(3));
    const ends = points.flatMap((value, i) => (i % 2 ? [] : [`${value},${points[i + 1]}`]));
    // Sorting the two ends gives an edge the same name whichever way a cell draws it, so repeats
    // show up in the set.
    return ends.slice(1).map((end, i) => [ends[i], end].sort().join(' '));
  });
}

test.each([
  { wall: undefined, cells: 72 },
  { wall: [4, 3], cells: 71 },
])('each edge between cells is drawn once, with a wall at $wall', ({ wall, cells }) => {
  if (wall) battle.walls[wall[0]][wall[1]] = 1;
  const drawn = edges();
  expect([...free_cells()]).toHaveLength(cells);
  // 9 columns of 8 cells have 10 * 8 upright and 9 * 9 level edges; an inner wall loses none, as
  // its four neighbours draw them.
  expect(drawn).toHaveLength(161);
  expect(new Set(drawn).size).toBe(161);
});
