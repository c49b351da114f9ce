// The rules for a character's name that the app checks itself. The site decides about the rest.
import type { client_loc_const_register } from '../texts/messages.ts';

export interface NicknameRefusal {
  message: keyof typeof client_loc_const_register;
  /** The forbidden character in the name. */
  character?: string;
}

const characters_of = new Intl.Segmenter();

const allowed = /^[а-яёА-ЯЁa-zA-Z0-9_\- ]$/;

/** Returns the first rule that a name breaks. */
export function nickname_refusal(name: string): NicknameRefusal | undefined {
  if (name.length < 3) return { message: 'min_nick_len' };
  // An emoji may consist of several code points. The message shows it as the one character that the player sees.
  for (const { segment } of characters_of.segment(name)) {
    if (!allowed.test(segment)) return { message: 'nick_char_error', character: segment };
  }
  if (/^[0-9_\- ]+$/.test(name)) return { message: 'nick_only_digits' };
  if (/[а-яё]/i.test(name) && /[a-z]/i.test(name)) return { message: 'nick_no_cyrrilic' };
  return undefined;
}
