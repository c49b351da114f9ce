// Checks the site's battle page on phones, a tablet and a desktop, in both languages. Looks for layout faults, and for
// controls that the client uses but the page lacks.
import { beforeAll, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { operations } from '../battle/operations.ts';
import { control_groups, is_window_open } from '../battle/page/control_groups.ts';
import { show_div_arrow } from '../battle/page/page_arrow.ts';
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { battle } from '../battle/state.ts';
import { page_faults, stand_still } from '../client/pages/page_faults_fixture.ts';
import '../client/pages/pages.css';
import { key_down_event, key_up_event } from '../input/keys/key_events.ts';
import { point_at_open_chat } from '../interface/chat/chat_setup.ts';
import { hide_windows } from '../interface/windows.ts';
import { creature_portrait } from '../playback/creature_portrait.ts';
import { check_fin_pressed_level } from '../playback/hint_arrows/after_battle.ts';
import { arrow_point } from '../playback/hint_arrows/arrow_point.ts';
import { replay_controls } from '../playback/replay_controls.ts';
import { show_reg_screen } from '../playback/tutorial/faction_choice.ts';
import { btn_collapse_release } from '../turn_order/button_folding.ts';
import { hide_war_buttons } from '../turn_order/war_buttons.ts';
import { make_battle_page } from './battle_page.ts';
import { turn_buttons } from './buttons.ts';
import './battle_page.css';
import type { HintArrow } from '../field/interface_sprites.ts';

const element = (id: string) => document.getElementById(id)!;

/** Elements that are visible at the same time, one line for each situation. */
const views = [
  'wait_button defend_button magicbook_button shift_on btn_collapse info_on btn_defeat fastbattle_on fullscreen_on area_chat_header_area',
  'make_ins separate_button backarmy_button confirm_ins info_on area_chat_header_area',
  'make_ins confirm_def_ins confirm_ins info_on fullscreen_on area_chat_header_area',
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

/**
 * The windows. `beside_field` is the height (px) of the room that the client leaves below the canvases of a tall
 * window; `rows_per_column` is the shape of the field, 1 by default.
 */
const windows = [
  { width: 360, height: 640, beside_field: 100 },
  { width: 390, height: 844, beside_field: 196 },
  { width: 390, height: 844, beside_field: 0, rows_per_column: 2 },
  { width: 640, height: 360, beside_field: 0 },
  { width: 800, height: 360, beside_field: 0 },
  { width: 844, height: 390, beside_field: 0 },
  { width: 844, height: 340, beside_field: 0 }, // under a browser's address bar
  { width: 1180, height: 820, beside_field: 0 },
  { width: 820, height: 850, beside_field: 0 },
];

beforeAll(async () => {
  document.body.innerHTML = '<section id="client_war" class="client_screen"></section>';
  make_battle_page(element('client_war'));
  element('full_container').classList.add('touch_layout');
  element('win_Loader').style.display = 'none';
  point_for_beginners();
  const army = creature_portrait(1, '').outerHTML.repeat(6);
  element('finalresult_text').innerHTML = `Победа!<br>Опыт: 998<br>Потери:<br>${army}<br>${army}<br>Соперник`;
  await stand_still();
});

/** Shows an arrow at every control that an arrow may ever point at. */
function point_for_beginners(): void {
  Object.assign(battle, { pl_level: 1, heroes: [0, 1], close_fin_pressed: true, steknumber: [0, 2] });
  for (const id of ['wait_button', 'defend_button', 'magicbook_button']) show_div_arrow(id);
  check_fin_pressed_level();
  arrow_point({ x1: 'exbut1', y1: 0 } as HintArrow);
  show_div_arrow('confirm_ins');
  element('area_chat').style.display = 'block';
  point_at_open_chat();
  element('area_chat').style.display = 'none';
}

/** Returns true when the result's text doesn't fit its window. The player must see the losses without scrolling. */
function is_result_cut(): boolean {
  const { scrollHeight, clientHeight } = element('finalresult_text').parentElement!;
  return scrollHeight > clientHeight;
}

test('has every control that comes and goes', () => {
  const made_by_nobody = ['info_button', 'btn_runesDesktop']; // the window of runes has a button of its own instead
  const ids = Object.values(control_groups).flat();
  expect(ids.filter((id) => !element(id) && !made_by_nobody.includes(id))).toEqual([]);
});

const shown_of = (ids: string[]) => ids.filter((id) => element(id).style.display !== 'none');

/** Shows these elements, runs `act`, and returns the ids of those that are still visible. Then hides them again. */
function left_after(ids: string[], act: () => void): string[] {
  ids.forEach(show_button);
  act();
  const left = shown_of(ids);
  ids.forEach(hide_button);
  return left;
}

test('the buttons of a turn fold away, and go when it ends', () => {
  const of_others = [
    ...control_groups.placement,
    ...control_groups.chosen_stack,
    ...Object.keys(replay_controls),
  ];
  const buttons = turn_buttons.filter(({ id }) => !of_others.includes(id));
  const in_use = buttons.filter(({ look }) => look === 'medal_on').map(({ id }) => id); // they end a mode
  const ids = buttons.map(({ id }) => id);
  expect(left_after(ids, btn_collapse_release)).toEqual(in_use);
  expect(left_after(ids, () => hide_war_buttons(true))).toEqual([]);
});

test('a window gives way to the next one, and the battle rests under it', () => {
  const ids = [...document.querySelectorAll('.over_all')].map(({ id }) => id);
  const is_at_rest = (id: string) => {
    show_button(id);
    const rests = is_window_open();
    hide_button(id);
    return rests;
  };
  const after_battle = ['faction_Select', 'win_BattleResult']; // these only open when there is nothing left to order
  expect(ids.filter((id) => !is_at_rest(id))).toEqual(after_battle);
  const answered_first = ['win_Mission', 'faction_Select', 'scroll_runes', 'win_dialog'];
  expect(left_after(ids, hide_windows)).toEqual(answered_first);
  hide_button('finish_return'); // it leads back to the result window
});

const release = (id: string) => element(id).dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
const is_shown = (id: string) => element(id).style.display !== 'none';

test('Escape closes every window that has a close button, and then no page', () => {
  operations.hide_windows = hide_windows;
  const is_used = () => {
    const key = new KeyboardEvent('keydown', { keyCode: 27, cancelable: true });
    key_down_event(key);
    key_up_event(key);
    return key.defaultPrevented;
  };
  const ids = [...document.querySelectorAll('.over_all:has(.win_close)')].map(({ id }) => id);
  const kept = ids.filter((id) => {
    show_button(id);
    if (id === 'scroll_runes') show_button('rune_off_button'); // the window and this button appear together
    return !is_used() || is_shown(id);
  });
  expect(kept).toEqual([]);
  expect(is_used()).toBe(false);
  hide_button('finish_return');

  show_button('info_off');
  expect([is_used(), is_shown('info_off')], 'it ends the information mode').toEqual([true, false]);
  hide_button('info_on');
  ['magicbook_button_close', 'win_InfoHero'].forEach(show_button);
  expect([is_used(), is_shown('magicbook_button_close')], 'a spell is still aimed').toEqual([true, true]);
  hide_button('magicbook_button_close');
});

test('Escape in the field of the chat closes it with everything else, and does not go back a page', () => {
  release('area_chat_header_area');
  show_button('info_off');
  element('chattext').focus();
  const key = new KeyboardEvent('keydown', { key: 'Escape', keyCode: 27, bubbles: true, cancelable: true });
  document.addEventListener('keydown', key_down_event, { once: true });
  element('chattext').dispatchEvent(key);
  key_up_event(key);
  expect(key.defaultPrevented).toBe(true);
  expect(shown_of(['area_chat', 'info_off'])).toEqual([]);
  ['area_chat_header_area', 'info_on'].forEach(hide_button);
});

test("whatever closes the window that splits a stack brings back the placement's buttons", () => {
  // With `inssubmit` the army itself isn't drawn
  Object.assign(battle, { initialized: true, playero: 1, setted_atb: true, inssubmit: true });
  show_button('win_SeparateArmy');
  hide_windows(true);
  const placement = ['confirm_ins', 'info_on'];
  expect(shown_of(['win_SeparateArmy', ...placement])).toEqual(placement);
  placement.forEach(hide_button);
  Object.assign(battle, { initialized: false, playero: 0, setted_atb: false, inssubmit: false });
});

/** Returns whether a tap on the control's middle reaches it. */
const is_hit = (id: string) => {
  const { x, y, width, height } = element(id).getBoundingClientRect();
  return element(id).contains(document.elementFromPoint(x + width / 2, y + height / 2));
};
const end_animations = () => {
  for (const animation of document.getAnimations()) {
    if (animation.effect?.getComputedTiming().iterations !== Infinity) animation.finish();
  }
};

test('an impatient tap neither chooses a faction nor closes a task before it is seen', () => {
  const hits: boolean[] = [];
  show_reg_screen(true);
  end_animations();
  hits.push(is_hit('faction1'));
  show_reg_screen(false);
  hits.push(is_hit('faction1'));
  end_animations();
  hits.push(is_hit('faction1'));
  hide_button('faction_Select');
  show_button('win_Mission');
  const beside = () => !document.elementFromPoint(2, innerHeight / 2)?.closest('#win_Mission');
  hits.push(is_hit('btn_next_Mission'), beside());
  end_animations();
  hits.push(is_hit('btn_next_Mission'), beside());
  hide_button('win_Mission');
  expect(hits).toEqual([false, false, true, false, false, true, true]);
});

test('a task is not hidden by a window that is open already, unless that one asks a question', () => {
  show_button('win_Mission');
  end_animations();
  const ids = [...document.querySelectorAll('.over_all:not(#win_Mission)')].map(({ id }) => id);
  const above = ids.filter((id) => {
    show_button(id);
    end_animations();
    const is_above = !is_hit('btn_next_Mission');
    hide_button(id);
    return is_above;
  });
  expect(above).toEqual(['win_SeparateArmy', 'win_dialog']);
  hide_button('win_Mission');
});

test('the page is arranged for fingers in every battle, also in those for which the client asks nothing', async () => {
  const { classList } = element('full_container');
  classList.remove('touch_layout');
  battle.android = true;
  element('pole').append(document.createElement('canvas')); // the battle opens
  await expect.poll(() => classList.contains('touch_layout')).toBe(true);
  battle.android = false;
});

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
  expect([hint(), end.defaultPrevented]).toEqual([undefined, true]); // so no mouse press follows the touch
});

test('a mouse is told the name of a button that it comes to, not of one that a press has put under it', () => {
  vi.useFakeTimers();
  const button = element('btn_settings');
  button.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, clientX: 7 }));
  const names = [7, 8].map((clientX) => {
    button.dispatchEvent(new PointerEvent('pointerover', { bubbles: true, pointerType: 'mouse', clientX }));
    vi.advanceTimersByTime(400);
    return document.querySelector('.page_hint')?.textContent;
  });
  button.dispatchEvent(new MouseEvent('mousedown', { bubbles: true }));
  vi.useRealTimers();
  expect(names).toEqual([undefined, expect.any(String)]);
});

const buttons = ['wait_button', 'info_on', 'fastbattle_on', 'area_chat_header_area'];

test.each([
  { open: 'win_InfoCreature', beside: buttons, target: 'pole' },
  { open: 'win_InfoCreature', beside: ['area_chat'], target: 'pole' },
  { open: 'win_Settings', beside: buttons, target: 'pole' },
  { open: 'win_dialog', beside: buttons, target: 'win_dialog' },
])('with $open open, a press beside it on $beside goes to $target', async ({ open, beside, target }) => {
  await page.viewport(1180, 820);
  const shown = [open, ...beside].map(element);
  for (const { style } of shown) style.display = '';
  const hit = shown.slice(1).map((control) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    return document.elementFromPoint(x + width / 2, y + height / 2)?.id;
  });
  for (const { style } of shown) style.display = 'none';
  expect(hit).toEqual(hit.map(() => target));
});

const orders = ['wait_button', 'defend_button'];

test.each([
  { width: 390, height: 844, stay: [...orders, 'info_on'], come: ['magicbook_button', 'rune_button'] },
  { width: 820, height: 1180, stay: [...orders, 'info_on'], come: ['magicbook_button', 'rune_button'] },
  { width: 844, height: 390, stay: [...orders, 'info_on'], come: ['magicbook_button', 'rune_button'] },
  { width: 1180, height: 820, stay: orders.map((id) => `${id}2`), come: ['magicbook_button2'] },
])('no button moves when others come, $width x $height, $come', async ({ width, height, stay, come }) => {
  await page.viewport(width, height);
  const shown = ['area_chat_classic', ...stay];
  shown.forEach(show_button);
  const places = () => stay.map((id) => element(id).getBoundingClientRect().toJSON());
  const before = places();
  come.forEach(show_button);
  const after = places();
  [...shown, ...come].forEach(hide_button);
  expect(after).toEqual(before);
});

test('a button that takes the place of the one just pressed does not blink', () => {
  const next = element('play_button');
  next.style.setProperty('animation', 'come_in 1s backwards', 'important'); // this test's page stands still
  show_button('pause_button');
  element('pause_button').addEventListener('mouseup', () => show_button('play_button'), { once: true });
  release('pause_button');
  const { opacity } = getComputedStyle(next);
  next.style.animation = '';
  ['pause_button', 'play_button'].forEach(hide_button);
  expect(opacity).toBe('1');
});

for (const { width, height, beside_field, rows_per_column = 1 } of windows) {
  test.each(['ru', 'en'])(`${width} x ${height}, field 1 x ${rows_per_column}, %s`, async (language) => {
    await page.viewport(width, height);
    document.documentElement.lang = language;
    element('layout_container').style.setProperty('--beside_field', `${beside_field}px`);
    element('client_war').style.setProperty('--rows_per_column', String(rows_per_column));
    const found = views.flatMap((view) => {
      const shown = view.split(' ').map(element);
      for (const { style } of shown) style.display = '';
      const faults = page_faults(40).map((fault) => `${view.split(' ')[0]}: ${fault}`);
      if (is_result_cut()) faults.push('the result is cut off');
      for (const { style } of shown) style.display = 'none';
      return faults;
    });
    expect(found).toEqual([]);
  });
}
