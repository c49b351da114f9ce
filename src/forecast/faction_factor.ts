// An army can learn to resist a faction. It then takes less damage from that faction's blows and spells.
import type { BattleObject } from '../battle/battle_object.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { monster_race } from '../battle/rules/monster_race.ts';
import { battle } from '../battle/state.ts';

const factions = 10;

/** Returns the damage factor that follows from the faction of the attacker's army. */
export function faction_factor(attacker: BattleObject, defender: BattleObject): number {
  const faction = battle.umelka[attacker.owner]?.[0] ?? 0;
  const skills = battle.umelka[defender.owner] ?? [0];
  const knows_it = faction >= 1 && faction <= factions && skills[0] > 0;
  return knows_it ? 1 - 0.03 * (skills[faction] ?? 0) : 1;
}

/** Returns true when a hero protects its army from the faction of this creature. */
export const resists_race = (hero: BattleObject | undefined, { id }: BattleObject): boolean =>
  hero !== undefined && (effect_value(hero, 'rcd') ?? -1) === monster_race[id];
