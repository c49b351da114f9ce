// Before the battle, shows where the chosen stack would stand.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { cell_index, getmap, setmap } from '../../battle/rules/cell_maps.ts';
import { type Cell, covered_cells, same_cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { light_footprint } from '../../field/cell_marks.ts';
import { mark_start_zone } from '../../turn_order/placement/insert_show.ts';

export function hover_placement(cell: Cell): void {
  if (battle.activestek <= 0) battle.lastshad = 0;
  const index = cell_index(cell.x, cell.y);
  if (index === battle.lastshad) return;
  if (battle.lastshad) light_footprint({ big: 1, bigx: 0, bigy: 0 }, battle.lastshad, false);
  battle.lastshad = index;
  const stack = battle.obj[battle.activestek];
  if (!stack) return;
  const now = { x: battle.stekx[battle.activestek], y: battle.steky[battle.activestek] };
  if (now.x > 0) light_footprint(stack, cell_index(now.x, now.y), true);
  mark_cells();
  const anchor = find_anchor(stack, cell);
  battle.setstekx = battle.setsteky = -1;
  if (!anchor || same_cell(anchor, now)) return;
  battle.setstekx = anchor.x;
  battle.setsteky = anchor.y;
  battle.lastshad = cell_index(anchor.x, anchor.y);
  light_footprint(stack, battle.lastshad, true);
}

/** Marks the viewer's zone, and the cells in it that are already taken. */
function mark_cells(): void {
  mark_start_zone();
  const { stackcount, activestek, stekx, steky, obj } = battle;
  for (let slot = 1; slot <= Math.max(7, stackcount); slot++) {
    if (slot === activestek || !(stekx[slot] > 0)) continue;
    const anchor = { x: stekx[slot], y: steky[slot] };
    const cells = obj[slot] ? covered_cells(obj[slot], anchor) : [anchor];
    for (const { x, y } of cells) setmap(x, y, cell_code.enemy);
  }
}

/** Finds the anchor from which the stack covers the cell. A square stack may do so with any of its four cells. */
function find_anchor(stack: BattleObject, { x, y }: Cell): Cell | undefined {
  const beside = [
    { x: x - 1, y },
    { x, y: y - 1 },
    { x: x - 1, y: y - 1 },
  ];
  const anchors = [{ x, y }, ...(stack.big ? beside : [])];
  return anchors.find((anchor) =>
    covered_cells(stack, anchor).every((cell) => getmap(cell.x, cell.y) === cell_code.zone),
  );
}
