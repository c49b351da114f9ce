// A turn record, and how its handler reads it. Positions count from 0, its kind letter.
import { tointeger } from '../../battle/numbers.ts';

/** One pass over the head of the stream. */
export interface Pass {
  magicdam: string; // spell whose damage the records tell, as the log names it; '' blows and shots
  was_v: boolean; // begun within a group of damage without a strike
  /** Plays on with the next record. What follows the call runs after all records that it took. */
  calcComs(magicdam?: string, was_v?: boolean): void;
}

export interface TurnRecord extends Pass {
  text: string;
  object: number; // that it names first; not a number when it names none
  second: number;
}

/** Not a number when the record holds something else. */
export const number_at = (text: string, start: number, end: number): number =>
  tointeger(text.slice(start, end));

/** An amount, without which the record makes no sense. */
export function amount_at(text: string, start: number, end: number): number {
  const amount = number_at(text, start, end);
  if (Number.isNaN(amount)) throw new Error(`No number at ${start} in ${text.slice(0, 20)}`);
  return amount;
}

/** The cell behind the object. */
export const cell_of = (text: string): [x: number, y: number] => [
  amount_at(text, 4, 6),
  amount_at(text, 6, 8),
];
