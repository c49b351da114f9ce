// Writes object records as the server sends them and `object_record.ts` reads them: for the first battle, which the app
// has built in, and for the answers of the practice server.
import { head_fields, type RecordHead, tail_start } from './object_record.ts';

export interface RecordTail {
  perks?: number[]; // the eight words of a hero's perks
  model: string;
  version: number;
  name: string; // "Russian#English"
  abilities?: string[];
  spells?: string; // seven fields per spell, each followed by "-"
  effects?: string; // 15 or 19 characters per effect
}

/** Returns the record from "M" to ";". Number fields that `head` doesn't name are 0. */
export function object_record_text(head: Partial<RecordHead>, tail: RecordTail): string {
  const digits = new Array<string>(tail_start).fill('0');
  digits[3] = ':';
  for (const [field, value = 0] of Object.entries(head) as [keyof RecordHead, number?][]) {
    const [start, length] = head_fields[field];
    const text = (value < 0 ? '-' : '') + String(Math.abs(value)).padStart(length - (value < 0 ? 1 : 0), '0');
    digits.splice(start, length, ...text.slice(0, length));
  }
  const { perks, model, version, name, abilities = [], spells = '', effects = '' } = tail;
  return [
    `M${digits.join('')}`,
    perks ? `@${perks.map((word) => `${word}|`).join('')}~` : '',
    `${model}|${String(version).padStart(4, '0')}|${name}|`,
    abilities.map((ability) => `${ability}|`).join(''),
    `~${spells}^${effects};`,
  ].join('');
}
