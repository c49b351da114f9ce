// Forecasts one attack and adds it to the totals that the damage sign shows. The hover first sets the four totals to 0,
// then forecasts all further targets, and the main target last.
import { battle } from '../battle/state.ts';
import { type BlowForecast, forecast_blow } from './blow/forecast_blow.ts';

export function attackmonster(...attack: Parameters<typeof forecast_blow>): void {
  add_forecast(forecast_blow(...attack));
}

/** Adds one attack to the totals. A stack that can't be struck has no forecast and adds nothing. */
export function add_forecast(forecast: BlowForecast | undefined): void {
  if (!forecast) return;
  const { damage, kills } = forecast;
  [battle.PhysicalDamage, battle.PhysicalDamage2] = damage;
  [battle.Uronkills, battle.Uronkills2] = kills;
  battle.tPhysicalDamage += damage[0];
  battle.tPhysicalDamage2 += damage[1];
  battle.tUronkills += kills[0];
  battle.tUronkills2 += kills[1];
}

export function clear_forecast(): void {
  battle.tPhysicalDamage = battle.tPhysicalDamage2 = 0;
  battle.tUronkills = battle.tUronkills2 = 0;
}
