// The button that places the whole army at once: each press tries the server's presets until one fits.
import { _TRAVEL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { like_cre_event, like_naim_event } from '../../battle/rules/battle_types.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { army_slots, empty_slot, is_filled, read_slot, type Slot, write_slot } from './placement_slots.ts';
import { lay_out_by_creature, lay_out_by_level, type PlacementField, type Stack } from './preset_layout.ts';
import { setactivestek } from './setactivestek.ts';
import { own_rows } from './start_zone.ts';

export function make_ins_but(): void {
  if (battle.inserted || battle.inssubmit) return;
  for (let tries = 0; tries < battle.randinsc; tries++) {
    const preset = battle.randins[battle.randinscur];
    battle.randinscur = (battle.randinscur % battle.randinsc) + 1;
    if (useinsertion(preset)) return;
  }
}

/** Places the army by a preset. Returns false when the preset doesn't fit. */
export function useinsertion(preset: string): boolean {
  const { btype, playero, yourside, defyn } = battle;
  if (like_cre_event(btype) || like_naim_event(btype) || btype === _TRAVEL_EVENT) {
    return useinsertion_cre(preset);
  }
  const rows = own_rows({ army: playero, armies: yourside || 1, rows: defyn });
  return take(lay_out_by_level(preset, army('level'), placement_field(), rows));
}

export function useinsertion_cre(preset: string): boolean {
  const mirror = battle.camp_mirror ? battle.defxn - 1 : undefined;
  return take(lay_out_by_creature(preset, army('id'), placement_field(), mirror));
}

const army = (kind: 'level' | 'id'): Stack[] =>
  army_slots()
    .filter((slot) => battle.obj[slot] && is_filled(read_slot(slot)))
    .map((slot) => {
      const { id, big, [kind]: its_kind } = battle.obj[slot];
      return { kind: its_kind, id, count: read_slot(slot).count, big };
    });

const placement_field = (): PlacementField => ({
  stackcount: battle.stackcount,
  is_blocked: (x, y) => getmap(x, y) === cell_code.other,
});

function take(slots: Slot[] | undefined): boolean {
  if (!slots) return false;
  for (const slot of army_slots()) write_slot(slot, slots[slot - 1] ?? empty_slot);
  setactivestek(0);
  return true;
}
