// Forecasts change what the initiative bar shows: each look begins by taking them back.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { isperk } from '../../battle/rules/isperk.ts';
import { battle } from '../../battle/state.ts';

const master_of_ice = 99;
const master_of_storms = 100;

export function end_previews(): void {
  const acting = battle.obj[battle.activeobj];
  if (!acting) return;
  if (acting.was_atb || (battle.magicuse && delays_its_target(acting, battle.magicuse))) {
    operations.reset_temp_magic?.();
    operations.showatb?.();
    acting.was_atb = 0;
  }
}

/** Masters of ice and of storms throw back whom their spells hit. */
function delays_its_target({ obj_index, traits, spells }: BattleObject, spell: string): boolean {
  const is_master = (perk: number, trait: string) =>
    Boolean(traits[trait] || (traits.hero && isperk(obj_index, perk)));
  if (spells[spell]?.elem === 'air' && is_master(master_of_storms, 'master_of_storms')) return true;
  const is_ice = spell === 'circle_of_winter' || spell === 'icebolt';
  return is_ice && is_master(master_of_ice, 'master_of_ice');
}
