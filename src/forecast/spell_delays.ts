// Spells of masters of ice and of storms delay the stacks that they hit. The initiative bar shows by how much.
import type { BattleObject } from '../battle/battle_object.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import { _PERK_MASTER_OF_ICE, _PERK_MASTER_OF_STORMS } from '../battle/rules/perks.ts';
import { setn_temp_magic } from './temp_magic.ts';

const whole_turn = 100; // initiative units
const usual_delay = 30; // for heroes: in percent (storms) or initiative units (ice)

export const delays_its_target = (caster: BattleObject, spell: string): boolean =>
  delays_by_ice(caster, spell) || delays_by_storm(caster, spell);

export function preview_delay(caster: BattleObject, defender: BattleObject, spell: string): void {
  const { master_of_storms, master_of_ice } = caster.traits;
  if (delays_by_storm(caster, spell)) {
    const left = whole_turn - defender.nowinit + caster.nowinit;
    defender.reset_init = Math.floor((left * (master_of_storms || usual_delay)) / 100);
  }
  if (delays_by_ice(caster, spell)) {
    setn_temp_magic(defender.obj_index, 'cld', master_of_ice || usual_delay);
  }
}

const is_master = ({ traits, owner }: BattleObject, ability: string, perk: number): boolean =>
  Boolean(traits[ability] || (traits.hero && pu_isperk(owner, perk)));

const delays_by_ice = (caster: BattleObject, spell: string): boolean =>
  ['circle_of_winter', 'icebolt'].includes(spell) && is_master(caster, 'master_of_ice', _PERK_MASTER_OF_ICE);

const delays_by_storm = (caster: BattleObject, spell: string): boolean =>
  caster.spells[spell]?.elem === 'air' && is_master(caster, 'master_of_storms', _PERK_MASTER_OF_STORMS);
