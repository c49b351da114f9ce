// Writes the cells that are not open ground into `battle.walls`: water, obstacles and castle walls.
import { _NEWKZS_T, NEWKZS } from '../../battle/rules/battle_type_names.ts';
import { getbtype } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';

/** What a cell holds when it is not free (0). */
export const wall_kind = { castle: 1, obstacle: 2, water: 3, outside: -1 } as const;

/** Columns or rows: the first and last number of each stretch, one stretch after the other. */
type Stretches = number[];

function* pairs(stretches: Stretches): Generator<[from: number, to: number]> {
  for (let i = 0; i < stretches.length; i += 2) yield [stretches[i], stretches[i + 1]];
}

/** Writes a kind on every cell that lies in one of the columns and one of the rows; cells beyond the grid are left out. */
function fill(columns: Stretches, rows: Stretches, kind: number) {
  for (const [x1, x2] of pairs(columns)) {
    for (const [y1, y2] of pairs(rows)) {
      for (let x = x1; x <= x2; x++) {
        for (let y = Math.max(y1, 0); y <= Math.min(y2, battle.defyn + 1); y++) {
          if (battle.walls[x]) battle.walls[x][y] = kind;
        }
      }
    }
  }
}

interface Bands {
  kind: number;
  columns: Stretches;
  rows(last: number): Stretches; // `last` is the number of the field's last row
}

const bridge: Bands = {
  kind: wall_kind.water,
  columns: [4, 9],
  rows: (last) => (last === 16 ? [1, 5, 12, 16] : [1, 3, 8, last]),
};

const two_bridges: Bands = {
  kind: wall_kind.water,
  columns: [6, 7],
  rows: (last) => (last === 12 ? [1, 1, 4, 9, 12, 12] : [1, 8, 11, 20, 23, 30]),
};

const two_ships: Bands = {
  kind: wall_kind.obstacle,
  columns: [6, 7],
  rows: (last) => (last === 12 ? [1, 2, 5, 7, 10, 12] : [1, 3, 6, 10, 13, 17, 20, 24, 27, 30]),
};

const three_ships: Bands = {
  kind: wall_kind.obstacle,
  columns: [5, 6, 13, 14],
  rows: () => [1, 2, 5, 7, 10, 12],
};

/** Terrains with bands of water or obstacles across the field. */
const bands_of_terrain = new Map([
  ['bridge', bridge],
  ['bridge2', bridge],
  ['2bridges', two_bridges],
  ['2ship', two_ships],
  ['necrship', two_ships],
  ['ship2beach', two_ships],
  ['3ship', three_ships],
]);

/** Writes the walls that follow from the battle's terrain and type. */
export function createwalls(btype: number): void {
  const { winter, defyn } = battle;
  const bands = bands_of_terrain.get(winter);
  if (bands) {
    battle.iswalls = true;
    fill(bands.columns, bands.rows(defyn), bands.kind);
  }
  if (winter === 'arena8') cut_corners();
  if (getbtype(btype) === NEWKZS) wall_in(btype);
}

function cut_corners() {
  const { defxn, defyn } = battle;
  const columns = defxn - 2;
  battle.iswalls = true;
  for (let x = 1; x <= columns; x++) {
    for (let y = 1; y <= defyn; y++) {
      const right = columns - x;
      const below = defyn - y;
      if (x + y <= 6 || x + below <= 5 || right + below <= 4 || right + y <= 5) {
        battle.walls[x][y] = wall_kind.obstacle;
      }
    }
  }
}

/**
 * Writes the castle: a walled enclosure with corner blocks, gates and short walls in its middle. Later steps overwrite
 * earlier ones.
 */
function wall_in(btype: number) {
  const { defxn: c, defyn: r, warid } = battle;
  const { castle, outside } = wall_kind;
  const half = Math.floor(r / 2);
  const middle = Math.floor((c - 2) / 2);
  battle.iswalls = true;
  fill([0, 7, c - 8, c - 1], [0, 3, r - 2, r + 1], castle);
  fill([0, c - 1], [0, 0, r + 1, r + 1], castle);
  fill([-1, 0, c - 1, c], [0, r + 1], castle);
  fill([1, 4, c - 5, c - 2], [half, half + 1], castle);
  fill([7, 7, c - 8, c - 8], [4, 5, r - 4, r - 3], castle);
  fill([0, 0, c - 1, c - 1], [half - 2, half - 2, half + 3, half + 3], 0);
  fill([middle + 3, middle + 3], [2, 2], 0);
  fill([middle - 2, middle - 2], [r - 1, r - 1], 0);
  fill([-1, 5, c - 6, c], [-1, 1, r, r + 1], outside);
  // Newer battles of one castle type have another opening; the battle's number shows which ones are newer
  if (btype === _NEWKZS_T && (warid > 556799343 || warid < 50000)) fill([7, 7], [5, 5], 0);
}
