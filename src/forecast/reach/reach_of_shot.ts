// Finds the stacks that a shot hits beside its target, and the cells that it flies over.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, is_playable } from '../../battle/rules/cells.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { type Reach, strike_each } from './further_targets.ts';

/** Returns the reach of a shot from (`x`, `y`) at the stack on (`ax`, `ay`). */
export function reach_of_shot(attacker: BattleObject, x: number, y: number, ax: number, ay: number): Reach {
  const reach: Reach = { attacker, moved: 0, cells: [], blows: [] };
  const defender = object_at(ax, ay);
  if (!defender) return reach;
  const { crossfire, deathcloud, hero } = attacker.traits;
  const side = getside(attacker);
  const is_other = (stack: BattleObject) => stack !== defender && !stack.traits.hero;
  const is_enemy = (stack: BattleObject) => is_other(stack) && stack.side !== side;
  const from = { x, y };
  const around = cells_between(ax - 1, ay - 1, ax + 1, ay + 1);
  const bursts = hero && (effect_value(attacker, 'brb') ?? 0) > 1;

  if (bursts || crossfire || deathcloud) reach.cells.push({ x: ax, y: ay });
  if (bursts) strike_each(reach, around, from, 0.5, is_enemy);
  if (crossfire) {
    const beside = around.filter((cell) => (cell.x === ax) !== (cell.y === ay));
    strike_each(reach, beside, from, 1, is_enemy);
  }
  // A cloud of death spares only the undead: it also hits friends
  if (deathcloud) strike_each(reach, around, from, 0.5, (stack) => is_other(stack) && !stack.traits.undead);
  return reach;
}

/**
 * Returns the cells of a shot that flies straight through its target to the field's edge. A piercing bolt flies high
 * over the first cell and spares it.
 */
export function line_of_shot({ x: x1, y: y1, traits }: BattleObject, x2: number, y2: number): Cell[] {
  const dx = x2 - x1;
  const dy = y2 - y1;
  const longest = Math.max(Math.abs(dx), Math.abs(dy));
  const cells: Cell[] = [];
  if (!longest) return cells;
  let place: Cell = { x: x1, y: y1 };
  for (let step = 1; is_playable(place); step++) {
    place = { x: x1 + (dx / longest) * step, y: y1 + (dy / longest) * step };
    const cell: Cell = { x: Math.round(place.x), y: Math.round(place.y) };
    if (is_playable(cell)) cells.push(cell);
  }
  return traits.piercingbolt ? cells.slice(1) : cells;
}
