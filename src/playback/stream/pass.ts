/** One pass over the head of the stream, as the handler of a record sees it. */
export interface Pass {
  object: number; // that the record names first; not a number when it names none
  second: number;
  magicdam: string; // spell whose damage the records tell, as the log names it; '' blows and shots
  was_v: boolean; // begun within a group of damage without a strike
  /** Plays on with the next record. What follows the call runs after all records that it took. */
  calcComs(magicdam?: string, was_v?: boolean): void;
}
