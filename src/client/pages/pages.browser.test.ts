// Checks every screen for layout faults, on small phones and in both languages.
import { beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import start_page from '../../../index.html?raw';
import { shell } from '../../battle/shell_border.ts';
import * as page_texts from '../texts/page_texts.ts';
import { client_loc_translate } from '../translate.ts';
import { page_faults, stand_still } from './page_faults_fixture.ts';
import register_page from './register.html?raw';
import war_simple_page from './war_simple.html?raw';
import './pages.css';

/** Each screen with the elements that are open on it, the most that can show at the same time. */
const views = [
  ['client_main'],
  ['client_settings', 'alt_server_set', 'field_change_account2'],
  ['client_login', 'login_code_field', 'field_change_account', 'field_forgot_pass'],
  ['client_error'],
  ['client_register', 'win_faction_Select'],
  ['client_register', 'win_gender_Select'],
  ['client_register', 'win_make_Acount'],
  ['client_register', 'win_InpuFieldHint', 'HintCharacterName'],
  ['client_war', 'help_button', 'area_chat_header_area', 'cancel_todo', 'confirm_todo'],
  ['client_war', 'faction_Select'],
  ['client_war', 'win_InfoCreature', 'cre_info_rage'],
  ['client_war', 'win_InfoCreatureEffect'],
  ['client_war', 'win_InfoHero'],
  ['client_war', 'area_chat'],
];

const phones = [
  { width: 360, height: 640, notch: 0 },
  { width: 640, height: 360, notch: 0 },
  { width: 844, height: 390, notch: 47 },
];

const element = (id: string) => document.getElementById(id)!;

beforeAll(async () => {
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  element('client_register').innerHTML = register_page;
  element('client_war').innerHTML = war_simple_page;
  element('client_login_block').classList.remove('invisible');
  element('win_Loader').style.display = 'none';
  document.body.style.fontSize = '12px'; // as a battle leaves it
  await stand_still();
});

test('every text has its element', () => {
  const { client_loc_replace_war, ...start_and_register } = page_texts;
  const ids = Object.values(start_and_register).flatMap(Object.keys);
  // The battle page offers six factions; the rules link comes with its text.
  const offered = Object.keys(client_loc_replace_war).filter((id) => !/war[6-9]_div/.test(id));
  expect([...ids, ...offered].filter((id) => !element(id))).toEqual([]);
});

for (const { width, height, notch } of phones) {
  test.each(['ru', 'en'])(`${width} x ${height}, %s`, async (language) => {
    await page.viewport(width, height);
    document.documentElement.lang = language;
    document.documentElement.style.setProperty('--notch', `${notch}px`);
    shell.client_lang = language === 'ru' ? 0 : 1;
    for (const table of ['main', 'login', 'register', 'war'] as const) client_loc_translate(table);

    const found: string[] = [];
    for (const view of views) {
      const close = open(view);
      found.push(...page_faults().map((fault) => `${view[0]} ${view[1] ?? ''}: ${fault}`));
      close();
    }
    expect(found).toEqual([]);
  });
}

test('a task lies over an open card', () => {
  const close = open(['client_war', 'win_Mission', 'win_InfoCreature']);
  const top = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  expect(top?.closest('.over_all')?.id).toBe('win_Mission');
  close();
});

/** Opens a screen and returns a function that closes it again. */
function open([screen, ...opened]: string[]) {
  const hidden = opened.map((id) => ({ shown: element(id), display: element(id).style.display }));
  for (const other of document.querySelectorAll<HTMLElement>('.client_screen'))
    other.hidden = other.id !== screen;
  element('client_back_in_menu').hidden = /main|error/.test(screen);
  for (const { shown } of hidden) {
    shown.hidden = false;
    shown.style.display = '';
  }
  return () => {
    for (const { shown, display } of hidden) {
      shown.hidden = !display;
      shown.style.display = display;
    }
  };
}
