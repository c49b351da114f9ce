// The data that the client keeps for every cell of the field. The flat maps are indexed by cell number,
// y × `defxn` + x; `walls` is indexed by column and row. Around the playable cells lies a border ring, and the maps
// have one more entry before and after it, so that a search can look at the neighbours of every border cell.
import type { BattleObject } from '../battle_object.ts';
import { battle } from '../state.ts';
import { type Cell, covered_cells, field_cells, nearest } from './cells.ts';

/** Marks a wall in `setmap`. */
export const wall_object = 1000;

/** Makes empty maps for the field's current size. */
export function make_cell_maps() {
  const { defxn, defyn } = battle;
  const last = (defyn + 2) * defxn;
  for (const [name, value] of [
    ['map', 0],
    ['mapzz', 0],
    ['mapobj', 0],
    ['grounds', 0],
    ['firewalls', 0],
    ['wmap', -1],
    ['wmap2', -1],
  ] as const) {
    const cells: number[] = new Array(last + 1).fill(value);
    cells[-1] = value;
    battle[name] = cells;
  }
  battle.walls = [];
  for (let x = -1; x <= defxn; x++) battle.walls[x] = new Array(defyn + 2).fill(0);
}

/** Returns the number of a cell in the flat maps. */
export const cell_index = (x: number, y: number): number => y * battle.defxn + x;

/** Like `cell_index`, but undefined outside the columns and the playable rows. */
function cell_number(x: number, y: number): number | undefined {
  const { defxn, defyn } = battle;
  return x < 0 || x > defxn - 1 || y < 1 || y > defyn ? undefined : cell_index(x, y);
}

/** Returns the cells on which stacks move: all within the border ring. */
export function playable_cells(): [x: number, y: number, cell: number][] {
  const cells: [number, number, number][] = [];
  for (let y = 1; y <= battle.defyn; y++) {
    for (let x = 1; x <= battle.defxn - 2; x++) cells.push([x, y, cell_index(x, y)]);
  }
  return cells;
}

/** Gives a cell its occupancy code and the object that stands on it. */
export function setmap(x: number, y: number, code: number, object = 0) {
  const cell = cell_number(x, y);
  if (cell === undefined) return;
  if (code > 0 && object > 0) battle.mapobj[cell] = object === wall_object ? -1 : object;
  if (code === 0) battle.mapobj[cell] = 0;
  battle.map[cell] = code;
}

export function getmap(x: number, y: number): number {
  const cell = cell_number(x, y);
  return cell === undefined ? 0 : battle.map[cell];
}

/** Returns the object that stands on a cell; undefined for an empty cell or a wall. */
export function object_at(x: number, y: number): BattleObject | undefined {
  const cell = cell_number(x, y);
  return cell === undefined ? undefined : battle.obj[battle.mapobj[cell]];
}

/** Returns whether no other object stands on the cells that a stack covers, or would cover from another anchor. */
export const has_cells_to_itself = (stack: BattleObject, anchor: Cell = stack): boolean =>
  covered_cells(stack, anchor).every(({ x, y }) => [undefined, stack].includes(object_at(x, y)));

/** Returns whether the acting stack can stand on a cell this turn. */
export const can_stand = ({ x, y }: Cell): boolean => battle.wmap2[cell_index(x, y)] >= 0;

/** For a cell out of reach, returns the nearest one on which the acting stack can stand. */
export const getnearpos = (cell: Cell): Cell | undefined => nearest(field_cells().filter(can_stand), cell);

/** Like `setmap`, for the move zone of a hovered stack and without an object. */
export function setmap2(x: number, y: number, code: number) {
  const cell = cell_number(x, y);
  if (cell !== undefined) battle.mapzz[cell] = code;
}
