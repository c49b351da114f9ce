// Finds the cells that are blocked by something invisible, because the game's host does not have its pictures.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_index } from '../../battle/rules/cell_maps.ts';
import { type Cell, covered_cells, field_cells } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { UNSEEN } from '../../engine/figures/unseen_model.ts';
import type { Ground } from './ground.ts';
import { wall_kind } from './wall_shapes.ts';

export const unseen_barriers = (ground: Ground): Cell[] => [
  ...field_cells().filter((cell) => is_water_or_rock(ground, cell) || is_moat(ground, cell)),
  ...battle.obj_array.flatMap((number) => {
    const object = battle.obj[number];
    return is_unseen_barrier(object) ? covered_cells(object) : [];
  }),
];

const is_water_or_rock = ({ is_substitute }: Ground, { x, y }: Cell) =>
  is_substitute && [wall_kind.obstacle, wall_kind.water].some((kind) => battle.walls[x][y] === kind);

const is_moat = ({ rov_im, hole_im }: Ground, { x, y }: Cell) =>
  (rov_im?.markup || hole_im?.markup) && battle.grounds[cell_index(x, y)];

/**
 * Returns true for a wall, tower or gate without pictures. Other objects without pictures have a count that shows their
 * place.
 */
export const is_unseen_barrier = ({ anim, nownumber, traits }: BattleObject): boolean =>
  anim === UNSEEN && nownumber > 0 && Boolean(traits.statix || traits.stone || traits.gate);
