// The yes/no dialog of the battle page, with its two questions. The first button is No.
import type { Controls } from '../../battle/page/controls.ts';
import { postloader_load } from '../../battle/page/error_reports.ts';
import { hide_button, show_button, write_markup } from '../../battle/page/page_elements.ts';
import { battle, hold_state } from '../../battle/state.ts';
import {
  _CONST_BATTLE_DEFEAT_QUESTION,
  _CONST_BATTLE_NO,
  _CONST_BATTLE_SOUND_QUESTION,
  _CONST_BATTLE_YES,
} from '../../battle/texts/battle_texts.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';
import { surrender } from '../../input/orders/turn_buttons.ts';
import { switch_sounds } from '../settings/switches.ts';

type Question = 'sounds' | 'defeat';

const texts: Record<Question, Words> = {
  sounds: _CONST_BATTLE_SOUND_QUESTION,
  defeat: _CONST_BATTLE_DEFEAT_QUESTION,
};

const dialog = hold_state({
  page: () => ({
    dialog_state: '' as Question | '', // the last question
  }),
});

function ask(question: Question): void {
  dialog.dialog_state = question;
  show_button('win_dialog');
  write_markup('win_dialog_txt', in_language(texts[question]));
  write_markup('win_dialog_button1', `<span>${in_language(_CONST_BATTLE_NO)}</span>`);
  write_markup('win_dialog_button2', `<span>${in_language(_CONST_BATTLE_YES)}</span>`);
}

/** Asks whether the player wants sounds. Called in every tick until he has answered. */
export function show_sound_dialog(): void {
  if (dialog.dialog_state !== 'sounds' || !battle.buttons_visible.win_dialog) ask('sounds');
}

function answer_no(): void {
  if (dialog.dialog_state === 'sounds') choose_sounds(false);
  hide_button('win_dialog');
}

/** Acts on a Yes. The question stays open when the player can't surrender at the moment. */
function answer_yes(): void {
  if (dialog.dialog_state === 'sounds') choose_sounds(true);
  else if (!surrender()) return;
  hide_button('win_dialog');
}

function choose_sounds(on: boolean): void {
  switch_sounds(on);
  postloader_load('set_sound.php', `issound=${on}`);
}

export const dialog_controls: Controls = {
  btn_defeat: () => ask('defeat'),
  win_dialog_button1: answer_no,
  win_dialog_button2: answer_yes,
};
