// Checks the name while the player types it, first by the app's own rules and then with the site. Also asks the site
// for random names. The checks go through ten channels, chosen by the name's length, so that a slow answer to an earlier
// key neither blocks nor overwrites a later one. Random names have a channel of their own, because asking for one must
// not cancel the check of the name in the field.
import { make_request_channel, type RequestChannel } from '../../battle/server/request_channel.ts';
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { message_markup } from '../message_markup.ts';
import { client_hide_element, element, input_text, set_input, show_element_if } from '../page.ts';
import { client_loc_const_login, client_loc_const_register } from '../texts/messages.ts';
import { type NicknameRefusal, nickname_refusal } from './nickname_rules.ts';

/** What is known about the name in the field. */
type NameState = 'open' | 'refused' | 'accepted' | 'unanswered';

let name_state: NameState = 'open';
let refusal_stands = false; // the line says that the registration was refused, even when the name is good

interface CheckSlot {
  channel: RequestChannel;
  /** The question that was sent last. */
  ask: string;
}

let slots: CheckSlot[] = [];
let domain_name = '';
let random_nick_cnt = 0;
let name_before_random = ''; // what the field held when a random name was asked for

const check_slots = 10;
const random_slot = check_slots;

/** Returns true when the name in the field may be registered. */
export const is_name_accepted = () => name_state === 'accepted';

/** Returns true when the site has given no answer about the name in the field. */
export const is_name_unanswered = () => name_state === 'unanswered';

/** Resets the checks. Called for each new registration page. */
export function start_nickname_checks() {
  for (const { channel } of slots) channel.drop();
  domain_name = shell.kdv_client_domain;
  random_nick_cnt = 0;
  name_state = 'open';
  slots = Array.from({ length: check_slots + 1 }, (_, slot) => ({
    channel: make_request_channel({
      load: ({ status, text }) => take_answer(slot, status === 200 ? text : ''),
      error: () => take_answer(slot, ''),
    }),
    ask: '',
  }));
}

/** Checks the name in the field. Called at every change of the field, and at keys that change nothing. */
export function check_nick() {
  const name = input_text('nickname');
  name_state = 'open';
  refusal_stands = false;
  show_name_message('\u00a0');
  set_play_look(false);
  if (!name) return;
  const refusal = nickname_refusal(name);
  if (refusal) {
    name_state = 'refused';
    show_name_message(refusal_message(refusal), 'bad');
    return;
  }
  const question = `r=${config.name_check_r}&home=1&username=${encodeURIComponent(name)}`;
  ask(name.length % check_slots, name, `checkusername.php?${question}`);
}

/**
 * Checks the name again after the site has refused the registration without a reason. By now the site may have
 * something against the name.
 */
export function check_nick_after_refusal() {
  check_nick();
  if (name_state !== 'open') return;
  refusal_stands = true;
  show_name_message(client_loc_const_register.reg_refused[shell.client_lang], 'bad');
}

export function getRandName() {
  random_nick_cnt++;
  name_before_random = input_text('nickname');
  ask(random_slot, random_question(), 'kdv_nick_gen.php?action=get_rand_nick');
}

const random_question = () => `random_nick${random_nick_cnt}`;

function ask(slot: number, question: string, address: string) {
  slots[slot].ask = question;
  slots[slot].channel.get(domain_name + address);
}

/** Takes the answer to a slot's question. An empty text means that there was no answer. */
function take_answer(slot: number, answer: string) {
  const question = slots[slot].ask;
  const random_name = /^random_nick:(.*)$/s.exec(answer)?.[1];
  if (slot === random_slot && question === random_question()) {
    if (input_text('nickname') !== name_before_random) return; // the player is writing a name of his own
    if (!answer) show_server_error();
    if (random_name === undefined || answer.length >= 200) return;
    set_input('nickname', random_name);
    refusal_stands = false;
    accept_name(slot);
    return;
  }
  // The field has changed since the question, or already has a message.
  if (name_state !== 'open' || question !== input_text('nickname')) return;
  if (answer.length > 8 && answer.indexOf('<b>OK</b>') > 0) accept_name(slot);
  else if (!answer) {
    name_state = 'unanswered';
    show_server_error();
  } else {
    name_state = 'refused';
    show_name_message(message_markup(answer), 'bad');
  }
}

function accept_name(slot: number) {
  name_state = 'accepted';
  if (!refusal_stands) {
    show_name_message(bold(client_loc_const_register.good_nick[shell.client_lang]), 'good');
  }
  set_play_look(true);
  // Names of ten characters, in slot 0, hide the arrow, too: random names once shared that slot
  if (slot === random_slot || slot === 0) client_hide_element('arrrow_rand_nick');
}

function set_play_look(active: boolean) {
  set_play_button(active);
  show_element_if('arrrow_start_game', active);
}

/** Makes the Play button gold or silver. It can be pressed in either colour. */
export function set_play_button(gold: boolean) {
  const button = element('btn_reg');
  button?.classList.toggle('btns', gold);
  button?.classList.toggle('btns_silver', !gold);
}

export function show_name_message(message: string | Node, look?: 'good' | 'bad') {
  const line = element('div_nick');
  line?.replaceChildren(message);
  line?.classList.toggle('good', look === 'good');
  line?.classList.toggle('bad', look === 'bad');
}

export const show_server_error = () =>
  show_name_message(client_loc_const_login.client_login_server_error[shell.client_lang], 'bad');

function refusal_message({ message, character }: NicknameRefusal) {
  const text = client_loc_const_register[message][shell.client_lang];
  const line = document.createElement('span');
  // What the player typed is inserted as text, never as markup.
  if (character) line.append(`\u00a0${text} "`, bold(character), '"');
  else line.append('\u00a0', bold(text));
  return line;
}

function bold(text: string) {
  const element = document.createElement('b');
  element.textContent = text;
  return element;
}
