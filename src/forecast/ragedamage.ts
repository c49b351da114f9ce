// Blood rage absorbs a part of the damage that a raging stack takes.

import { registered_hero } from '../battle/rules/army_heroes.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import { _PERK_ABSOLUTERAGE, _PERK_SAVE_RAGE } from '../battle/rules/perks.ts';
import { barbarians, has_raging_blood } from '../battle/rules/raging_blood.ts';
import { battle } from '../battle/state.ts';

const steppe_barbarians = 9; // faction; skill in it makes rage absorb more, except in armies of the barbarians

/** Returns what is left of the damage `dam` after the rage points of stack `i` have absorbed their part. */
export function ragedamage(i: number, dam: number): number {
  const stack = battle.obj[i];
  const { nownumber, maxhealth, owner, traits } = stack;
  if (nownumber <= 0) return dam;
  if (has_raging_blood(stack)) traits.ragingblood = 1;
  const points = effect_value(stack, 'rag') ?? 0;
  if (!traits.ragingblood || points <= 0) return dam;

  const saves_rage = pu_isperk(owner, _PERK_SAVE_RAGE) ? 2 : 1;
  const is_absolute = pu_isperk(owner, _PERK_ABSOLUTERAGE) ? 2 : 1;
  const by_points = (((points * maxhealth * nownumber) / 1200) * saves_rage) / is_absolute;
  const by_damage = (dam * absorbed_percent(owner)) / 100;
  return dam - Math.max(0, Math.floor(Math.min(by_points, by_damage)));
}

/** Returns the largest part of a blow that an army's rage absorbs, in percent. */
function absorbed_percent(owner: number): number {
  const skills = battle.umelka[owner] ?? [];
  if (skills[0] === barbarians) return 10 + (skills[barbarians] ?? 0);
  const skill = skills[steppe_barbarians] ?? 0;
  const hero = registered_hero(owner);
  const has_first_class = hero !== undefined && effect_value(hero, 'cls') === 1;
  return has_first_class ? 15 + skill / 2 : 50 + 2 * skill;
}
