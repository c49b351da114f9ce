import { beforeEach, expect, test, vi } from 'vitest';
import start_page from '../../index.html?raw';
import { take_fake_phone } from './fake_phone.ts';
import { client_newplayer_click, error_button_click } from './main_menu.ts';
import { client_set_lang1, client_set_lang2 } from './settings_screen.ts';
import { load_combat_client } from './tutorial/battle_door.ts';

vi.mock('./tutorial/battle_door.ts', () => ({
  combat_client: () => undefined,
  only_new_page_helps: () => false,
  page_can_be_had: async () => false,
  load_combat_client: vi.fn(() => Promise.reject(new Error('offline'))),
  resume_battle_music: () => {},
  stop_battle_music: () => {},
}));

beforeEach(() => {
  document.body.innerHTML = new DOMParser().parseFromString(start_page, 'text/html').body.innerHTML;
  take_fake_phone();
});

test('a battle whose code does not come ends in the connection error, which tries it again', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const alert = vi.spyOn(window, 'alert').mockReturnValue();
  const is_shown = (id: string) => !document.getElementById(id)!.hidden;
  client_newplayer_click();
  await expect.poll(() => is_shown('client_error')).toBe(true);
  error_button_click();
  expect(is_shown('client_war')).toBe(true);
  expect(load_combat_client).toHaveBeenCalledTimes(2);
  expect(alert).not.toHaveBeenCalled();
});

test('a battle that is still loading changes its language with the app', () => {
  vi.mocked(load_combat_client).mockReturnValueOnce(new Promise(() => {}));
  client_newplayer_click();
  const names = [client_set_lang2, client_set_lang1].map((change) => {
    change();
    return document.getElementById('btn_next_Mission')!.textContent;
  });
  expect(names).toEqual(['Next', 'Далее']);
});
