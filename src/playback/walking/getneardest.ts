// Finds the path of a walk: the waypoints `ndestx` and `ndesty`, from the end of the walk back to its beginning.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, same_cell } from '../../battle/rules/cells.ts';
import { get_unit_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { fill_mapobj, mark_object } from '../../turn_order/occupancy.ts';
import { getposway } from '../../turn_order/path_search.ts';

const far_runner = 50; // extra move points for a stack that strikes and returns

/**
 * Finds the path of object `i` to (`destx`, `desty`). If it can't reach that cell, it walks there in a straight line.
 */
export function getneardest(i: number): void {
  const walker = battle.obj[i];
  battle.map.fill(cell_code.free);
  fill_mapobj();
  mark_object(walker, cell_code.own);
  battle.wmap.fill(-1);
  const { blindedbyrage, strikeandreturn } = walker.traits;
  if (blindedbyrage) {
    walker.speedaddon = Math.max(0, walker.speedaddon);
    walker.speedmodifier = Math.max(1, walker.speedmodifier);
  }
  const points = get_unit_speed(i) + (strikeandreturn ? far_runner : 0);
  getposway(walker.x, walker.y, points, i);

  const way = trace_back(walker);
  const end = way.at(-1) ?? { x: walker.destx, y: walker.desty };
  battle.ndestx = way.map(({ x }) => x);
  battle.ndesty = way.map(({ y }) => y);
  battle.ndestc = Math.max(0, way.length - 1);
  walker.destxx = end.x;
  walker.destyy = end.y;
}

const points_left = ({ x, y }: Cell): number => battle.wmap[cell_index(x, y)] ?? -1;

/** Goes back from the end, always to the neighbour with the most move points left, until it reaches the walker. */
function trace_back(walker: BattleObject): Cell[] {
  const way: Cell[] = [];
  let cell: Cell = { x: walker.destx, y: walker.desty };
  let points = -1;
  while (!same_cell(cell, walker)) {
    way.push(cell);
    const next = nearest_to_start(cell);
    if (points_left(next) <= points) break;
    cell = next;
    points = points_left(next);
  }
  return way;
}

/** Among equal neighbours the leftmost wins, then the topmost. */
const nearest_to_start = ({ x, y }: Cell): Cell =>
  cells_between(x - 1, y - 1, x + 1, y + 1).reduce((best, cell) =>
    points_left(cell) > points_left(best) ? cell : best,
  );
