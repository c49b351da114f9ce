// The depth key of a figure: the larger it is, the further in front the figure is drawn.
import type { BattleObject } from '../battle/battle_object.ts';
import { _2SURVIVAL, _SURVIVAL, _SURVIVAL_GNOM, _SURVIVALGN } from '../battle/rules/battle_type_names.ts';
import { battle } from '../battle/state.ts';
import type { Figure, SpellSprite } from '../engine/figures/figure.ts';

/**
 * The key on row `y`; an object keeps it in `z`. With `not_top` 1 nothing is kept and being drawn above all others does
 * not count: so others find their place beside the object.
 */
export function get_obj_z(figure: Figure, y: number, not_top?: number): number {
  if (figure.magic_spell) return spell_depth(figure, y);
  const z = object_depth(figure, y, not_top !== 1 && Boolean(figure.ontop));
  if (not_top !== 1) figure.z = z;
  return z;
}

const row_depth = (y: number) => y * 10 + 0.5;

/** In front of what stands on the row, but a demon gate opens behind it. */
const spell_depth = ({ spellname }: SpellSprite, y: number) =>
  row_depth(y) + (spellname === 'demongate' ? -0.2 : 0.2);

function object_depth(object: BattleObject, y: number, is_on_top: boolean): number {
  const { traits, big, active, doing, x, obj_index } = object;
  const has_creatures = object.nownumber > 0;
  let z = row_depth(y);
  if (!has_creatures && !active) z += body_depth(object);
  else if (big) z += traits.building ? 5 : 10;
  if (traits.statix && has_creatures && !traits.portal) z += 0.001;
  if (traits.gate && !has_creatures) z -= 5;
  if (traits.flyer && doing.startsWith('walk')) z += 0.4;
  if (traits.yama) z = -100;
  if (is_on_top) z = (battle.defyn + 3) * 10;
  return z + obj_index / 1_000_000 + (battle.defxn - x) / 50_000;
}

/** Survival battles pile up their dead: these lie behind the whole field. */
const lies_behind_field = new Set([_SURVIVAL, _2SURVIVAL, _SURVIVAL_GNOM, _SURVIVALGN]);

/** A body lies under the living of its row and on those who died before. */
function body_depth(object: BattleObject): number {
  object.die_number ||= ++battle.die_number;
  const depth = lies_behind_field.has(battle.btype) ? -(battle.defyn + 2) * 10 : -0.5;
  return depth + (object.big ? 0.25 : 0) + 0.0002 * object.die_number;
}
