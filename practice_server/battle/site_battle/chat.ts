// What is said during a battle. Whoever asks is told all lines since the last one that they know.

export interface Line {
  turn: number;
  name: string;
  text: string;
}

const longest = 250;
const most_lines = 500;

/**
 * Signs that would end a line or begin markup are dropped, and the "~" that would part it into two languages, each with a
 * sender of its own.
 */
export function say(lines: Line[], name: string, words: string, turn: number): void {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they have no place in a line
  const text = words.replace(/[\x00-\x1f<>&]|~(?=.*\[)/g, '').slice(0, longest);
  if (text.trim() && lines.length < most_lines) lines.push({ turn, name, text });
}

/** How a battle text begins what is said to everybody, and behind it what is said to allies only. */
type Channel = 'chat=' | '>>chat2=';

/**
 * The section of a channel, '' when there is nothing new. Lines are numbered from 1 on. Who comes later reads those of
 * earlier turns in the `present` one.
 */
export function lines_since(channel: Channel, lines: Line[], last: number, present = 0): string {
  const first = Math.max(0, last);
  const news = lines
    .slice(first)
    .map(({ turn, name, text }, i) => `[${name}]: >${first + i + 1}~${Math.max(turn, present)}:${text}<`);
  return news.length ? `${channel}${news.join('')}<` : '';
}
