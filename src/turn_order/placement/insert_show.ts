// Marks on the field where the viewer may place the army.
import type { BattleObject } from '../../battle/battle_object.ts';
import { like_cre_event, like_uniguild } from '../../battle/rules/battle_types.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { playable_cells, setmap } from '../../battle/rules/cell_maps.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { isperk } from '../../battle/rules/isperk.ts';
import { battle } from '../../battle/state.ts';
import { wall_kind } from '../../field/ground/wall_shapes.ts';
import { mark_object } from '../occupancy.ts';
import { createpole2 } from '../zone_shades.ts';
import { all_slots } from './placement_slots.ts';
import { light_chosen_stack } from './setactivestek.ts';
import { showinsatb } from './showinsatb.ts';
import { start_zone } from './start_zone.ts';

const tactics = 12; // a perk

/** Shades the zone and shows the army. */
export function insert_show(): void {
  mark_start_zone();
  createpole2(0);
  showinsatb();
  if (!battle.inssubmit) light_chosen_stack();
}

export function mark_start_zone(): void {
  const { btype, winter, defxn, defyn, playero, yourside, camp_mirror, fullinsert, walls } = battle;
  const is_in_zone = start_zone({
    ...{ btype, winter, columns: defxn - 2, rows: defyn, camp_mirror, fullinsert },
    ...{ army: playero, armies: yourside || 1, tactics: isperk(0, tactics, playero) },
    is_built_up: (x, y) => walls[x][y] === wall_kind.obstacle,
  });
  for (const [x, y] of playable_cells()) {
    setmap(x, y, playero && is_in_zone(x, y) ? cell_code.zone : cell_code.free);
  }
  setotherobjs();
}

/** Closes the cells of everything that can't be placed with the army. */
export function setotherobjs(): void {
  for (const number of battle.obj_array) {
    if (is_in_the_way(battle.obj[number])) mark_object(battle.obj[number], cell_code.other);
  }
}

function is_in_the_way(object: BattleObject): boolean {
  const { btypeold } = battle;
  const is_fixed =
    has_effect(object, 'BLD') &&
    (!has_effect(object, 'BUI') || like_uniguild(btypeold) || like_cre_event(btypeold));
  const { owner, traits } = object;
  return owner !== battle.playero || Boolean(traits.building) || is_fixed || has_its_place(object);
}

/**
 * Returns true for a stack of the viewer's army that has no slot, such as an ally in a campaign: it stays where it is.
 * Objects without creatures, such as a castle's moat, leave their cells free in the battle, too.
 */
const has_its_place = ({ obj_index, nownumber, traits }: BattleObject): boolean =>
  nownumber > 0 && !traits.hero && !all_slots().includes(obj_index);
