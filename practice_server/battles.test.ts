// Both battles of a newcomer in the running client, fought with real taps.
import { chromium } from 'playwright';
import { expect, test } from 'vitest';
import { find_chromium } from '../tools/find_chromium.ts';
import { press, screen, serve_app, site, take_phone } from './app_fixture.ts';
import { follow_arrows, wait_for_battle } from './arrows_fixture.ts';

serve_app('battles_test');

const faction_choice = '#faction_Select:not([style*="opacity: 0"])';

test('a newcomer follows the arrows through both battles, then names a character', async () => {
  const { page } = await take_phone();
  await page.locator('#client_newplayer').tap();
  await follow_arrows(page, 86, faction_choice);
  await page.locator('#faction4').tap();
  await follow_arrows(page, 87, '#client_register #btn_next');
  await page.locator('#btn_next').tap();
  await page.locator('#nickname').fill('Rowan Reed');
  await page.locator('#btn_reg.btns').tap();
  await site(page).getByRole('heading', { name: 'Rowan Reed' }).waitFor();
  expect(await page.evaluate('battle_client.no_webgl')).toBe(false);
});

test('a device without WebGL plays the first battle too', async () => {
  const args = ['--disable-3d-apis'];
  const other_browser = await chromium.launch({ executablePath: find_chromium(), args });
  const { page } = await take_phone({ on: other_browser });
  await page.locator('#client_newplayer').tap();
  await follow_arrows(page, 86, faction_choice);
  expect(await page.evaluate('battle_client.currentTip')).toBe(0);
  await other_browser.close();
});

test('a faction touched twice asks for one second battle', async () => {
  const { page, requests } = await take_phone();
  await screen(page, 'client_main');
  const answer = page.waitForResponse(/stage=1/);
  await page.evaluate(() => {
    const { client_load } = globalThis as unknown as { client_load(tip: string, value: number): void };
    client_load('regwar2', 10);
    client_load('regwar2', 10);
  });
  const asked = () => requests.filter((request) => request.includes('stage=1'));
  await answer;
  expect(asked()).toEqual([
    'GET start_en/battle.php?stage=1&race=10&mobile_app_first_step=1&lastturn=-2&lastmess=0&lastmess2=0&lastdata=1&warid=-1&small_field=1',
  ]);
});

test('the files of the first battle come while the main menu shows', async () => {
  const { page } = await take_phone();
  await page.waitForFunction(() => {
    const files = performance.getEntriesByType('resource');
    return files.some(({ name }) => name.includes('png40/mercfootmanani')); // the last figure to load
  });
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await press(page.locator('#client_newplayer'));
  await wait_for_battle(page, 86);
  expect(
    asked.filter((url) => /png40\/(merc|sceleton|skmarksman|zombie|lands\/land_snow_demo.jpg)/.test(url)),
  ).toEqual([]);
});

test('coming and going during the first battle', async () => {
  const { page, requests } = await take_phone();
  const battle_starts = () => requests.filter((request) => request.endsWith('battle.php')).length;

  // The player presses "Continue" while the battle's code is still loading. When the code arrives, the battle must not
  // start.
  let let_it_come = () => {};
  const held_back = new Promise<void>((resolve) => {
    let_it_come = resolve;
  });
  await page.route('**/assets/combat_client*.js', (route) => held_back.then(() => route.continue()));
  await page.reload(); // the code may have loaded before it was held back
  await screen(page, 'client_main');
  await press(page.locator('#client_newplayer'));
  await page.keyboard.press('Escape');
  await press(page.locator('#client_continue_game'));
  let_it_come();
  await page.waitForFunction('globalThis.battle_client');
  expect(battle_starts()).toBe(0);

  await page.keyboard.press('Escape');
  await press(page.locator('#client_newplayer'));
  await expect.poll(battle_starts).toBe(1);

  // The player comes back to the battle where he left it. Its music only plays on its own screen.
  const music = () => page.evaluate('battle_client.current_music_id');
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
  await expect.poll(() => page.evaluate('battle_client.initialized')).toBe(true);
  expect(await music()).toBe('');
  await press(page.locator('#client_newplayer'));
  await screen(page, 'client_war');
  expect(await music()).toBe('battle_music');
  expect(battle_starts()).toBe(1);
});
