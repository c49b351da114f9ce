// Finds where the acting stack goes after a click on the field. The result is its anchor, the top-left cell. A large
// stack goes to an anchor from which it covers the clicked cell.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { can_stand, getmap } from '../../battle/rules/cell_maps.ts';
import {
  type Cell,
  cells_between,
  covered_cells,
  covers,
  nearest,
  same_cell,
} from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';

/** For these abilities the zone shows where the stack can strike from, not where it can walk. */
const zone_is_for_strike = new Set(['leap', 'leap6', 'incinerate']);

export const may_only_strike = (): boolean => zone_is_for_strike.has(battle.magicuse);

/** `cell` lies in the zone of the acting stack. Returns undefined when the stack can't go there. */
export function find_move_target(active: BattleObject, cell: Cell): Cell | undefined {
  const { hero, warmachine, flyer } = active.traits;
  const asks_first = battle.android && battle.android_submit && !hero && !warmachine;
  if (same_cell(cell, active) && !asks_first) return undefined;
  if (may_only_strike()) return undefined;
  if (!active.big && !active.bigx && !active.bigy) return cell;
  if (can_stand(cell) && !flyer) return cell;
  return active.big ? covering_anchor(active, cell) : anchor_beside(active, cell);
}

function covering_anchor(active: BattleObject, { x, y }: Cell): Cell | undefined {
  const anchor = nearest(cells_between(x - 1, y - 1, x, y).filter(can_stand), { x, y });
  return anchor && same_cell(anchor, active) && !battle.android ? undefined : anchor;
}

/** For stacks of two cells. Only flyers are moved beside the clicked cell; those that walk need to fit right there. */
function anchor_beside(active: BattleObject, { x, y }: Cell): Cell | undefined {
  if (!active.traits.flyer) return undefined;
  const fits = (cell: Cell) =>
    can_stand(cell) &&
    covered_cells(active, cell).every(
      (part) => getmap(part.x, part.y) === cell_code.zone || covers(active, part),
    );
  const anchor = nearest(cells_between(x - 1, y - 1, x + 1, y + 1).filter(fits), { x, y });
  return anchor && same_cell(anchor, active) ? undefined : anchor;
}
