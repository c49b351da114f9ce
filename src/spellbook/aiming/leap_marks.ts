// Marks the cells on which a leap can land: free ones beside an enemy.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { cell_index, object_at, playable_cells, setmap } from '../../battle/rules/cell_maps.ts';
import { covered_cells, field_distance, is_playable } from '../../battle/rules/cells.ts';
import { is_taken } from '../../battle/rules/revival.ts';
import { reach_of } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { line_cells } from '../../forecast/line_of_fire.ts';
import { clearpole, createpole2 } from '../../turn_order/zone_shades.ts';

const shortest_leap = 2; // cells

export function showleap(): void {
  const leaper = battle.obj[battle.activeobj];
  const { x: from_x, y: from_y, traits } = leaper;
  const range = reach_of(leaper, 2);
  const side = getside(leaper);
  const needs_free_line = Boolean(traits.leap6 || traits.crashingleap);
  const goodleap = needs_free_line ? getleap6(battle.activeobj, range) : undefined;
  for (const [x, y, cell] of playable_cells()) {
    const way = field_distance(x - from_x, y - from_y);
    const can_land =
      way >= shortest_leap &&
      way <= range &&
      (!goodleap || goodleap.has(cell)) &&
      covered_cells(leaper, { x, y }).every((part) => is_playable(part) && !is_taken(part)) &&
      stands_beside(x, y, (enemy) => enemy.side !== side);
    if (!can_land) {
      battle.wmap_a[cell] = -1;
      if (battle.map[cell] === cell_code.zone) setmap(x, y, cell_code.free);
    } else {
      // A large stack may cover the cell in its move zone and yet not be able to stand there with its anchor
      battle.wmap_a[cell] = Math.max(0, battle.wmap_a[cell]);
      setmap(x, y, cell_code.zone);
    }
  }
  clearpole();
  createpole2(0);
}

/** Returns the cells that a long leap of stack `i` can reach with nothing in the way. */
export function getleap6(i: number, spd: number): Set<number> {
  const leaper = battle.obj[i];
  const side = getside(leaper);
  const is_in_the_way = ([x, y]: [number, number]): boolean => {
    const object = battle.mapobj[cell_index(x, y)];
    return Boolean(object) && object !== i;
  };
  const cells = playable_cells().filter(([x, y, cell]) => {
    const way = field_distance(x - leaper.x, y - leaper.y);
    if (battle.mapobj[cell] || way < shortest_leap || way > spd) return false;
    const has_target = stands_beside(x, y, (enemy) => getside(enemy) !== side);
    return has_target && ![...line_cells(x, y, leaper.x, leaper.y)].some(is_in_the_way);
  });
  return new Set(cells.map(([, , cell]) => cell));
}

/** Returns true when an enemy covers the cell or one of its eight neighbours. */
function stands_beside(x: number, y: number, is_enemy: (object: BattleObject) => boolean): boolean {
  for (let column = x - 1; column <= x + 1; column++) {
    for (let row = y - 1; row <= y + 1; row++) {
      const object = object_at(column, row);
      if (object && !object.traits.hero && !object.traits.rock && is_enemy(object)) return true;
    }
  }
  return false;
}
