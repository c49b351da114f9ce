// For tests and pictures: leads a phone with the app through every screen, as a player would find them.
import type { Page } from 'playwright';
import { open_registration, press, screen, site } from './app_fixture.ts';
import { wait_for_battle } from './arrows_fixture.ts';

/** What the tour does on each screen. A window may close when the phone is turned; `open` opens it again. */
export type Look = (name: string, open?: () => Promise<unknown>) => Promise<void>;

export async function tour(page: Page, look: Look, name = 'Anna Gale'): Promise<void> {
  const tap = (id: string) => press(page.locator(`[id="${id}"]`));
  await screen(page, 'client_main');
  await look('menu');
  await tap('client_settings_button');
  await look('settings');
  await tap('client_back_in_menu');
  await tap('client_continue_game');
  await refused_login(page);
  await look('login');
  await tap('client_back_in_menu');
  await tour_of_battle(page, look);

  await open_registration(page);
  await look('gender');
  await tap('btn_back');
  await look('faction');
  await tap('4');
  await tap('btn_next');
  await look('name');
  await tap('btn_HintCharacterName');
  await look('hint');
  await tap('btn_x_win_InputFieldHint');
  await page.locator('#nickname').fill(name);
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });
  await look('accepted name');
  await tap('btn_reg');
  await site(page).getByRole('heading', { name }).waitFor();
  await look('site');
  const link = (address: string) => site(page).locator(`a[href="${address}"]`);
  await press(link('map.php'));
  await link('home.php').waitFor();
  await look('page of the site');
  await press(link('home.php'));
  await press(link('home.php?app_switch_account'));
  await screen(page, 'client_login');
  await look('saved characters');
}

/** Tries wrong passwords until the login asks for the characters of a picture, which it does after three. */
async function refused_login(page: Page): Promise<void> {
  await page.fill('#login_name', 'Nobody');
  await page.fill('#login_password', 'wrong');
  while (!(await page.locator('#login_code_field').isVisible())) {
    await press(page.locator('#btn_login')); // without effect until the last answer has been read
    await page.waitForTimeout(100);
  }
}

async function tour_of_battle(page: Page, look: Look): Promise<void> {
  await press(page.locator('#client_newplayer'));
  await wait_for_battle(page, 86);
  const next = page.locator('#btn_next_Mission');
  await next.waitFor();
  await look('task');
  await press(next);
  await look('help');
  await page.evaluate('battle_client.hide_reghint()');
  const windows = {
    battle: "['cancel_todo', 'confirm_todo', 'help_button'].forEach(battle_client.show_button)",
    creature: 'battle_client.showinfo(7)',
    effects: 'battle_client.showinfo(7); battle_client.show_any_info(7)',
    'choice of a faction': 'battle_client.show_reg_screen(false)',
  };
  for (const [name, open] of Object.entries(windows)) {
    await look(name, () => page.evaluate(open));
    await page.evaluate('battle_client.hide_windows()');
  }
}
