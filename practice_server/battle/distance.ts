// The distance between two stacks.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { covered_cells, nearest } from '../../src/battle/rules/cells.ts';
import { shot_distance } from '../../src/input/targets/shot.ts';

/** Returns the squared distance between the nearest cells of two stacks. For neighbours it is 2 or less. */
export const distance_between = (stack: BattleObject, other: BattleObject): number =>
  shot_distance(stack, nearest(covered_cells(other), stack)!);
