// Chooses the stack that is to be placed. Its cells are lit, and the page offers what else can be done with it.
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { light_footprint } from '../../field/cell_marks.ts';
import { army_slots, is_filled, is_on_field, read_slot } from './placement_slots.ts';
import { showinsatb } from './showinsatb.ts';
import { prepare_separate } from './split_window.ts';

/** Chooses the stack of a slot, or none with 0. For an empty slot, offers to move a part of the chosen stack there. */
export function setactivestek(slot: number): void {
  const stack = read_slot(slot);
  if (slot > 0 && !is_filled(stack) && read_slot(battle.activestek).count > 1) {
    battle.put_stek = slot;
    prepare_separate(battle.activestek);
    return;
  }
  unlight_chosen_stack();
  battle.activestek = is_filled(stack) ? slot : 0;
  battle.setstekx = battle.setsteky = -1; // the place that the hover has found was for the stack chosen before
  showinsatb();
  light_chosen_stack();
  battle.put_stek = battle.activestek ? slot_with_same_creature(slot) : 0;
  show_if('backarmy_button', battle.put_stek > 0 || battle.lastshadstek !== none);
  show_if('separate_button', battle.freestek > 0 && battle.activestek > 0 && stack.count > 1);
  battle.movemouse = true;
}

function slot_with_same_creature(slot: number): number {
  const { id } = read_slot(slot);
  const is_like = (other: number) =>
    other !== slot && is_filled(read_slot(other)) && read_slot(other).id === id;
  return army_slots().find(is_like) ?? 0;
}

const show_if = (id: string, condition: boolean) => (condition ? show_button(id) : hide_button(id));

const none = -1;

/** Lights the cells on which the chosen stack stands. The layout pass calls it again, because it makes them anew. */
export function light_chosen_stack(): void {
  const { activestek, obj } = battle;
  const stack = read_slot(activestek);
  if (!activestek || !is_on_field(stack)) return;
  battle.lastshadstek = cell_index(stack.x, stack.y);
  light_footprint(obj[activestek], battle.lastshadstek, true);
}

/** Puts out the light under the chosen stack. It clears 2 by 2 cells, because the stack may have been of any size. */
export function unlight_chosen_stack(): void {
  if (battle.lastshadstek !== none) light_footprint({ big: 1, bigx: 0, bigy: 0 }, battle.lastshadstek, false);
  battle.lastshadstek = none;
}
