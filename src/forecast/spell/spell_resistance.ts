// Computes what part of a spell gets through to a stack. This depends on the stack's resistances, on the magnetism
// beside it, and on how far the caster's hero pierces the resistances.
import type { BattleObject } from '../../battle/battle_object.ts';
import { lowered_by } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_BONEWARD } from '../../battle/rules/perks.ts';
import { columns_around } from '../../battle/rules/surroundings.ts';
import { getattackimmune } from '../resistance.ts';

/** Effects of a hero that let the spells of its army pierce resistances, by element. */
const piercing: Record<string, string> = { air: '_Ia', cold: '_Iw', fire: '_If', earth: '_Ie' };

/** Returns the share of the spell that gets through. */
export function passing_share(
  caster: BattleObject,
  target: BattleObject,
  hera: BattleObject | undefined,
  element: string,
  iname: string,
): number {
  let share = getattackimmune(caster.obj_index, target.obj_index, element, iname) / 100;
  if (pu_isperk(target.owner, _PERK_BONEWARD)) share *= 0.8;
  if (element !== 'neutral') share *= 1 - magnetism(caster, target) / 100;
  if (target.traits.organicarmor) return share; // nothing pierces it
  const code = piercing[element];
  const resisted = (code ? lowered_by(hera, code) : 1) * lowered_by(hera, 'imd');
  return 1 - (1 - share) * resisted;
}

/**
 * Returns how many percent of a spell magnetism draws away: as many as the largest magnetic friend beside the target
 * has creatures, but at most 100.
 */
function magnetism(caster: BattleObject, target: BattleObject): number {
  const { enchantedarmor, magnetism: is_magnetic } = target.traits;
  if (enchantedarmor && target.nownumber > 0 && caster.side === target.side) return 100;
  if (is_magnetic) return 0;
  // Of each column only the first magnetic friend counts
  const counts = columns_around(target).map(
    (column) => column.find(({ side, traits }) => side === target.side && traits.magnetism)?.nownumber ?? 0,
  );
  return Math.min(100, Math.max(...counts));
}
