// Writes what magic did into the battle log. A line is left out when one of the objects that it names is missing.
import { operations } from '../battle/operations.ts';
import { html } from '../battle/texts/html.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { add_line } from '../playback/log_line.ts';
import type { Someone } from './magic_record.ts';

/** Builds a line from the names of the objects that it is about, in their order. */
type Line = (...names: string[]) => Words;

/** Adds a line without showing it yet: it appears with the next line that is shown. */
export function note(about: Someone[], line: Line): void {
  if (about.includes(undefined)) return;
  add_line(line(...about.map((object) => html('name', object!.obj_index))));
}

/** Shows all lines that are still waiting. */
export const show_lines = (): void => operations.showtext?.();

export function tell(about: Someone[], line: Line): void {
  note(about, line);
  show_lines();
}

export const bold = (value: string | number): string => html('bold', String(value));

const feminine = 541; // the one hero that the texts speak of as a woman

/** Returns the ending of a verb, which differs for heroes and stacks. Some verbs have one more, for a woman. */
export const ending = (who: Someone, hero: string, stack: string, woman?: string): string => {
  if (woman !== undefined && who?.id === feminine) return woman;
  return who?.traits.hero ? hero : stack;
};

/** Returns the ending of an English verb. */
export const s = (who: Someone): string => ending(who, 's', '');
