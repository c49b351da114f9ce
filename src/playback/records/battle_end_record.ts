// The turn record that brings the battle's result as a text for the result window, in one of two languages.
import { battle } from '../../battle/state.ts';
import { showfinish } from '../battle_end/showfinish.ts';
import type { TurnRecord } from '../stream/turn_record.ts';

export function end_battle({ text }: TurnRecord): void {
  const start = text_start(text);
  // The text keeps "|", the first character of its end mark
  if (start) showfinish(text.slice(start, -1), text + battle.command);
}

/**
 * Returns where the text begins; 0 when it isn't for this viewer. English viewers get the Russian text if it is the
 * only one.
 */
function text_start(text: string): number {
  const is_english = text[2] === 'e';
  if (battle.lang === 1 && is_english) return 4;
  if (is_english) return 0;
  return battle.lang === 0 || !battle.command.includes('f_en<') ? 1 : 0;
}
