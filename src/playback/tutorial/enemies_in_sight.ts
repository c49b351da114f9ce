// Finds the enemies that a beginner's acting stack can fight, from where the stacks stand on the field.
import type { BattleObject } from '../../battle/battle_object.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, field_cells } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';

/** Returns the enemy stack on a cell. Heroes, buildings and obstacles don't count. */
export function enemy_on({ x, y }: Cell): BattleObject | undefined {
  const object = object_at(x, y);
  if (!object || object.side === battle.obj[battle.activeobj].side) return undefined;
  const { hero, building, rock } = object.traits;
  return hero || building || rock ? undefined : object;
}

function enemies(): BattleObject[] {
  return field_cells().flatMap((cell) => enemy_on(cell) ?? []);
}

const first_expert_level = 5;
const is_beginners_turn = () =>
  battle.activeobj > 0 && battle.heroes[1] > 0 && battle.pl_level < first_expert_level;

/** Returns true when a beginner has only enemies left that can't fight hand to hand. */
export function check_enemy_cannon(): boolean {
  if (!is_beginners_turn()) return false;
  const left = enemies();
  return left.length > 0 && left.every(({ traits }) => traits.shootonly);
}

/**
 * Returns whether the acting stack has an enemy to attack, or undefined when it isn't a beginner's turn. A stack that
 * only shoots has none while an enemy stands beside it.
 */
export function has_somebody_to_push(): boolean | undefined {
  if (!is_beginners_turn()) return undefined;
  const { x, y, traits } = battle.obj[battle.activeobj];
  const left = enemies();
  const is_beside = (cell: Cell) => Math.abs(cell.x - x) <= 1 && Math.abs(cell.y - y) <= 1;
  if (traits.shootonly && field_cells().some((cell) => is_beside(cell) && enemy_on(cell))) return false;
  return left.length > 0;
}
