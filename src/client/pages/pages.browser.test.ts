// Looks at every screen on small phones, in both languages, for what spoils a screen: a text that runs out of its
// control, a control off the screen or under another one, or one too small for a finger.
import { beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import start_page from '../../../index.html?raw';
import { shell } from '../../battle/shell_border.ts';
import * as page_texts from '../texts/page_texts.ts';
import { client_loc_translate } from '../translate.ts';
import register_page from './register.html?raw';
import war_simple_page from './war_simple.html?raw';
import './pages.css';

/** A screen and what is open on it, the most that can show at once. */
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

const at_once = document.createElement('style');
at_once.textContent = '* { animation: none !important; transition: none !important; }';

const element = (id: string) => document.getElementById(id)!;

beforeAll(async () => {
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  element('client_register').innerHTML = register_page;
  element('client_war').innerHTML = war_simple_page;
  element('client_login_block').classList.remove('invisible');
  element('win_Loader').style.display = 'none';
  document.body.style.fontSize = '12px'; // as a battle leaves it
  document.head.append(at_once);
  await Promise.all([...document.fonts].map((face) => face.load()));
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
      found.push(...faults().map((fault) => `${view[0]} ${view[1] ?? ''}: ${fault}`));
      close();
    }
    expect(found).toEqual([]);
  });
}

/** Returns what closes it again. */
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

function faults() {
  const found: string[] = [];
  const windows = [...document.querySelectorAll('.over_all')].filter(is_visible);
  const scope = windows[0] ?? document; // a window covers the controls behind it
  const controls = [...scope.querySelectorAll('button, input:not([type=checkbox]), label')].filter(
    is_visible,
  );
  for (const control of controls) {
    const box = control.getBoundingClientRect();
    const text = text_box(control);
    const smallest = control.classList.contains('tab') ? 44 : 48;
    if (text && !is_inside(text, box)) found.push(`the text of ${control.id} runs out`);
    if (Math.min(box.width, box.height) < smallest) found.push(`${control.id} is too small`);
    if (!is_inside(box, frame_of(control))) found.push(`${control.id} is cut off`);
  }
  // The eye lies in the password's field.
  const things = [...controls, ...scope.querySelectorAll('.title, .message, .steps')]
    .filter((thing) => is_visible(thing) && thing.id !== 'password_eye')
    .map((thing) => ({
      thing,
      box: controls.includes(thing) ? thing.getBoundingClientRect() : text_box(thing),
    }));
  things.forEach(({ thing, box }, index) => {
    for (const other of things.slice(index + 1)) {
      if (box && other.box && overlap(box, other.box))
        found.push(`${name(thing)} and ${name(other.thing)} overlap`);
    }
  });
  return found;
}

const name = (thing: Element) => thing.id || thing.className;

const is_visible = (thing: Element) => thing.checkVisibility({ visibilityProperty: true });

/** Where the texts of an element lie; undefined for one without any. */
function text_box(thing: Element): DOMRect | undefined {
  const range = document.createRange();
  const texts: Node[] = [];
  const walker = document.createTreeWalker(thing, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const { currentNode } = walker;
    const parent = currentNode.parentElement!;
    if (currentNode.textContent?.trim() && is_visible(parent) && !parent.closest('.spoken'))
      texts.push(currentNode);
  }
  if (!texts.length) return undefined;
  range.setStartBefore(texts[0]);
  range.setEndAfter(texts.at(-1)!);
  return range.getBoundingClientRect();
}

/** The screen, or for what can be scrolled into view, as wide as what scrolls. */
function frame_of(control: Element) {
  const scrolled = control.closest('.win_scroll');
  if (!scrolled) return new DOMRect(0, 0, innerWidth, innerHeight);
  const { left, width } = scrolled.getBoundingClientRect();
  return new DOMRect(left, -1e4, width, 2e4);
}

const is_inside = (inner: DOMRect, outer: DOMRect) =>
  inner.left >= outer.left - 1 &&
  inner.right <= outer.right + 1 &&
  inner.top >= outer.top - 1 &&
  inner.bottom <= outer.bottom + 1;

const overlap = (one: DOMRect, other: DOMRect) =>
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > 1 &&
  Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 1;
