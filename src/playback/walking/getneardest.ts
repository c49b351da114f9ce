// Finds the way of a walk: the waypoints `ndestx` and `ndesty`, from the walk's end back to its beginning.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index, setmap } from '../../battle/rules/cell_maps.ts';
import { covered_cells } from '../../battle/rules/covered_cells.ts';
import { get_unit_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { getposway } from '../../turn_order/path_search.ts';

type Cell = [x: number, y: number];

const code = { taken: 211, walker: 200 };
const far_runner = 50; // move points more for who strikes and returns

/** The way of object `i` to (`destx`, `desty`). A cell that cannot be reached is walked to straight ahead. */
export function getneardest(i: number): void {
  const walker = battle.obj[i];
  mark_objects(walker);
  const { blindedbyrage, strikeandreturn } = walker.traits;
  if (blindedbyrage) {
    walker.speedaddon = Math.max(0, walker.speedaddon);
    walker.speedmodifier = Math.max(1, walker.speedmodifier);
  }
  const points = get_unit_speed(i) + (strikeandreturn ? far_runner : 0);
  getposway(walker.x, walker.y, points, i);

  const way = trace_back(walker);
  const { destx, desty } = walker;
  battle.ndestx = way.map(([x]) => x);
  battle.ndesty = way.map(([, y]) => y);
  battle.ndestc = Math.max(0, way.length - 1);
  [walker.destxx, walker.destyy] = way.at(-1) ?? [destx, desty];
}

function mark_objects(walker: BattleObject): void {
  const { defxn, defyn, wmap, obj, obj_array } = battle;
  for (let x = 1; x <= defxn; x++) {
    for (let y = 1; y <= defyn; y++) {
      setmap(x, y, 0);
      wmap[cell_index(x, y)] = -1;
    }
  }
  const mark = (object: BattleObject, value: number) => {
    for (const [x, y] of covered_cells(object, object.x, object.y)) setmap(x, y, value, object.obj_index);
  };
  for (const number of obj_array) if (obj[number].nownumber > 0) mark(obj[number], code.taken);
  mark(walker, code.walker);
}

const points_left = ([x, y]: Cell): number => battle.wmap[cell_index(x, y)] ?? -1;

/** From the end always to the neighbour from which most points are left, until the walker is reached. */
function trace_back(walker: BattleObject): Cell[] {
  const way: Cell[] = [];
  let cell: Cell = [walker.destx, walker.desty];
  let points = -1;
  while (cell[0] !== walker.x || cell[1] !== walker.y) {
    way.push(cell);
    const next = nearest_to_start(cell);
    if (points_left(next) <= points) break;
    cell = next;
    points = points_left(next);
  }
  return way;
}

/** Of equal neighbours the first from the left, then from the top. */
function nearest_to_start([x, y]: Cell): Cell {
  let nearest: Cell = [x - 1, y - 1];
  for (let column = x - 1; column <= x + 1; column++) {
    for (let row = y - 1; row <= y + 1; row++) {
      if (points_left([column, row]) > points_left(nearest)) nearest = [column, row];
    }
  }
  return nearest;
}
