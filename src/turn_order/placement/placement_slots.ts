// The slots of the army before the battle: what each holds, and where on the field its stack stands.
import { battle } from '../../battle/state.ts';

export interface Slot {
  id: number; // creature type; 0 none
  count: number;
  x: number; // `off_field` while the stack waits on the initiative bar
  y: number;
}

export const off_field = -10;

export const empty_slot: Readonly<Slot> = { id: 0, count: 0, x: off_field, y: 0 };

export function read_slot(slot: number): Slot {
  const { stekid, steknumber, stekx, steky } = battle;
  return {
    ...{ id: stekid[slot] || 0, count: steknumber[slot] || 0 },
    ...{ x: stekx[slot] ?? off_field, y: steky[slot] ?? 0 },
  };
}

export function write_slot(slot: number, changes: Partial<Slot>): void {
  const { id, count, x, y } = { ...read_slot(slot), ...changes };
  battle.stekid[slot] = id;
  battle.steknumber[slot] = count;
  battle.stekx[slot] = x;
  battle.steky[slot] = y;
}

export const is_filled = ({ id, count }: Slot): boolean => id > 0 && count > 0;
export const is_on_field = ({ x }: Slot): boolean => x > 0;

/** The numbers of the slots that the army may fill. */
export const army_slots = (): number[] => Array.from({ length: battle.stackcount }, (_, i) => i + 1);

/** The stacks of the army. */
export const filled_slots = (): Slot[] => army_slots().map(read_slot).filter(is_filled);

/** The numbers of the slots that may have an object. Small armies have more of them than they may fill. */
export const all_slots = (): number[] =>
  Array.from({ length: Math.max(7, battle.stackcount) }, (_, i) => i + 1);
