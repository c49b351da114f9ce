// The chat panel. It lies over the field, or in the classic layout beside it, where it also shows the log.
import { hide_button, show_button, write_markup } from '../../battle/page/page_elements.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { add_newtext, save_line } from '../log/lines.ts';
import { type LineType, log, type StoredLine } from '../log/state.ts';
import { type ChatLine, read_chat_line } from './chat_line.ts';
import { type ChatFilter, chat } from './state.ts';

/** Returns the element ids of the panel in the current layout. */
export const panel = () =>
  battle.classic_chat
    ? { area: 'chat_format_classic', inside: 'chat_classic_inside', input: 'chattext_classic' }
    : { area: 'chat_format', inside: 'chat_inside', input: 'chattext' };

const shown_types: Record<ChatFilter, LineType[]> = {
  1: [0, 1, 2, 3, 4],
  2: [0, 1, 2, 4],
  3: [0, 2, 4],
  4: [0, 4],
};

/** Returns true when the filter lets this type of line through. Lines of the log appear only in the classic layout. */
const is_shown = (type: LineType): boolean =>
  type === -1 ? Boolean(battle.classic_chat) : shown_types[chat.filter].includes(type);

/** Stores a line, and adds it to the panel unless the filter hides it. */
export function add_chat_line(line: StoredLine): void {
  save_line(line);
  if (is_shown(line.type)) chat.unread++;
  show_line(line);
}

/** Rewrites the whole panel after the player has chosen another filter or layout. */
export function prepare_log_and_chat(): void {
  document.getElementById(panel().inside)?.replaceChildren();
  log.full_chat.forEach(show_line);
  chat.unread = 0;
  check_newmess();
}

function show_line({ text, type, channel = 0 }: StoredLine): void {
  const line: ChatLine | undefined = type > 0 ? read_chat_line(text, channel) : { type, markup: text };
  if (!line || !is_shown(line.type)) return;
  add_newtext(panel().inside, line.markup, type === -1 ? 'of_log' : line.is_to_allies ? 'of_allies' : '');
}

/**
 * Scrolls to the newest line, but not without news: the player may be reading older ones. While the panel is closed,
 * shows how many lines are unread.
 */
export function check_newmess(has_news = true): void {
  const area = document.getElementById(panel().area);
  if (area && has_news) area.scrollTop = area.scrollHeight;
  if (battle.classic_chat) return;
  const is_closed = document.getElementById('area_chat')?.style.display === 'none';
  if (chat.unread > 0 && is_closed) {
    const label = in_language(['Новых сообщений:', 'New messages:']);
    write_markup('message_count', `${label}&nbsp;${html('bold', String(chat.unread))}`);
    show_button('chat_panelMessagesCount');
  } else {
    chat.unread = 0;
    hide_button('chat_panelMessagesCount');
  }
}
