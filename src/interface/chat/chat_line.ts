// Turns a line of the chat into markup. The server sends it as "[NAME] MESSAGE", in one language, or in both with "~"
// between them.
import { army_color } from '../../battle/rules/army_colors.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import type { LineType } from '../log/state.ts';

export interface ChatLine {
  type: LineType;
  markup: string;
  is_to_allies?: boolean;
}

const named = /^[^[]*\[([^\]]*)\](.*)$/s;

/**
 * Returns the line as the panel shows it, or undefined for a text without a sender. On the second channel a "!" marks a
 * message to allies.
 */
export function read_chat_line(text: string, channel: 0 | 1): ChatLine | undefined {
  const [, both_names, words] = named.exec(own_variant(text)) ?? [];
  if (both_names === undefined) return undefined;
  const [russian, english = russian] = both_names.split('#');
  const name = in_language([russian, english]);
  const owner = army_of(name);
  const is_to_allies = channel === 1 && words[2] === '!';
  const message = is_to_allies ? words.slice(0, 2) + words.slice(3) : words;
  const colour = owner || battle.classic_chat ? army_color(owner) : '#909090';
  const sender = battle.ishtml ? `<b><font color="${colour}">[${safe_name(name)}]</font></b>` : `[${name}]`;
  return {
    type: type_of(name, owner),
    is_to_allies,
    markup: `${is_to_allies ? html('bold', ' ! ') : ''}${sender}${message.replace(/(<br>|\r)$/, '')}${html('end')}`,
  };
}

const in_both_languages = /^([^[]*(\[[^\]]*\]).*?)~(\2.*)$/s;

/**
 * Returns the part of a line in the player's language. Players write "~" and "[" too, so "~" only separates two
 * languages when the same sender follows it. Otherwise one player could speak as another.
 */
function own_variant(text: string): string {
  const [, russian, , english] = in_both_languages.exec(text) ?? [];
  return russian === undefined ? text : in_language([russian, english]);
}

/**
 * Returns the army for which a player speaks: his own, or one that he commands for another player. Returns 0 when he
 * has none.
 */
function army_of(name: string): number {
  const { obj, obj_array } = battle;
  const hero = obj_array.find(
    (i) => obj[i].traits.hero && (obj[i].nametxt === name || obj[i].rulename === name),
  );
  return hero === undefined ? 0 : obj[hero].owner;
}

function type_of(name: string, owner: number): LineType {
  const { playero } = battle;
  if (owner === playero) return 4;
  if (name.startsWith('*')) return 3;
  return owner > 0 && playero > 0 && owner % 2 === playero % 2 ? 2 : 1;
}
