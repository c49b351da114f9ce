// Decides from which side a stack strikes. The defender's cell is divided like a small map of the places around it, and
// the part under the pointer selects the place. Pointing at the left edge, for example, strikes from the left.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, covered_cells, same_cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import type { FieldPlace } from '../../field/geometry.ts';

export interface Strike {
  target: Cell; // the cell of the defender that is struck
  from: Cell; // where the attacker's anchor stands then
  angle: number; // of the sword, degrees: 0 right, 90 down
}

/** Returns the anchors from which a cell can be struck. Stacks of two cells count as if they had one. */
const anchors_around = ({ big }: BattleObject, { x, y }: Cell): Cell[] => {
  const reach = big ? 2 : 1;
  return cells_between(x - reach, y - reach, x + 1, y + 1);
};

export const can_be_struck_from = (attacker: BattleObject, defender: BattleObject, anchor: Cell): boolean =>
  covered_cells(defender).some((target) =>
    anchors_around(attacker, target).some((from) => same_cell(from, anchor)),
  );

/**
 * `place` is the pointer's fractional place on the field. With `only_from` the attacker strikes from there or not at
 * all. Returns undefined when no place beside the defender is in reach.
 */
export function choose_strike(
  attacker: BattleObject,
  defender: BattleObject,
  place: FieldPlace,
  only_from?: Cell,
): Strike | undefined {
  let best: Strike | undefined;
  let best_distance = Number.POSITIVE_INFINITY;
  for (const target of covered_cells(defender)) {
    for (const from of anchors_around(attacker, target)) {
      if (!(battle.wmap_a[cell_index(from.x, from.y)] >= 0)) continue;
      if (only_from && !same_cell(from, only_from)) continue;
      const point = place_in_cell(attacker, target, from);
      const distance = (target.x - 1 + point.x - place.x) ** 2 + (target.y - 1 + point.y - place.y) ** 2;
      if (distance >= best_distance) continue;
      best = { target, from, angle: angle_from_middle(point) };
      best_distance = distance;
    }
  }
  return best;
}

/** Returns the point within the defender's cell, 0 to 1, that stands for an anchor around it. */
function place_in_cell({ big }: BattleObject, target: Cell, from: Cell): FieldPlace {
  const further = big ? 1 : 0;
  const share = (offset: number) => (offset + 1 + further + 0.5) / (3 + further);
  return { x: share(from.x - target.x), y: share(from.y - target.y) };
}

/** Returns the angle in degrees, from -90 to 270. */
function angle_from_middle({ x, y }: FieldPlace): number {
  const dx = 0.5 - x;
  const dy = 0.5 - y;
  return (Math.atan(dy / dx) * 180) / Math.PI + (dx >= 0 ? 180 : 0);
}
