// Makes the state of a new battle, applies the start parameters, and derives what depends on them.
import { make_cell_maps } from '../rules/cell_maps.ts';
import { battle, make_battle_values } from '../state.ts';
import { set_params } from './start_parameters.ts';

/** With an empty string, makes the state of a battle whose start parameters aren't known yet. */
export function init_combat_data(params: string) {
  make_battle_values();
  if (params) set_params(params);
  battle.no_rocks = battle.gtype === 141 ? 1 : 0;
  battle.pole_top = (battle.pole_top_def * 12) / (battle.defxn - 2);
  make_cell_maps();
}
