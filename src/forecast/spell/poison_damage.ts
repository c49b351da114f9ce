// The damage of decay spells to one stack. Decay is not a true element: nothing resists it except absolute purity.
import { last_hero } from '../../battle/rules/army_heroes.ts';
import { raised_by } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';

export const decay = 'decay';

export function poison_damage(attacker: number, defender: number, eff: number): number {
  const { traits, owner } = battle.obj[defender];
  const hera = last_hero(battle.obj[attacker].owner);
  if (traits.absolutepurity) return 0;
  let damage = traits.building ? eff * 0.05 : eff;
  if (hera) {
    damage = Math.round(damage * raised_by(hera, '_ee'));
    damage = Math.round(damage * raised_by(hera, 'bna'));
    damage = Math.round(damage / raised_by(last_hero(owner), 'bnd'));
    if (traits.vulnerabletoshadowmagic) damage *= 1.25;
  }
  return Math.round(damage);
}
