// Forecasts the spell in aim: the sign beside the pointer tells its damage, and the initiative bar whom it delays.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { kills_of } from './losses.ts';
import { showuron } from './showuron.ts';
import { forecast_spell } from './spell/forecast_spell.ts';
import { delays_its_target, preview_delay } from './spell_delays.ts';

/** The acting stack `i` aims `magicuse` at a cell. A spell whose damage nobody can tell shows no sign. */
export function calcmagic(i: number, xr: number, yr: number, magicuse: string): void {
  battle.Totalmagicdamage = battle.Totalmagickills = 0;
  const hits = forecast_spell(i, xr, yr, magicuse, battle.magicpower);
  if (!hits) return;
  const caster = battle.obj[i];
  for (const { defender, damage } of hits) {
    battle.Totalmagicdamage += damage;
    battle.Totalmagickills += kills_of(defender, damage);
    preview_delay(caster, defender, magicuse);
  }
  if (delays_its_target(caster, magicuse)) operations.showatb?.();
  showuron(1);
}
