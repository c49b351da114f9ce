// Forecasts the spell in aim: the sign beside the pointer tells its damage, and the initiative bar whom it delays.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import { _PERK_MASTER_OF_ICE, _PERK_MASTER_OF_STORMS } from '../battle/rules/perks.ts';
import { battle } from '../battle/state.ts';
import { forecast_spell } from './forecast_spell.ts';
import { kills_of } from './losses.ts';
import { showuron } from './showuron.ts';
import { setn_temp_magic } from './temp_magic.ts';

/** `magicuse` is aimed at a cell by the acting stack `i`. A spell whose damage nobody can tell shows no sign. */
export function calcmagic(i: number, xr: number, yr: number, magicuse: string): void {
  battle.Totalmagicdamage = battle.Totalmagickills = 0;
  const hits = forecast_spell(i, xr, yr, magicuse, battle.magicpower);
  if (!hits) return;
  const caster = battle.obj[i];
  for (const { defender, damage } of hits) {
    battle.Totalmagicdamage += damage;
    battle.Totalmagickills += kills_of(defender, damage);
    if (delays_by_storm(caster, magicuse)) push_back(caster, defender);
    if (delays_by_ice(caster, magicuse)) {
      setn_temp_magic(defender.obj_index, 'cld', caster.traits.master_of_ice || 30);
    }
  }
  if (delays_its_target(caster, magicuse)) operations.showatb?.();
  showuron(1);
}

/** Masters of ice and of storms throw back whom their spells hit. */
export const delays_its_target = (caster: BattleObject, spell: string): boolean =>
  delays_by_ice(caster, spell) || delays_by_storm(caster, spell);

const is_master = ({ traits, owner }: BattleObject, ability: string, perk: number): boolean =>
  Boolean(traits[ability] || (traits.hero && pu_isperk(owner, perk)));

const delays_by_ice = (caster: BattleObject, spell: string): boolean =>
  ['circle_of_winter', 'icebolt'].includes(spell) && is_master(caster, 'master_of_ice', _PERK_MASTER_OF_ICE);

const delays_by_storm = (caster: BattleObject, spell: string): boolean =>
  caster.spells[spell]?.elem === 'air' && is_master(caster, 'master_of_storms', _PERK_MASTER_OF_STORMS);

/** By a part of what is left of its turn. */
function push_back(caster: BattleObject, defender: BattleObject): void {
  const part = (caster.traits.master_of_storms || 30) / 100;
  defender.reset_init = Math.floor((100 - defender.nowinit + caster.nowinit) * part);
}
