// Before the battle: stacks are chosen on the initiative bar or on the field, and put down or exchanged.
import { operations } from '../../battle/operations.ts';
import { type Cell, covered_cells, same_cell } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { exchangestek } from '../../turn_order/placement/exchangestek.ts';
import { setactivestek } from '../../turn_order/placement/setactivestek.ts';
import { showinsatb } from '../../turn_order/placement/showinsatb.ts';

const last_slot = () => Math.max(7, battle.stackcount);

/** A dragged stack is put down on the field, or on another slot of the bar. */
export function end_stack_drag(slot: number): void {
  battle.dragingstek = false;
  if (slot > 0 && !battle.zoomed) exchangestek(battle.activestek, slot);
  else if (!put_down()) showinsatb();
}

/** Moves the chosen stack to the place that the hover has found. */
function put_down(): boolean {
  const { activestek, setstekx: x, setsteky: y } = battle;
  if (activestek <= 0 || x <= 0 || y <= 0) return false;
  battle.stekx[activestek] = x;
  battle.steky[activestek] = y;
  setactivestek(activestek);
  return true;
}

/** A click puts the chosen stack down, or chooses the one that it hits. False when it does neither. */
export function click_placement(cell: Cell): boolean {
  if (put_down()) return true;
  for (let slot = 1; slot <= last_slot(); slot++) {
    const stack = battle.obj[slot];
    if (!(stack?.nownumber > 0)) continue;
    const anchor = { x: battle.stekx[slot], y: battle.steky[slot] };
    if (!covered_cells(stack, anchor).some((part) => same_cell(part, cell))) continue;
    if (battle.ctrldown) operations.show_any_info?.(slot);
    else setactivestek(slot);
    return true;
  }
  return false;
}
