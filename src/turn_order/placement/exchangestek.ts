// Moves stacks between the slots of the initiative bar, and back to it from the field.
import { KeyisDown, key } from '../../battle/page/key_state.ts';
import { hide_button } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { empty_slot, is_filled, off_field, read_slot, write_slot } from './placement_slots.ts';
import { setactivestek, unlight_chosen_stack } from './setactivestek.ts';
import { showinsatb } from './showinsatb.ts';

/**
 * Drops the stack of one slot on another slot. Stacks of the same creature join. Others change places and have to be
 * placed anew.
 */
export function exchangestek(slot: number, other: number): void {
  const from = read_slot(slot);
  const to = read_slot(other);
  const is_same = from.id === to.id;
  if (slot === other || !is_filled(from)) return;
  if (KeyisDown(key.shift) && (is_same || !to.id)) return;
  if (is_same) {
    write_slot(other, { count: to.count + from.count });
    write_slot(slot, empty_slot);
  } else {
    write_slot(slot, { ...to, x: off_field });
    write_slot(other, { ...from, x: off_field });
  }
  setactivestek(other);
}

/** Joins a stack to another of its kind. If there is none, the stack goes back to the bar. */
export function combine_army(slot: number): void {
  setactivestek(slot);
  if (battle.put_stek) exchangestek(slot, battle.put_stek);
  else {
    write_slot(slot, { x: off_field });
    unlight_chosen_stack();
    showinsatb();
    battle.cancel_was = true; // forget the last tap: the next one may put the stack back there
  }
  hide_button('backarmy_button');
}
