// What part of a spell gets through to a stack: its resistances, the magnetism beside it, and what the caster's hero
// makes of them.
import type { BattleObject } from '../../battle/battle_object.ts';
import { lowered_by } from '../../battle/rules/effect_value.ts';
import { pu_isperk } from '../../battle/rules/isperk.ts';
import { _PERK_BONEWARD } from '../../battle/rules/perks.ts';
import { columns_around } from '../../battle/rules/surroundings.ts';
import { getattackimmune } from '../resistance.ts';

/** Effects of a hero by which the spells of its army pass resistances. */
const piercing: Record<string, string> = { air: '_Ia', cold: '_Iw', fire: '_If', earth: '_Ie' };

/** The factor that is left. */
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

/** How many percent are drawn away: as many as the magnetic friends beside the target have creatures. */
function magnetism(caster: BattleObject, target: BattleObject): number {
  const { enchantedarmor, magnetism: is_magnetic } = target.traits;
  if (enchantedarmor && target.nownumber > 0 && caster.side === target.side) return 100;
  if (is_magnetic) return 0;
  // Of each column only the first counts
  const counts = columns_around(target).map(
    (column) => column.find(({ side, traits }) => side === target.side && traits.magnetism)?.nownumber ?? 0,
  );
  return Math.min(100, Math.max(...counts));
}
