// Splits a stack as the player has chosen in the window.
import { hide_button } from '../../battle/page/page_elements.ts';
import { show_ins_buttons } from '../../battle/page/placement_controls.ts';
import { battle } from '../../battle/state.ts';
import { empty_slot, off_field, read_slot, write_slot } from './placement_slots.ts';
import { setactivestek } from './setactivestek.ts';
import { split } from './split_window.ts';

export function separaty_apply(): void {
  const { from, to, stay, go } = split;
  battle.stekcount[from] = stay;
  battle.stekcount[to] = go;
  const stack = read_slot(from);
  // A stack that goes as a whole keeps its place
  const x = stay ? off_field : stack.x;
  write_slot(to, go ? { ...stack, x, count: go } : empty_slot);
  write_slot(from, stay ? { count: stay } : empty_slot);
  setactivestek(stay ? battle.activestek : to);
}

export function separate_army_apply(): void {
  hide_button('win_SeparateArmy');
  separaty_apply();
  show_ins_buttons();
}

export function separate_army_cancel(): void {
  hide_button('win_SeparateArmy');
  setactivestek(battle.activestek);
  show_ins_buttons();
}
