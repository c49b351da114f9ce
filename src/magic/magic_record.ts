// A magic record as its handler gets it, and functions that read its fields. Positions count from 0, which is the first
// letter of the code.
import type { BattleObject } from '../battle/battle_object.ts';
import { tointeger } from '../battle/numbers.ts';
import type { Cell } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';

/** An object that a record names, or undefined when there is none. Handlers then skip whatever concerns it. */
export type Someone = BattleObject | undefined;

export interface MagicRecord {
  code: string; // three letters or digits
  text: string; // 18 characters, the code first
  /** Animation slot, 1 for the first record of a spell; 0 outside the stream. */
  counter: number;
  caster: Someone; // its number stands at position 3
  target: Someone; // at position 6, where some codes have a number of another kind
}

export type MagicHandler = (record: MagicRecord) => void;

/** Handlers by the code of their record. */
export type MagicHandlers = Record<string, MagicHandler>;

/** Reads the number in `width` characters; 0 when they hold none. */
export const field = ({ text }: MagicRecord, start: number, width: number): number =>
  tointeger(text.slice(start, start + width)) || 0;

export const object_in = (record: MagicRecord, start: number): Someone => battle.obj[field(record, start, 3)];

export const cell_in = (record: MagicRecord, start: number): Cell => ({
  x: field(record, start, 2),
  y: field(record, start + 2, 2),
});

export function read_magic_record(text: string, counter = 0): MagicRecord {
  const record: MagicRecord = { code: text.slice(0, 3), text, counter, caster: undefined, target: undefined };
  record.caster = object_in(record, 3);
  record.target = object_in(record, 6);
  return record;
}
