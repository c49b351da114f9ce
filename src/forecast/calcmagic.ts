// Forecasts the spell that the player is aiming: the sign beside the pointer shows its damage, and the initiative bar
// shows which stacks it delays.
import { battle } from '../battle/state.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { kills_of } from './losses.ts';
import { showuron } from './showuron.ts';
import { hits_of_spell } from './spell/hits_of_spell.ts';
import { decay } from './spell/poison_damage.ts';
import { can_be_hit, spell_damage } from './spell/spell_damage.ts';
import { delays_its_target, preview_delay } from './spell_delays.ts';

/**
 * Shows the forecast when the acting stack `i` aims `magicuse` at a cell. Spells whose damage can't be forecast show no
 * sign.
 */
export function calcmagic(i: number, xr: number, yr: number, magicuse: string): void {
  battle.Totalmagicdamage = battle.Totalmagickills = 0;
  const hits = hits_of_spell(i, xr, yr, magicuse, battle.magicpower);
  if (!hits) return;
  for (const { defender, eff, element, iname } of hits) {
    attackmagic(i, defender.obj_index, eff, element, iname);
    preview_delay(battle.obj[i], defender, magicuse);
  }
  if (delays_its_target(battle.obj[i], magicuse)) showatb();
  showuron(1);
}

/** Adds the damage and the kills of a spell on one defender to the totals. */
export function attackmagic(
  attacker: number,
  defender: number,
  eff: number,
  element: string,
  iname: string,
): void {
  const target = battle.obj[defender];
  if (!target || !can_be_hit(battle.obj[attacker], target)) return;
  const damage = spell_damage(attacker, defender, eff, element, iname);
  battle.Totalmagicdamage += damage;
  battle.Totalmagickills += kills_of(target, damage);
}

export const calcpoison = (i: number, j: number, eff: number): void =>
  attackmagic(i, j, eff, decay, 'poison');
