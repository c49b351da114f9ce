// Stores the lines of log and chat, and writes them into the page's panels.
import { toSafeMarkup } from '../../battle/page/safe_markup.ts';
import { battle } from '../../battle/state.ts';
import { log, type StoredLine } from './state.ts';

export const save_line = (line: StoredLine): void => void log.full_chat.push(line);

/** Adds a line, or a block of lines, to a panel. */
export function add_newtext(id: string, text: string, look = ''): void {
  const block = document.createElement('div');
  if (look) block.className = look;
  write(block, text);
  document.getElementById(id)?.append(block);
}

export function write(element: HTMLElement, text: string): void {
  if (battle.ishtml) element.replaceChildren(toSafeMarkup(text));
  // biome-ignore lint/performance/useDomNodeTextContent: `innerText` turns line ends into line breaks
  else element.innerText = text;
}
