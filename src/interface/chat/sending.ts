// Sends the player's chat lines one after another, because a new request would abort the one that is still out.

import { mathrandom } from '../../battle/numbers.ts';
import { pl_id } from '../../battle/server/identity.ts';
import { chatloader_load } from '../../battle/server/side_requests.ts';
import { battle } from '../../battle/state.ts';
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
  chat.is_sending = true;
  chatloader_load(chat_request(chat.waiting[0]), (was_sent) => {
    chat.is_sending = false;
    if (was_sent) chat.waiting.shift();
    else give_back();
    send_next();
  });
}

/**
 * Puts the lines that could not be sent back into the input field, unless the player has already typed something new.
 */
function give_back(): void {
  const field = input();
  if (field && (!field.value || field.value === '!')) field.value = chat.waiting.join(' ');
  chat.waiting = [];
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
