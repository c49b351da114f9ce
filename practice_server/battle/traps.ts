// The traps on the field. Each stack can have one at a time, and a new one replaces the old. A trap snaps once, when an
// enemy stops on it.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { addzero } from '../../src/battle/numbers.ts';
import { type Cell, covers } from '../../src/battle/rules/cells.ts';
import { living_objects } from '../../src/turn_order/occupancy.ts';

const damage_of_one = 3;

const traps = new WeakMap<BattleObject, Cell>();

export const lay_trap = (owner: BattleObject, cell: Cell): void => void traps.set(owner, cell);

/** Springs the trap on which a stack has just stopped. Returns the record of the damage, or '' if there is no trap. */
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
