// The chat of a battle. Each client gets all lines that follow the last one it has.

export interface Line {
  turn: number;
  name: string;
  text: string;
}

const longest = 250;
const most_lines = 500;

/** Adds a line to a chat. Drops characters that would end the line or begin markup. */
export function say(lines: Line[], name: string, words: string, turn: number): void {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they have no place in a line
  const text = words.replace(/[\x00-\x1f<>&]/g, '').slice(0, longest);
  if (text.trim() && lines.length < most_lines) lines.push({ turn, name, text });
}

/** The markers of the chat's two sections in a battle text: first the lines for all, then those for allies only. */
type Channel = 'chat=' | '>>chat2=';

/**
 * Returns a channel's section with all lines after number `last`, or '' when there are none. Lines are numbered from 1.
 * For a client that joins late, `present` is the current turn. It doesn't play the earlier turns, so the lines written
 * in them are sent as lines of the current one.
 */
export function lines_since(channel: Channel, lines: Line[], last: number, present = 0): string {
  const first = Math.max(0, last);
  const news = lines
    .slice(first)
    .map(({ turn, name, text }, i) => `[${name}]: >${first + i + 1}~${Math.max(turn, present)}:${text}<`);
  return news.length ? `${channel}${news.join('')}<` : '';
}
