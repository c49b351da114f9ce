// Looks at the site's battle page on phones, a tablet and a desktop, in both languages, for what spoils it, and for
// controls that the client knows and the page lacks.
import { beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { control_groups } from '../battle/page/control_groups.ts';
import { page_faults, stand_still } from '../client/pages/page_faults_fixture.ts';
import '../client/pages/pages.css';
import { make_battle_page } from './battle_page.ts';
import './battle_page.css';

const element = (id: string) => document.getElementById(id)!;

/** What shows at once. */
const views = [
  'wait_button defend_button magicbook_button shift_on info_on btn_defeat fastbattle_on fullscreen_on area_chat_header_area',
  'make_ins separate_button backarmy_button confirm_ins info_on area_chat_header_area',
  'confirm_todo cancel_todo info_on',
  'pause_button speed1_button back_to_home finish_return',
  'area_chat',
  'magic_book',
  'scroll_runes',
  'win_Settings',
  'win_FullLog',
  'win_BattleControl',
  'win_InfoHero2',
  'win_BattleResult',
  'win_SeparateArmy',
];

/** The room below the canvases of a tall window, as the client lays them out. */
const windows = [
  { width: 360, height: 640, beside_field: 100 },
  { width: 390, height: 844, beside_field: 196 },
  { width: 640, height: 360, beside_field: 0 },
  { width: 844, height: 390, beside_field: 0 },
  { width: 1180, height: 820, beside_field: 0 },
];

beforeAll(async () => {
  document.body.innerHTML = '<section id="client_war" class="client_screen"></section>';
  make_battle_page(element('client_war'));
  element('full_container').classList.add('touch_layout');
  element('win_Loader').style.display = 'none';
  await stand_still();
});

test('has every control that comes and goes', () => {
  const made_by_nobody = ['info_button', 'btn_runesDesktop']; // the window of runes has a foot of its own
  const ids = Object.values(control_groups).flat();
  expect(ids.filter((id) => !element(id) && !made_by_nobody.includes(id))).toEqual([]);
});

const release = (id: string) => element(id).dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
const is_shown = (id: string) => element(id).style.display !== 'none';

test('the chat takes the place of its button, and gives it back', () => {
  release('area_chat_header_area');
  expect(['area_chat_header_area', 'area_chat'].map(is_shown)).toEqual([false, true]);
  release('chat_panelClose_btn');
  expect(['area_chat_header_area', 'area_chat'].map(is_shown)).toEqual([true, false]);
  element('area_chat_header_area').style.display = 'none';
});

test('a long press tells the name of a button, in the language of the page', async () => {
  document.documentElement.lang = 'ru';
  element('btn_settings').dispatchEvent(new TouchEvent('touchstart', { bubbles: true }));
  const hint = () => document.querySelector('.page_hint')?.textContent;
  await expect.poll(hint).toBe('Настройки');
  const end = new TouchEvent('touchend', { bubbles: true, cancelable: true });
  element('btn_settings').dispatchEvent(end);
  expect([hint(), end.defaultPrevented]).toEqual([undefined, true]); // no press follows
});

test.each([
  ['win_InfoCreature', 'pole'],
  ['win_Settings', 'pole'],
  ['win_dialog', 'win_dialog'],
])('with %s open, a press on a button beside it goes to %s', async (open, target) => {
  await page.viewport(1180, 820);
  const shown = [open, 'wait_button', 'info_on', 'fastbattle_on', 'area_chat_header_area'].map(element);
  for (const { style } of shown) style.display = '';
  const hit = shown.slice(1).map((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    return document.elementFromPoint(x + width / 2, y + height / 2)?.id;
  });
  for (const { style } of shown) style.display = 'none';
  expect(hit).toEqual(hit.map(() => target));
});

for (const { width, height, beside_field } of windows) {
  test.each(['ru', 'en'])(`${width} x ${height}, %s`, async (language) => {
    await page.viewport(width, height);
    document.documentElement.lang = language;
    element('layout_container').style.setProperty('--beside_field', `${beside_field}px`);
    const found = views.flatMap((view) => {
      const shown = view.split(' ').map(element);
      for (const { style } of shown) style.display = '';
      const faults = page_faults(40).map((fault) => `${view.split(' ')[0]}: ${fault}`);
      for (const { style } of shown) style.display = 'none';
      return faults;
    });
    expect(found).toEqual([]);
  });
}
