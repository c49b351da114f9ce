// Writes lines into the battle log.
import { operations } from '../battle/operations.ts';
import { battle } from '../battle/state.ts';
import { html } from '../battle/texts/html.ts';
import { in_language, type Words } from '../battle/texts/in_language.ts';

/** The line waits for the next that is shown. */
export function add_line(words: Words): void {
  battle.htmllog += in_language(words) + html('end');
}

export function log_line(words: Words): void {
  add_line(words);
  operations.showtext?.();
}
