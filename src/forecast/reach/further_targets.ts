// The stacks that an attack reaches beside its target, and the cells that it touches.
import type { BattleObject } from '../../battle/battle_object.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import type { Cell } from '../../battle/rules/cells.ts';

/**
 * One attack: `from` is the attacker's top-left cell when it strikes, `target` the cell of the defender that is struck.
 */
export interface Aim {
  attacker: BattleObject;
  defender: BattleObject;
  from: Cell;
  target: Cell;
}

/** An attack on one more stack. */
export interface FurtherBlow {
  defender: BattleObject;
  cell: Cell; // of the defender
  from: Cell; // the attacker's top-left cell, or where the blow passes on from
  koef: number; // share of the full strength
}

export interface Reach {
  attacker: BattleObject; // may strike from another cell, and is never hit on its old one
  moved: number; // move points that it spends on the way there
  cells: Cell[]; // lit for the player; some may come twice
  blows: FurtherBlow[];
}

/** Strikes every stack on these cells that `hits` accepts, and lights its cell. Each stack is struck only once. */
export function strike_each(
  { attacker, cells: lit, blows }: Reach,
  cells: Iterable<Cell>,
  from: Cell | ((cell: Cell) => Cell),
  koef: number,
  hits: (stack: BattleObject, cell: Cell) => unknown,
): void {
  const struck = new Set<BattleObject>();
  for (const cell of cells) {
    const defender = object_at(cell.x, cell.y);
    if (!defender || defender === attacker || struck.has(defender) || !hits(defender, cell)) continue;
    struck.add(defender);
    lit.push(cell);
    blows.push({ defender, cell, from: typeof from === 'function' ? from(cell) : from, koef });
  }
}
