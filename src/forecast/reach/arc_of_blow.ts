// The ring of cells around an attacker, and the blows that sweep over a part of it.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, further_columns, further_rows, same_cell } from '../../battle/rules/cells.ts';
import { type Aim, type Reach, strike_each } from './further_targets.ts';

/**
 * Returns the cells around one cell, or with `is_big` around 2 by 2 cells; (`x`, `y`) is the top-left one. They go
 * clockwise, beginning at the upper left corner.
 */
export function ring_around({ x, y }: Cell, is_big: boolean): Cell[] {
  const end = is_big ? 2 : 1;
  const ring: Cell[] = [];
  for (let dx = -1; dx < end; dx++) ring.push({ x: x + dx, y: y - 1 });
  for (let dy = -1; dy < end; dy++) ring.push({ x: x + end, y: y + dy });
  for (let dx = end; dx > -1; dx--) ring.push({ x: x + dx, y: y + end });
  for (let dy = end; dy > -1; dy--) ring.push({ x: x - 1, y: y + dy });
  return ring;
}

/**
 * Strikes all enemies on an arc around the attacker. Of the arcs that contain the target, it takes the one with the
 * most enemies. A voracious attacker always strikes the target and the cells on both sides of it. All but the short
 * sweeps go around 2 by 2 cells, even those of a small attacker.
 */
export function sweep_arc(reach: Reach, aim: Aim): void {
  const { attacker, from } = aim;
  const { spray, threehead, voracious } = attacker.traits;
  const is_short = Boolean(spray || (threehead && !attacker.big));
  const ring = ring_around(from, !is_short);
  const length = is_short || voracious ? 3 : 6;
  const arc_from = (start: number): Cell[] =>
    Array.from({ length }, (_, i) => ring[(start + i + ring.length) % ring.length]);

  const side = getside(attacker);
  const is_enemy = (stack: BattleObject) =>
    stack !== attacker && stack.nownumber > 0 && !stack.traits.hero && stack.side !== side;
  const arc = voracious ? arc_from(place_in(ring, aim.target) - 1) : best_arc(ring, arc_from, aim, is_enemy);
  strike_each(reach, arc, from, 1, is_enemy);
  reach.blows = reach.blows.filter(({ defender }) => defender !== aim.defender); // forecast last, on its own
}

const place_in = (ring: Cell[], target: Cell): number =>
  Math.max(
    0,
    ring.findIndex((cell) => same_cell(cell, target)),
  );

/** Returns the arc with the most enemies, and of equal arcs the first one clockwise. */
function best_arc(
  ring: Cell[],
  arc_from: (start: number) => Cell[],
  { defender, target }: Aim,
  is_enemy: (stack: BattleObject) => boolean,
): Cell[] {
  const place = place_in(ring, target);
  const at = (i: number) => {
    const { x, y } = ring[(i + ring.length) % ring.length];
    return object_at(x, y);
  };
  const is_large = further_columns(defender) + further_rows(defender) > 0;
  const goes_on = is_large && at(place + 1) === defender;
  const began_before = is_large && !goes_on && at(place - 1) === defender;

  const count = (arc: Cell[]) => {
    let last: BattleObject | undefined;
    let stacks = 0;
    for (const cell of arc) {
      const stack = object_at(cell.x, cell.y);
      if (!stack || stack === last) continue;
      if (!is_enemy(stack) && !same_cell(cell, target)) continue;
      last = stack;
      stacks++;
    }
    return stacks;
  };
  let best = arc_from(place);
  let most = 1;
  const first = place - best.length + 1 - Number(began_before);
  for (let start = first; start <= place + Number(goes_on); start++) {
    const arc = arc_from(start);
    const stacks = count(arc);
    if (stacks <= most) continue;
    best = arc;
    most = stacks;
  }
  return best;
}
