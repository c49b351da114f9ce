// How far two stacks stand apart.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { covered_cells, nearest } from '../../src/battle/rules/cells.ts';
import { shot_distance } from '../../src/input/targets/shot.ts';

/** Squared, between their nearest cells; 2 and less for neighbours. */
export const distance_between = (stack: BattleObject, other: BattleObject): number =>
  shot_distance(stack, nearest(covered_cells(other), stack)!);
