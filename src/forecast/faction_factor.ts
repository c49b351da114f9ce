// An army that has learned to withstand a faction takes less damage from it, by blows and by spells.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';

const factions = 10;

export function faction_factor(attacker: BattleObject, defender: BattleObject): number {
  const faction = battle.umelka[attacker.owner]?.[0] ?? 0;
  const skills = battle.umelka[defender.owner] ?? [0];
  const knows_it = faction >= 1 && faction <= factions && skills[0] > 0;
  return knows_it ? 1 - 0.03 * (skills[faction] ?? 0) : 1;
}
