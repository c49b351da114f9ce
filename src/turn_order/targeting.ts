// The targeting mode `magicuse`: the spell or ability that the next click on the field uses, '' for none.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { showatb } from './bar/showatb.ts';
import { hidepole } from './zone_shades.ts';

/** Ends the mode, and takes its preview off the initiative bar. */
export function reset_magicuse(): void {
  if (battle.magicuse) {
    operations.reset_temp_magic?.();
    showatb();
  }
  battle.magicuse = '';
}

/** Ends all aiming and carrying, because the turn has passed or the player has changed his mind. */
export function leave_targeting(): void {
  if (battle.magicuse === 'teleport') hidepole();
  if (battle.magicuse) operations.end_light?.();
  reset_magicuse();
  battle.carryo = 0;
  battle.magicpower = false;
}
