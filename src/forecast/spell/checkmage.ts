// The spells of a mage army's hero are stronger against the game's armies.
import { has_mage_bonus, is_naim_guild, is_survival } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';

const mages = 3; // faction

/** What the bonus is divided by: spells that reach several stacks gain less. */
const divisors: Record<string, number> = {
  fireball: 4.5,
  firewall: 1.5,
  meteor: 2,
  circle_of_winter: 4,
  stonespikes: 2.5,
};

export function checkmage(owner: number, mname: string): number {
  const skills = battle.umelka[owner] ?? [];
  if (skills[0] !== mages || !has_mage_bonus(battle.btype) || mname === 'stormcaller') return 1;
  if (mname === 'firewall' && is_survival(battle.btype)) return 1;
  return 1 + (skills[mages] ?? 0) / 2 / (divisors[mname] ?? 1);
}

const plain_hunt = 13; // battle type

/** Returns true for the armies against which this bonus counts. */
export const meets_mage_bonus = (owner: number): boolean =>
  owner === 2 && (is_naim_guild(battle.btype) || (battle.plid2 === -2 && battle.btype !== plain_hunt));
