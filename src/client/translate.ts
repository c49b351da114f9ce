// Writes the current language's texts into the elements of one of the shell's screens.
import { shell } from '../battle/shell_border.ts';
import {
  client_loc_replace_login,
  client_loc_replace_main,
  client_loc_replace_register,
  client_loc_replace_war,
  type LocalisationTable,
} from './texts/page_texts.ts';

const screen_texts = {
  main: client_loc_replace_main,
  login: client_loc_replace_login,
  register: client_loc_replace_register,
  war: client_loc_replace_war,
};

/** Translates one screen. Elements that the page lacks are skipped. */
export function client_loc_translate(el_id: keyof typeof screen_texts) {
  const texts: LocalisationTable = screen_texts[el_id];
  for (const [id, text] of Object.entries(texts)) {
    const element = document.getElementById(id);
    if (!element) continue;
    if (element.getAttribute('placeholder')) element.setAttribute('placeholder', text[shell.client_lang]);
    else element.innerHTML = text[shell.client_lang];
  }
}
