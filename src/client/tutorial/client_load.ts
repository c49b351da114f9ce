// The steps that a new player goes through: two tutorial battles, then the registration.
import { show_registration } from '../registration/open_registration.ts';
import { load_first_battle, request_second_battle } from './tutorial_battles.ts';

/** Starts a step. `value` is the faction that the player has chosen for the second battle, "regwar2". */
export function client_load(tip: 'regwar' | 'regwar2' | 'register', value = 1) {
  if (tip === 'regwar') void load_first_battle();
  else if (tip === 'regwar2') request_second_battle(value);
  else show_registration();
}
