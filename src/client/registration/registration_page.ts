// The script of the registration page, which leads from the faction to the gender and then to the name.
import { shell } from '../../battle/shell_border.ts';
import {
  client_hide_element,
  client_show_element,
  element,
  is_shown,
  on_release,
  show_element_if,
} from '../page.ts';
import { creature_portraits, hero_pictures } from './faction_pictures.ts';
import { check_nick, getRandName, start_nickname_checks } from './nickname_checks.ts';
import { ask_for_registration_data } from './registration_data.ts';
import { check_form, start_registration_requests } from './registration_request.ts';

type Gender = 1 | 2; // male, female

let current_gender: Gender = 1;

/** Starts a registration. Runs each time the page has been inserted, when it is already on the screen. */
export function start_registration() {
  bind_controls();
  shell.current_race ||= 1;
  set_gender(1);
  set_faction_race(shell.current_race);
  start_registration_requests();
  ask_for_registration_data();
  start_nickname_checks();
}

function bind_controls() {
  for (let race = 1; race <= 10; race++) {
    on_click(String(race), () => set_faction_race(race));
  }
  on_click('btn_genderMale', () => choose_gender(1));
  on_click('btn_genderFemale', () => choose_gender(2));
  on_click('btn_next', show_name_step);
  on_click('btn_back', show_faction_step);
  on_click('btn_back2', show_gender_step);

  on_release('btn_RandName', getRandName);
  check_name_as_it_changes();
  element('btn_reg')?.addEventListener('click', () => check_form(current_gender));
  element('myForm')?.addEventListener('submit', (event) => {
    event.preventDefault();
    check_form(current_gender);
  });
  element('btn_HintCharacterName')?.addEventListener('click', toggle_name_hint);
  on_release('win_InpuFieldHint', () => client_hide_element('win_InpuFieldHint'));
}

/**
 * Checks the name once for each key, even if the key changes nothing. Also checks changes that come without a key, such
 * as a pasted name. Enter means Play; a check would wipe away what the player is told about the registration.
 */
function check_name_as_it_changes() {
  const name_field = element('nickname');
  let key_needs_check = true;
  name_field?.addEventListener('keydown', ({ key }) => {
    key_needs_check = key !== 'Enter';
  });
  name_field?.addEventListener('input', () => {
    key_needs_check = false;
    check_nick();
  });
  name_field?.addEventListener('keyup', () => key_needs_check && check_nick());
}

/** Handles a click on a button of the steps. These buttons leave no tap ring. */
function on_click(id: string, handler: () => void) {
  element(id)?.addEventListener('click', (event) => {
    event.stopPropagation();
    handler();
  });
}

function set_faction_race(race: number) {
  for (const tile of document.querySelectorAll('.hero_tooltip_btn')) {
    tile.classList.toggle('chosen', tile.id === String(race));
  }
  shell.current_race = race;
  const { male, female, banner } = hero_pictures(race);
  set_picture('gender_male', male);
  set_picture('gender_female', female);
  for (const behind_hero of document.querySelectorAll('.hero_banner'))
    behind_hero.setAttribute('src', banner);
  creature_portraits(race).forEach((address, index) => {
    set_picture(`portrait${index + 1}`, address);
  });
  show_gender_step();
}

const set_picture = (id: string, address: string) => element(id)?.setAttribute('src', address);

/** Chooses a gender. Pressing the chosen one again leads to the next step. */
function choose_gender(gender: Gender) {
  if (gender === current_gender) show_name_step();
  set_gender(gender);
}

function set_gender(gender: Gender) {
  current_gender = gender;
  element('btn_genderMale')?.classList.toggle('chosen', gender === 1);
  element('btn_genderFemale')?.classList.toggle('chosen', gender === 2);
}

const steps = ['win_faction_Select', 'win_gender_Select', 'win_make_Acount'];

function show_step(shown: string) {
  steps.forEach(client_hide_element);
  client_show_element(shown);
}

function show_faction_step() {
  show_step('win_faction_Select');
  element('gender_male')?.removeAttribute('src');
  element('gender_female')?.removeAttribute('src');
}

const show_gender_step = () => show_step('win_gender_Select');

function show_name_step() {
  show_step('win_make_Acount');
  element('nickname')?.focus();
}

function toggle_name_hint() {
  const was_shown = is_shown('win_InpuFieldHint') && is_shown('HintCharacterName');
  show_element_if('win_InpuFieldHint', !was_shown);
  if (was_shown) return;
  for (const description of document.querySelectorAll<HTMLElement>('.free_tooltip_description')) {
    description.hidden = description.id !== 'HintCharacterName';
  }
}
