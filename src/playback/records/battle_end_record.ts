// The turn record that brings the battle's result as a text for the result window, in one of two languages.
import { battle } from '../../battle/state.ts';
import { showfinish } from '../battle_end/showfinish.ts';
import { drop } from '../stream/head.ts';
import { record_length } from '../stream/record_length.ts';

export function end_battle(): void {
  const stream = battle.command;
  const length = record_length()!;
  drop(length);
  const start = text_start(stream);
  // The text keeps the first character of its end mark
  if (start) showfinish(stream.slice(start, length - 1), stream, false);
}

/** 0 when the text is for viewers of the other language. A viewer of English takes Russian when there is no other. */
function text_start(stream: string): number {
  const is_english = stream[2] === 'e';
  if (battle.lang === 1 && is_english) return 4;
  if (is_english) return 0;
  return battle.lang === 0 || !stream.includes('f_en<') ? 1 : 0;
}
