// The buttons that merge and split stacks before a battle. The initiative bar has a pair of them for each slot.
import { operations } from '../operations.ts';
import { battle } from '../state.ts';
import { is_visible_element } from './page_elements.ts';

/** The slot stands behind "atb_combine" and "atb_separat" in the id of the button. */
const slot_of = (event: Event) => Number((event.currentTarget as HTMLElement).id.slice('atb_combine'.length));

export function atb_combine_onRelease(event: Event) {
  if (!is_visible_element('win_SeparateArmy')) operations.combine_army?.(slot_of(event));
}

export const atb_separat_onRelease = (event: Event) => split(slot_of(event));

export const separate_button_onRelease = () => split(battle.activestek);

function split(slot: number) {
  battle.put_stek = battle.freestek;
  operations.prepare_separate?.(slot, 0);
}
