import { expect, test } from 'vitest';
import { make_cell_maps } from '../../battle/rules/cell_maps.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { createwalls } from './wall_shapes.ts';

function walls_of(defxn: number, defyn: number, winter: string, btype = 0, warid = 1) {
  back_to_load_values();
  Object.assign(battle, { defxn, defyn, winter, warid });
  make_cell_maps();
  createwalls(btype);
  return battle.walls;
}

/** Returns a column as text, one sign for each row: "." free, "X" castle, "o" obstacle, "x" water, "-" outside. */
const column = (walls: number[][], x: number) =>
  walls[x]
    .slice(1, battle.defyn + 1)
    .map((kind) => '.Xox'[kind] ?? '-')
    .join('');

test.each([
  { winter: 'bridge', x: 4, rows: 10, shape: 'xxx....xxx' },
  { winter: 'bridge', x: 9, rows: 16, shape: 'xxxxx......xxxxx' },
  { winter: 'bridge2', x: 10, rows: 10, shape: '..........' },
  { winter: '2bridges', x: 6, rows: 12, shape: 'x..xxxxxx..x' },
  { winter: 'necrship', x: 7, rows: 12, shape: 'oo..ooo..ooo' },
  { winter: '2ship', x: 7, rows: 18, shape: 'ooo..ooooo..ooooo.' },
  { winter: '3ship', x: 13, rows: 12, shape: 'oo..ooo..ooo' },
  { winter: 'arena8', x: 1, rows: 12, shape: 'ooooo..ooooo' },
  { winter: 'arena8', x: 12, rows: 12, shape: 'ooooo..ooooo' },
  { winter: 'snow', x: 6, rows: 12, shape: '............' },
])('column $x of $winter with $rows rows', ({ winter, x, rows, shape }) => {
  expect(column(walls_of(winter === '3ship' ? 20 : 14, rows, winter), x)).toBe(shape);
  expect(Boolean(battle.iswalls)).toBe(winter !== 'snow');
});

test('a castle is walled in, with gates in its border', () => {
  const walls = walls_of(20, 18, 'castle', 24);
  let free = 0;
  for (let x = 1; x <= 18; x++) for (let y = 1; y <= 18; y++) if (!walls[x][y]) free++;
  expect(free).toBe(218);
  const kinds = { open: 0, wall: 1, outside: -1 };
  for (const [x, y, kind] of [
    [12, 2, 'open'],
    [13, 2, 'wall'],
    [0, 7, 'open'],
    [0, 12, 'open'],
    [1, 9, 'wall'],
    [4, 10, 'wall'],
    [5, 9, 'open'],
    [0, 0, 'outside'],
  ] as const) {
    expect([x, y, walls[x][y]]).toEqual([x, y, kinds[kind]]);
  }
});

test.each([
  [556799344, 0],
  [556799343, 1],
  [49999, 0],
])('battle %d of the other castle type has %d at (7, 5)', (warid, kind) => {
  expect(walls_of(20, 18, 'castle', 25, warid)[7][5]).toBe(kind);
});
