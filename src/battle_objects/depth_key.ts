// The depth key of a figure: the larger it is, the further in front the figure is drawn.
import type { BattleObject } from '../battle/battle_object.ts';
import { _2SURVIVAL, _SURVIVAL, _SURVIVAL_GNOM, _SURVIVALGN } from '../battle/rules/battle_type_names.ts';
import { battle } from '../battle/state.ts';
import type { Figure, SpellSprite } from '../engine/figures/figure.ts';

/**
 * Returns the depth key of a figure on row `y`, and keeps an object's key in its `z`. With `not_top` 1 it keeps nothing
 * and ignores that the object may be drawn above all others (`ontop`); that key serves to place other things beside the
 * object.
 */
export function get_obj_z(figure: Figure, y: number, not_top?: number): number {
  if (figure.magic_spell) return spell_depth(figure, y);
  const z = object_depth(figure, y, not_top !== 1 && Boolean(figure.ontop));
  if (not_top !== 1) figure.z = z;
  return z;
}

const row_depth = (y: number) => y * 10 + 0.5;

/** Spells are drawn in front of the objects on their row, but a demon gate opens behind them. */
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

/** Survival battles. Their dead pile up and therefore lie behind the whole field. */
const lies_behind_field = new Set([_SURVIVAL, _2SURVIVAL, _SURVIVAL_GNOM, _SURVIVALGN]);

/** Returns the depth of a body on its row: below the living, and above those that died before it. */
function body_depth(object: BattleObject): number {
  object.die_number ||= ++battle.die_number;
  const depth = lies_behind_field.has(battle.btype) ? -(battle.defyn + 2) * 10 : -0.5;
  return depth + (object.big ? 0.25 : 0) + 0.0002 * object.die_number;
}
