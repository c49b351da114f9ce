// Checks whether castle walls or stones stand in the line of fire between two cells.
import { _PVP_DIAGONAL_EVENT } from '../battle/rules/battle_type_names.ts';
import { object_at } from '../battle/rules/cell_maps.ts';
import { battle } from '../battle/state.ts';
import { wall_kind } from '../field/ground/wall_shapes.ts';

/**
 * Yields the cells that a line passes after its first one: one for each column or one for each row, whichever the line
 * crosses more of.
 */
export function* line_cells(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
): Generator<[x: number, y: number]> {
  const dx = x2 - x1;
  const dy = y2 - y1;
  const steps = Math.max(Math.abs(dx), Math.abs(dy));
  for (let step = 1; step <= steps; step++) {
    const part = step / steps;
    yield [x1 + Math.round(part * dx), y1 + Math.round(part * dy)];
  }
}

function is_blocked(line: Iterable<[number, number]>, blocks: (x: number, y: number) => boolean): boolean {
  for (const [x, y] of line) if (blocks(x, y)) return true;
  return false;
}

export const checkwall = (x1: number, y1: number, x2: number, y2: number): boolean =>
  is_blocked(line_cells(x1, y1, x2, y2), (x, y) => battle.walls[x]?.[y] === wall_kind.castle);

/**
 * Returns true when a stone blocks the shots of shooter `i`. Only stones further right than the shooter do so, except
 * in battles where the armies meet across the diagonal. The hover calls this again and again, so the last answer is
 * kept.
 */
export function checkwall2(x1: number, y1: number, x2: number, y2: number, i: number): boolean {
  const question = `${[x1, y1, x2, y2, i, battle.lastturn].join('.')}.`;
  if (question !== battle.checkwall_cachevalue) {
    const first_column = battle.btype === _PVP_DIAGONAL_EVENT ? -Infinity : battle.obj[i].x + 1;
    battle.checkwall_cache = is_blocked(line_cells(x1, y1, x2, y2), (x, y) => {
      const object = object_at(x, y);
      return Boolean(object?.traits.stone) && object!.traits.crystal !== 1 && object!.x >= first_column;
    });
    battle.checkwall_cachevalue = question;
  }
  return battle.checkwall_cache;
}
