// Reads the record at the head of the turn-command stream and takes it off. Positions count from 0, its kind letter.
import { tointeger } from '../../battle/numbers.ts';
import { battle } from '../../battle/state.ts';

/** Put before a record, it makes that record wait until the field has been quiet once more. It names no real object. */
export const barrier = { after_a_move: 'i0010000', after_damage: 'i0-10000' };

export const is_barrier = (): boolean =>
  Object.values(barrier).some((record) => battle.command.startsWith(record));

export const put_first = (record: string): void => {
  battle.command = record + battle.command;
};

/** Not a number when the record holds something else. */
export const number_at = (start: number, end: number): number => tointeger(battle.command.slice(start, end));

/** An amount, without which the record makes no sense. */
export function amount_at(start: number, end: number): number {
  const amount = number_at(start, end);
  if (Number.isNaN(amount)) throw new Error(`No number at ${start} in ${battle.command.slice(0, 20)}`);
  return amount;
}

/** The cell behind the object. */
export const cell_of_record = (): [x: number, y: number] => [amount_at(4, 6), amount_at(6, 8)];

export function drop(length: number): void {
  battle.command = battle.command.slice(length);
}
