// Moves the messages of the two chat channels into the panel, each once the turn in which it was written has been
// played.
import { battle } from '../../battle/state.ts';
import { transfermes } from '../army_control/transfermes.ts';
import { read_chat_line } from './chat_line.ts';
import { add_chat_line, check_newmess } from './chat_panel.ts';
import { getunicode } from './getunicode.ts';
import { own_line_arrived } from './sending.ts';
import { chat } from './state.ts';

const channels = [
  { texts: 'chatmes', turns: 'chatturn' },
  { texts: 'chatmes2', turns: 'chatturn2' },
] as const;

export function showchat(nowturn: number): void {
  if (!battle.initialized) return;
  const { unread } = chat;
  show_due(0, nowturn);
  show_due(1, nowturn);
  check_newmess(chat.unread > unread);
}

function show_due(channel: 0 | 1, nowturn: number): void {
  const texts = battle[channels[channel].texts];
  const turns = battle[channels[channel].turns];
  const is_due = (turn: number) => turn === nowturn - 1 || (turn === battle.lastturn && !battle.command);
  // The numbers may be high and have many gaps, so the loop visits only those that exist
  for (const id of Object.keys(texts).map(Number)) {
    const text = texts[id];
    if (!text || id < chat.next[channel] || !is_due(turns[id])) continue;
    texts[id] = ''; // whatever happens to the message now, it must not come again
    chat.next[channel] = id + 1;
    show_message(getunicode(text), channel);
  }
}

/** Shows a message. On the first channel the server also announces who commands an army now. */
function show_message(text: string, channel: 0 | 1): void {
  if (channel === 0 && text.startsWith('transfer')) {
    add_chat_line({ text: transfermes(text), type: 0 });
    return;
  }
  const line = read_chat_line(text, channel);
  if (!line) return;
  if (line.type === 4) own_line_arrived(text);
  add_chat_line({ text, type: line.type, channel });
}
