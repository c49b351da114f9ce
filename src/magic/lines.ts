// Lines of the battle log about what magic did. A line that names somebody who is not there is left out.
import { operations } from '../battle/operations.ts';
import { html } from '../battle/texts/html.ts';
import type { Words } from '../battle/texts/in_language.ts';
import { add_line } from '../playback/log_line.ts';
import type { Someone } from './magic_record.ts';

/** Gets the names of those whom the line tells of, in their order. */
type Line = (...names: string[]) => Words;

/** The line waits for the next that is shown. */
export function note(about: Someone[], line: Line): void {
  if (about.includes(undefined)) return;
  add_line(line(...about.map((object) => html('name', object!.obj_index))));
}

/** Shows all lines that wait. */
export const show_lines = (): void => operations.showtext?.();

export function tell(about: Someone[], line: Line): void {
  note(about, line);
  show_lines();
}

export const bold = (value: string | number): string => html('bold', String(value));

const feminine = 541; // creature type whose name is a woman's

/** The ending of a verb: of a hero, of a stack, of the one creature that is spoken of as a woman. */
export const ending = (who: Someone, hero: string, stack: string, woman = stack): string => {
  if (who?.id === feminine) return woman;
  return who?.traits.hero ? hero : stack;
};

/** The English one. */
export const s = (who: Someone): string => ending(who, 's', '');
