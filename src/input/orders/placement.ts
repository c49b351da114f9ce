// Before the battle: stacks are chosen on the initiative bar or on the field, and put down or exchanged.
import { operations } from '../../battle/operations.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { light_footprint } from '../marks/outlines.ts';
import { type Cell, footprint_at, same_cell } from '../targets/cells.ts';

const square = { big: 1, bigx: 0, bigy: 0 };

const last_slot = () => Math.max(7, battle.stackcount);

/** Chooses the stack of a slot; 0 none. An empty slot takes part of the chosen stack. */
export function setactivestek(slot: number): void {
  if (battle.lastshadstek !== -1) light_footprint(square, battle.lastshadstek, false);
  battle.lastshadstek = -1;
  hide_button('backarmy_button');
  const { stekx, steky, steknumber, activestek } = battle;
  const stack = battle.obj[slot];
  if (stack?.nownumber > 0 && steknumber[slot] > 0) {
    battle.activestek = slot;
    operations.showinsatb?.();
    if (stekx[slot] > 0) {
      battle.lastshadstek = cell_index(stekx[slot], steky[slot]);
      light_footprint(stack, battle.lastshadstek, true);
    }
    battle.put_stek = slot_with_same_creature(slot);
    if (battle.put_stek || stekx[slot] > 0) show_button('backarmy_button');
  } else if (activestek > 0 && steknumber[activestek] > 1 && slot > 0) {
    battle.put_stek = slot;
    operations.prepare_separate?.(activestek, 0);
    return;
  } else battle.activestek = 0;
  const can_split = steknumber[battle.activestek] > 1 && battle.freestek > 0;
  if (can_split) show_button('separate_button');
  else hide_button('separate_button');
  battle.movemouse = true;
}

function slot_with_same_creature(slot: number): number {
  const { stackcount, stekid, steknumber } = battle;
  for (let other = 1; other <= stackcount; other++) {
    if (other !== slot && steknumber[other] > 0 && stekid[other] === stekid[slot]) return other;
  }
  return 0;
}

/** A dragged stack is put down on the field, or on another slot of the bar. */
export function end_stack_drag(slot: number): void {
  battle.dragingstek = false;
  if (slot > 0 && !battle.zoomed) operations.exchangestek?.(battle.activestek, slot);
  else if (!put_down()) operations.showinsatb?.();
}

/** Moves the chosen stack to the place that the hover has found. */
function put_down(): boolean {
  const { activestek, setstekx: x, setsteky: y } = battle;
  if (activestek <= 0 || x <= 0 || y <= 0) return false;
  battle.stekx[activestek] = x;
  battle.steky[activestek] = y;
  Object.assign(battle.obj[activestek], { x, y });
  operations.showinsatb?.();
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
    if (!footprint_at(stack, anchor).some((part) => same_cell(part, cell))) continue;
    if (battle.ctrldown) operations.show_any_info?.(slot);
    else setactivestek(slot);
    return true;
  }
  return false;
}
