// Whether a stack shoots at a cell in place of striking, and how well.
import type { BattleObject } from '../../battle/battle_object.ts';
import { _PVP_DIAGONAL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap, object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, cell_towards, squared_distance } from '../../battle/rules/cells.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';
import { battle } from '../../battle/state.ts';
import { checkwall, checkwall2 } from '../../forecast/line_of_fire.ts';

export const shoots_always = ({ traits }: BattleObject): boolean =>
  Boolean(traits.hero || traits.ballista || traits.warmachine);

/** An enemy beside it keeps a shooter from shooting. */
const is_held = (shooter: BattleObject) =>
  objects_around(shooter).some(({ x, y, traits }) => getmap(x, y) === cell_code.enemy && traits.statix !== 1);

export const has_shots = ({ traits, shots }: BattleObject): boolean =>
  Boolean(traits.shooter) && shots > 0 && (!battle.shiftdown || Boolean(traits.hero));

/** Squared distance of a shot. */
export const shot_distance = (shooter: BattleObject, target: Cell): number =>
  squared_distance(cell_towards(shooter, target), target);

/** Nobody shoots at a neighbour. */
export const can_shoot = (shooter: BattleObject, target: Cell): boolean =>
  has_shots(shooter) && (shoots_always(shooter) || (shot_distance(shooter, target) > 2 && !is_held(shooter)));

/** Heroes that shoot; the others strike with magic. */
const archer_heroes = [59, 54, 48];

/** The cursor of a shot: 3 at full effect, 4 at reduced effect; heroes have 2 or 3. */
export function shot_cursor(shooter: BattleObject, target: Cell): 2 | 3 | 4 {
  const { traits, id, range } = shooter;
  if (traits.hero) return archer_heroes.includes(id) ? 3 : 2;
  const is_too_far = Math.sqrt(shot_distance(shooter, target)) > range && !traits.shadowattack;
  return is_too_far || is_line_blocked(shooter, target) ? 4 : 3;
}

function is_line_blocked(shooter: BattleObject, target: Cell): boolean {
  const { x, y } = cell_towards(shooter, target);
  if (battle.iswalls && checkwall(x, y, target.x, target.y)) return true;
  const breaks_stones =
    shooter.traits.siegewalls &&
    battle.btype !== _PVP_DIAGONAL_EVENT &&
    object_at(target.x, target.y)?.traits.stone;
  if (!battle.iswalls2 || breaks_stones) return false;
  return checkwall2(x, y, target.x, target.y, shooter.obj_index);
}
