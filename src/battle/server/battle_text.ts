// Reads a battle text, the server's answer to polls and orders, into plain data. It holds control markers, the
// turn timer, up to two chat sections, the survival score, turn records and the state of all objects.
import { tointeger } from '../numbers.ts';

export interface ChatMessage {
  id: number;
  turn: number;
  text: string;
}

export interface TurnRecord {
  turn: number;
  /** Commands for the turn-command stream, with the marker of the turn. */
  commands: string;
  /** An initiative block that follows the record. A new one is played even if the record repeats the last turn. */
  initiative: string;
}

export interface BattleText {
  /** The text without its chat, because players could write markers into the chat. */
  text: string;
  /** The result of the battle with one letter in front of it; "" while the battle goes on. */
  finish: string;
  placement_accepted: boolean;
  reload: boolean;
  tournament_answered: boolean;
  restricted: boolean;
  /** Only present in answers about a running battle. */
  battle?: {
    seconds: number; // left in the turn
    chat?: ChatMessage[];
    chat2?: ChatMessage[];
    placement: boolean; // the armies are still being placed
    score?: { tnvscore: number; tnvwave: number };
    turns?: TurnRecord[];
    objects: string; // object records, "" for none
  };
}

/** Reads an answer. Returns undefined when it doesn't come from the game server. */
export function read_battle_text(answer: string, lang: number): BattleText | undefined {
  if (!answer || answer.startsWith('QRATOR HTTP')) return undefined;
  const { text, chat, chat2 } = cut_chats(answer);
  const timer = text.indexOf('t=');
  const seconds = tointeger(text.slice(timer + 2, timer + 5));
  const state = text.slice(timer + 5);
  const block = state.search(/\/M\d{3}:/); // a hint may hold "/M" too, as in "Health/Mana"
  const before_objects = block < 0 ? state : state.slice(0, block);
  return {
    text,
    finish: finish_text(text, lang),
    placement_accepted: text.includes('insok~z'),
    reload: text.includes('#btl20refresh'),
    tournament_answered: /#LG_ARRANGEMENT_(OK|ERROR)/.test(text),
    restricted: text.startsWith('#bt20restricted'),
    battle:
      timer < 0 || Number.isNaN(seconds) // web pages contain "t=" too
        ? undefined
        : {
            seconds,
            chat,
            chat2,
            placement: state.includes('insertion/'),
            score: read_score(state),
            turns: read_turns(before_objects),
            objects: block < 0 ? '' : state.slice(block + 1),
          },
  };
}

/** Returns an answer without its chat, into which players could write markers. */
export const without_chat = (answer: string): string => cut_chats(answer).text;

/**
 * Removes both chat sections, and the one that begins first before the other: a player may have written the marker of
 * the other section into it.
 */
function cut_chats(answer: string): { text: string; chat?: ChatMessage[]; chat2?: ChatMessage[] } {
  const second = answer.indexOf('>>chat2=');
  if (second >= 0 && second < answer.indexOf('chat=')) {
    const [text, chat2] = cut_chat(answer, '>>chat2=');
    return { text, chat2 };
  }
  const [rest, chat] = cut_chat(answer, 'chat=');
  const [text, chat2] = cut_chat(rest, '>>chat2=');
  return { text, chat, chat2 };
}

/** Removes a chat section. Returns the remaining text and the messages. */
function cut_chat(text: string, marker: string): [rest: string, messages?: ChatMessage[]] {
  const marked = text.indexOf(marker);
  if (marked < 0) return [text];
  const start = marked + marker.length;
  const end = chat_end(text, start);
  const messages = text
    .slice(start, end)
    .split('<')
    .map((record) => /^([^>]*)>(\d*)~(-?\d*):(.*)$/s.exec(record))
    .filter((found) => found !== null)
    .map(([, prefix, id, turn, words]) => ({
      id: tointeger(id),
      turn: tointeger(turn),
      text: prefix + words,
    }));
  return [text.slice(0, marked) + text.slice(end), messages];
}

/** Finds the end of a chat section. Every message ends with "<", the section with one more; messages contain none. */
function chat_end(text: string, start: number): number {
  const last_message = text[start] === '<' ? start - 1 : text.indexOf('<<', start);
  const end = last_message < 0 ? text.length : last_message + 2;
  const second_section = text.indexOf('<>>chat2=', start); // without the "<" a player may have written it
  return second_section < 0 ? end : Math.min(end, second_section + 1);
}

function finish_text(text: string, lang: number): string {
  const russian = text.indexOf('f<font size="18"><b>');
  const english = text.indexOf('f_en<font size="18"><b>');
  if (english >= 0 && (lang === 1 || russian < 0)) return text.slice(english + 3);
  return russian < 0 ? '' : text.slice(russian);
}

function read_score(text: string) {
  const marker = 'pldam=';
  const start = text.indexOf(marker);
  if (start < 0) return undefined;
  const first_end = text.indexOf(';', start);
  const second_end = first_end < 0 ? -1 : text.indexOf(';', first_end + 1);
  if (second_end < 0) return undefined;
  return {
    tnvscore: tointeger(text.slice(start + marker.length, first_end)),
    tnvwave: tointeger(text.slice(first_end + 1, second_end)),
  };
}

/**
 * Reads the turn records. Each is: text before its marker, ">", turn, ":", commands, ";", pieces that begin with " ".
 */
function read_turns(text: string): TurnRecord[] | undefined {
  const marker = 'turns=';
  const start = text.indexOf(marker);
  if (start < 0) return undefined;
  const turns: TurnRecord[] = [];
  let rest = text.slice(start + marker.length);
  while (rest.includes('>')) {
    const number = rest.indexOf('>') + 1;
    const colon = rest.indexOf(':', number);
    let end = colon < 0 ? -1 : rest.indexOf(';', colon);
    if (end < 0) break; // cut short on the way; the next poll brings all of it
    const turn = tointeger(rest.slice(number, colon));
    while (rest[end + 1] === ' ' && rest.includes(';', end + 1)) end = rest.indexOf(';', end + 1);
    const commands = rest.slice(0, end);
    rest = rest.slice(end + 1);

    let initiative = '';
    if (rest.startsWith('U')) {
      initiative = rest.slice(0, tointeger(rest.slice(1, 4)) || 0);
      rest = rest.slice(initiative.length);
    }
    turns.push({ turn, commands, initiative });
  }
  return turns;
}
