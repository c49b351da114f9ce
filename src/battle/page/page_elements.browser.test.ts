import { beforeEach, expect, test } from 'vitest';
import { battle } from '../state.ts';
import { getCookie, setCookies } from './cookies.ts';
import { hide_button, is_visible_element, show_button } from './page_elements.ts';

beforeEach(() => {
  document.body.innerHTML = '<a id="wait" class="btn_disabled" style="display: inline-block"></a>';
});

test('a hidden control gets its own display style back and is enabled', () => {
  const wait = document.getElementById('wait')!;
  hide_button('wait');
  hide_button('wait');
  expect(is_visible_element('wait')).toBe(false);
  show_button('wait');
  expect(wait.style.display).toBe('inline-block');
  expect(wait.className).toBe('');
});

test('a window that was scrolled opens at its beginning again', () => {
  document.body.innerHTML =
    '<div id="win"><div class="win_scroll" style="height: 20px; overflow: auto"><p style="height: 99px"></p></div></div>';
  const text = document.querySelector('.win_scroll')!;
  text.scrollTop = 30;
  show_button('win');
  expect(text.scrollTop, 'while it is open').toBe(30);
  hide_button('win');
  show_button('win');
  expect(text.scrollTop).toBe(0);
});

test('a control is recorded as shown or hidden even if the page lacks it', () => {
  show_button('atb_next');
  expect(battle.buttons_visible.atb_next).toBe(1);
  hide_button('atb_next');
  expect(battle.buttons_visible.atb_next).toBe(0);
  expect(is_visible_element('atb_next')).toBe(false);
});

test('cookies keep text; a stored false reads as 0', () => {
  setCookies('combat_show_log', false);
  setCookies('combat_sound_volume', 40);
  setCookies('log', '100%');
  expect(getCookie('combat_show_log')).toBe(0);
  expect(getCookie('combat_sound_volume')).toBe('40');
  expect(getCookie('log')).toBe('100%');
  expect(getCookie('combat_show')).toBeUndefined();
});
