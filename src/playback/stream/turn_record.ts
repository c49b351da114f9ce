// A turn record, and the functions with which handlers read it. Position 0 is the letter of its kind.
import { tointeger } from '../../battle/numbers.ts';

/** One pass over the head of the stream. */
export interface Pass {
  magicdam: string; // the spell that dealt the damage, as the log names it; '' for blows and shots
  was_v: boolean; // true inside a group of damage that lands without a strike
  /** Goes on with the next record. Code after the call runs once all records that this pass takes are done. */
  calcComs(magicdam?: string, was_v?: boolean): void;
}

export interface TurnRecord extends Pass {
  text: string;
  object: number; // the object that it names first; NaN when it names none
  second: number;
}

/** Reads a number; NaN when that part of the record is something else. */
export const number_at = (text: string, start: number, end: number): number =>
  tointeger(text.slice(start, end));

/** Reads an amount that the record must have, and throws when it is missing. */
export function amount_at(text: string, start: number, end: number): number {
  const amount = number_at(text, start, end);
  if (Number.isNaN(amount)) throw new Error(`No number at ${start} in ${text.slice(0, 20)}`);
  return amount;
}

/** Reads the cell that follows the object's number. */
export const cell_of = (text: string): [x: number, y: number] => [
  amount_at(text, 4, 6),
  amount_at(text, 6, 8),
];
