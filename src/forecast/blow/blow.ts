// Describes one blow or shot for the forecast: who strikes whom, from where and over which distance.
import type { BattleObject } from '../../battle/battle_object.ts';
import { last_hero } from '../../battle/rules/army_heroes.ts';
import { cell_index, object_at } from '../../battle/rules/cell_maps.ts';
import {
  type Cell,
  cell_towards,
  further_columns,
  further_rows,
  same_cell,
  squared_distance,
} from '../../battle/rules/cells.ts';
import { get_unit_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';

export interface Blow {
  attacker: BattleObject;
  defender: BattleObject;
  a: BattleObject['traits']; // the attacker's abilities
  d: BattleObject['traits']; // the defender's
  hera?: BattleObject; // hero of the attacker's army
  herd?: BattleObject; // hero of the defender's army
  x: number; // the attacker's cell that is nearest to the target
  y: number;
  ax: number; // the defender's cell that is hit
  ay: number;
  distance2: number; // between these two cells, squared
  is_near: boolean; // the cell that is hit is a neighbour, also diagonally
  is_shot: boolean; // the player chose to shoot
  moved: number; // move points spent on the way
}

const neighbour = 2; // squared distance

/**
 * Describes an attack. (`from_x`, `from_y`) is the attacker's top-left cell when it strikes; (0, 0) stands for where it
 * is now.
 */
export function describe_blow(
  attacker: BattleObject,
  ax: number,
  ay: number,
  from_x: number,
  from_y: number,
  defender: BattleObject,
  is_shot: boolean,
): Blow {
  const start = from_x || from_y ? { x: from_x, y: from_y } : attacker;
  const from = cell_towards(attacker, { x: ax, y: ay }, start);
  const hit = struck_cell(defender, from, { x: ax, y: ay });
  const distance2 = attacker.traits.shadowattack ? 0 : squared_distance(from, hit);
  return {
    ...{ attacker, defender, a: attacker.traits, d: defender.traits },
    ...{ hera: last_hero(attacker.owner), herd: last_hero(defender.owner) },
    ...{ x: from.x, y: from.y, ax: hit.x, ay: hit.y, distance2, is_near: distance2 <= neighbour, is_shot },
    moved: move_points_spent(attacker, start),
  };
}

/**
 * Returns the move points that a stack spends on its way to a cell. A cell where it can't stand costs one point more
 * than it has.
 */
export function move_points_spent(stack: BattleObject, to: Cell): number {
  if (same_cell(stack, to)) return 0;
  return get_unit_speed(stack.obj_index) - (battle.wmap2[cell_index(to.x, to.y)] ?? -1);
}

/**
 * Returns the defender's cell that is hit. The caller may name any cell of a large defender; the blow lands on the
 * nearest one.
 */
function struck_cell(defender: BattleObject, { x, y }: Cell, named: Cell): Cell {
  let { x: ax, y: ay } = named;
  const holds_it = (column: number, row: number) => object_at(column, row) === defender;
  const is_wide = further_columns(defender) > 0;
  const is_tall = further_rows(defender) > 0;
  if (is_wide && x - ax > 1 && holds_it(ax + 1, ay)) ax++;
  if (is_tall && y - ay > 1 && holds_it(ax, ay + 1)) ay++;
  if (is_wide && ax - x > 1 && holds_it(ax - 1, ay)) ax--;
  if (is_tall && ay - y > 1 && holds_it(ax, ay - 1)) ay--;
  return { x: ax, y: ay };
}
