// The buttons that merge and split stacks before a battle. The initiative bar has a pair of them for each slot.
import { is_visible_element } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { combine_army } from './exchangestek.ts';
import { prepare_separate } from './split_window.ts';

/** Reads the slot from the button's id, where it follows "atb_combine" or "atb_separat". */
const slot_of = (event: Event) => Number((event.currentTarget as HTMLElement).id.slice('atb_combine'.length));

export function atb_combine_onRelease(event: Event): void {
  if (!is_visible_element('win_SeparateArmy')) combine(slot_of(event));
}

export const atb_separat_onRelease = (event: Event): void => split(slot_of(event));

export const separate_button_onRelease = (): void => split(battle.activestek);

export const backarmy_button_onRelease = (): void => combine(battle.activestek);

// Once the placement is on its way to the server, the army must stay as it has been sent

function combine(slot: number): void {
  if (!battle.placement_out) combine_army(slot);
}

function split(slot: number): void {
  if (battle.placement_out) return;
  battle.put_stek = battle.freestek;
  prepare_separate(slot);
}
