// Sends the player's chat lines one after another, because a new request would abort the one that is still out.

import { mathrandom } from '../../battle/numbers.ts';
import { pl_id } from '../../battle/server/identity.ts';
import { chatloader_load } from '../../battle/server/side_requests.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { panel } from './chat_panel.ts';
import { getunicode } from './getunicode.ts';
import { chat } from './state.ts';

const input = () => document.getElementById(panel().input) as HTMLInputElement | null;

/** Adds the "!" that marks a line to allies when the player has typed over it. */
const addressed = (text: string) => (chat.to_allies && !text.startsWith('!') ? `!${text}` : text);

export function btn_SendChatMessage_release(): void {
  const field = input();
  const text = addressed(field?.value ?? '');
  if (!field || !text || text === '!') return;
  field.value = chat.to_allies ? '!' : '';
  chat.given_back = [];
  // biome-ignore lint/suspicious/noControlCharactersInRegex: players can't type these, but they can paste them
  const words = text.replace(/[\x00-\x1f&<>]/g, '');
  if (words) {
    chat.waiting.push(words);
    send_next();
  }
  window.scrollTo(0, 0);
}

function send_next(): void {
  if (chat.is_sending || !chat.waiting.length) return;
  Object.assign(chat, { is_sending: true, has_arrived: false });
  chatloader_load(chat_request(chat.waiting[0]), (was_sent) => {
    chat.is_sending = false;
    if (was_sent || chat.has_arrived) chat.waiting.shift();
    else give_back();
    send_next();
  });
}

/**
 * Puts the lines that could not be sent back into the input field, unless the player has already typed something new.
 */
function give_back(): void {
  const field = input();
  if (field && (!field.value || field.value === '!')) {
    chat.given_back = chat.waiting;
    field.value = chat.given_back.join(' ');
  }
  chat.waiting = [];
}

/**
 * Notes that the server has returned a line of the player's own. Even if the answer to its request got lost, the input
 * field must not offer the line again: the player would say it twice.
 */
export function own_line_arrived(text: string): void {
  const is_this = (words: string | undefined) =>
    words !== undefined && text.endsWith(`: ${getunicode(words)}${html('end')}`);
  if (is_this(chat.waiting[0])) chat.has_arrived = true;
  if (!is_this(chat.given_back[0])) return;
  const field = input();
  const offered = chat.given_back.join(' ');
  chat.given_back.shift();
  if (field?.value === offered) field.value = chat.given_back.join(' ') || (chat.to_allies ? '!' : '');
}

function chat_request(words: string): string {
  const { warid, lastturn, lastmess, lastmess2, crclink } = battle;
  const mess = encodeURIComponent(getunicode(words));
  return [
    `warid=${warid}&chat=1&pl_id=${pl_id()}&mess=${mess}`,
    `&lastturn=${lastturn}&lastmess=${lastmess}&lastmess2=${lastmess2}&rand=${mathrandom()}`,
    crclink ? `&show_for_all=${crclink}` : '',
  ].join('');
}
