// Shows the army before the battle: its slots on the initiative bar, and on the field the stacks that have their place.
import { battle } from '../../battle/state.ts';
import { set_obj_data } from '../../battle_objects/set_obj_data.ts';
import { set_warning_text } from '../../field/status_texts.ts';
import { atb_scale } from '../bar/atb_scale.ts';
import { set_atb } from '../bar/bar_nodes.ts';
import { cell_content, empty_cell } from '../bar/cell_content.ts';
import { show_atb_buttons } from '../bar/page_buttons.ts';
import { fill_bar } from '../bar/showatb.ts';
import {
  all_slots,
  army_slots,
  filled_slots,
  is_filled,
  is_on_field,
  read_slot,
  type Slot,
} from './placement_slots.ts';
import { showsteki } from './showsteki.ts';

export function showinsatb(): void {
  if (!battle.setted_atb) set_atb();
  if (!battle.playero || battle.inssubmit) return;
  battle.freestek = army_slots().find((slot) => read_slot(slot).count <= 0) ?? 0;
  for (const slot of all_slots()) refresh_object(slot);
  fill_bar(
    army_slots().map(slot_content),
    army_slots().map((slot) => slot === battle.activestek),
  );
  atb_scale();
  showsteki();
  if (filled_slots().every(is_on_field)) set_warning_text('');
  show_atb_buttons();
}

/** Updates the object of a slot, which may hold another creature than before. */
function refresh_object(slot: number): void {
  const { id, count } = read_slot(slot);
  if (id && battle.obj[slot]?.id !== id) set_obj_data(battle.stekdata[id], slot);
  if (battle.obj[slot]) battle.obj[slot].nownumber = count;
}

function slot_content(slot: number) {
  const stack = read_slot(slot);
  const outline = outline_colour(stack, slot === battle.activestek);
  const object = battle.obj[slot];
  return object && is_filled(stack) ? cell_content(object, outline) : empty_cell(outline);
}

/** Returns the outline colour of the slot's cell on the bar. */
function outline_colour(stack: Slot, is_chosen: boolean): string {
  if (is_chosen) return is_on_field(stack) ? '#ff0000' : '#ffaaaa';
  return is_filled(stack) && !is_on_field(stack) ? '#aaaaaa' : '#000000';
}
