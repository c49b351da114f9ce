// Keeps the lines of log and chat, and writes them into the page's panels.
import { toSafeMarkup } from '../../battle/page/safe_markup.ts';
import { battle } from '../../battle/state.ts';
import { type LineType, log } from './state.ts';

export const save_line = (text: string, type: LineType): void => void log.full_chat.push({ text, type });

/** Adds a block of lines to a panel. */
export function add_newtext(id: string, text: string): void {
  const block = document.createElement('div');
  write(block, text);
  document.getElementById(id)?.append(block);
}

export function write(element: HTMLElement, text: string): void {
  if (battle.ishtml) element.replaceChildren(toSafeMarkup(text));
  // biome-ignore lint/performance/useDomNodeTextContent: it breaks the lines at their ends
  else element.innerText = text;
}
