// Writes lines into the battle log.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { html } from '../battle/texts/html.ts';
import { in_language, type Words } from '../battle/texts/in_language.ts';

/** Adds a line without showing it yet. It appears together with the next line that is shown. */
export function add_line(words: Words): void {
  battle.htmllog += in_language(words) + html('end');
}

export function log_line(words: Words): void {
  add_line(words);
  operations.showtext?.();
}
