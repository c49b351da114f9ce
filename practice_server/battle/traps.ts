// Traps that lie on the field. Who lays one has no other meanwhile; it snaps once, at an enemy that stops there.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { addzero } from '../../src/battle/numbers.ts';
import { type Cell, covers } from '../../src/battle/rules/cells.ts';
import { living_objects } from '../../src/turn_order/occupancy.ts';

const damage_of_one = 3;

const traps = new WeakMap<BattleObject, Cell>();

export const lay_trap = (owner: BattleObject, cell: Cell): void => void traps.set(owner, cell);

/** The records of what happens to a stack that has just stopped, '' when nothing does. */
export function spring_traps(stack: BattleObject): string {
  const owner = living_objects().find((other) => {
    const cell = traps.get(other);
    return other.side !== stack.side && cell && covers(stack, cell);
  });
  if (!owner) return '';
  const { x, y } = traps.get(owner)!;
  traps.delete(owner);
  const numbers = [owner.obj_index, stack.obj_index].map((number) => addzero(number, 3)).join('');
  const damage = damage_of_one * owner.nownumber;
  return `Scpt${numbers}${addzero(damage, 5)}${addzero(x, 2)}${addzero(y, 2)}`;
}
