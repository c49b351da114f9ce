// Before the battle: stacks are chosen on the initiative bar or on the field, and put down or exchanged.
import { operations } from '../../battle/operations.ts';
import { type Cell, covered_cells, same_cell } from '../../battle/rules/cells.ts';
import { loader } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { get_pointer } from '../../engine/draw/pointer.ts';
import { getxa_from } from '../../field/geometry.ts';
import { exchangestek } from '../../turn_order/placement/exchangestek.ts';
import { all_slots } from '../../turn_order/placement/placement_slots.ts';
import { setactivestek } from '../../turn_order/placement/setactivestek.ts';
import { showinsatb } from '../../turn_order/placement/showinsatb.ts';

let pressed = 0; // the slot whose stack is being pressed on the field; 0 none

/** True while the player can place the army, and no answer from the server is awaited. */
export const may_place = (): boolean => !battle.inssubmit && battle.playero > 0 && !loader.loading;

/** Returns the slot whose stack stands on a cell; 0 for none. */
function slot_at(cell: Cell): number {
  const stands_there = (slot: number) => {
    const stack = battle.obj[slot];
    const anchor = { x: battle.stekx[slot], y: battle.steky[slot] };
    return stack?.nownumber > 0 && covered_cells(stack, anchor).some((part) => same_cell(part, cell));
  };
  return all_slots().find(stands_there) ?? 0;
}

function slot_under_pointer(): number {
  get_pointer();
  const place = getxa_from(battle.mousePos.x, battle.mousePos.y);
  return slot_at({ x: Math.ceil(place.x), y: Math.ceil(place.y) });
}

export function press_stack(): void {
  pressed = slot_under_pointer();
}

export function let_stack_go(): void {
  pressed = 0;
}

/** Starts to drag the pressed stack as soon as the pointer leaves it. Until then the press may be a click. */
export function drag_pressed_stack(): void {
  if (!pressed || battle.press_is_used || slot_under_pointer() === pressed) return;
  setactivestek(pressed);
  battle.dragingstek = true;
  let_stack_go();
}

/** Puts the dragged stack down on the field, or exchanges it with the stack of another slot on the bar. */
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

/** Puts the chosen stack down, or chooses the clicked one. False when the click does neither. */
export function click_placement(cell: Cell): boolean {
  if (put_down()) return true;
  const slot = slot_at(cell);
  if (!slot) return false;
  if (battle.ctrldown) operations.show_any_info?.(slot);
  else setactivestek(slot);
  return true;
}
