import { expect, test } from 'vitest';
import { start_fake_server } from '../../battle/server/fake_server.ts';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { prepare_runes, release_rune, rune_button_onRelease } from './rune_buttons.ts';

const requests = start_fake_server();

test('only a rune that can be used closes the scroll and is sent', () => {
  open_field(9, 8);
  add_stack();
  const runes_enable = [1, 0, 0, 1, 0, 0, 0, 0, 0, 0];
  Object.assign(battle, { android: true, activeobj: 1, runes_enable });
  const ids = ['rune1', 'rune3', 'rune10'];
  document.body.innerHTML = `<div id="scroll_runes">${ids.map((id) => `<button id="${id}"></button>`).join('')}</div>`;
  const controls = ids.map((id) => document.getElementById(id)!);
  for (const control of controls) control.addEventListener('mouseup', release_rune);
  prepare_runes();
  expect(controls.map(({ className }) => className)).toEqual(['', 'spell_btn', 'spell_btn']);
  rune_button_onRelease();
  controls[0].dispatchEvent(new Event('mouseup'));
  expect([requests.length, battle.buttons_visible.scroll_runes]).toEqual([0, 1]);
  controls[2].dispatchEvent(new Event('mouseup'));
  expect(requests[0].address).toContain('magical=rune0&');
  expect(battle.buttons_visible.scroll_runes).toBe(0);
});
