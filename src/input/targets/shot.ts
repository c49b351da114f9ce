// Decides whether a stack shoots at a cell instead of striking, and how well.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap, object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, cell_towards, squared_distance } from '../../battle/rules/cells.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';
import { battle } from '../../battle/state.ts';
import { describe_blow } from '../../forecast/blow/blow.ts';
import { range_factor } from '../../forecast/blow/range_factor.ts';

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

/** Only heroes and war machines can shoot at a neighbour, or with an enemy beside them. */
export const can_shoot = (shooter: BattleObject, target: Cell): boolean =>
  has_shots(shooter) && (shoots_always(shooter) || (shot_distance(shooter, target) > 2 && !is_held(shooter)));

/** The types of heroes that shoot. The others strike with magic. */
const archer_heroes = [59, 54, 48];

/** The cursor of a shot: 3 at full effect, 4 at reduced effect; heroes have 2 or 3. */
export function shot_cursor(shooter: BattleObject, { x, y }: Cell): 2 | 3 | 4 {
  if (shooter.traits.hero) return archer_heroes.includes(shooter.id) ? 3 : 2;
  const shot = describe_blow(shooter, x, y, 0, 0, object_at(x, y)!, true);
  return range_factor(shot) < 1 ? 4 : 3;
}
