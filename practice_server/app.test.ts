// Plays the whole app in Chromium against the practice server: real pages, reloads and a failing network.
import { request } from 'node:http';
import { type Browser, chromium, type Locator, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { find_chromium } from '../tools/find_chromium.ts';
import { follow_arrows } from './arrows_fixture.ts';

vi.setConfig({ testTimeout: 60_000 });

let server: ViteDevServer;
let browser: Browser;
let app_address: string;

beforeAll(async () => {
  server = await createServer({
    logLevel: 'error',
    cacheDir: 'node_modules/.vite/app_test', // a running development server keeps its own
    server: { port: 5600, strictPort: false, hmr: false, watch: null },
  });
  await server.listen();
  app_address = server.resolvedUrls!.local[0];
  browser = await chromium.launch({ executablePath: find_chromium() });
}, 30_000);

afterEach(() => behave('well'));

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** A phone with the app. It notes its requests to the servers and its console lines. */
async function take_phone({ locale = 'en-US', stored = {}, on = browser } = {}) {
  const context = await on.newContext({
    ...{ locale, hasTouch: true, isMobile: true, viewport: { width: 800, height: 400 } },
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  await page.addInitScript((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage[key] ??= value;
  }, stored);
  const requests: string[] = [];
  const lines: string[] = [];
  page.on('request', (request) => {
    const [, practice_page] = request.url().split('/practice/');
    if (practice_page) requests.push(`${request.method()} ${practice_page}`);
  });
  page.on('console', (line) => lines.push(line.text()));
  await page.goto(app_address);
  return { page, requests, lines };
}

const press = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
    element.click();
  });

const screen = (page: Page, id: string) =>
  page.locator(`#${id}:not([hidden])`).waitFor({ state: 'attached' });
const site = (page: Page) => page.frameLocator('.site_frame.shown');

/** What the combat client calls when the second battle is over. */
const open_registration = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { client_load(tip: string): void }).client_load('register'));

async function register(page: Page, name: string) {
  await open_registration(page);
  await press(page.locator('#btn_next'));
  await page.locator('#nickname').fill(name);
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });
  await press(page.locator('#btn_reg'));
  await site(page).getByRole('heading', { name }).waitFor();
}

const behave = (as: string, page = '') =>
  fetch(`${app_address}practice/behave?as=${as}${page && `&page=${page}`}`);

test('a newcomer registers, leaves, comes back and is logged in', async () => {
  const { page, requests, lines } = await take_phone();
  await screen(page, 'client_main');
  expect(requests.filter((request) => request.includes('app_first_run=1'))).toHaveLength(1);
  await register(page, 'Anna Gale');

  await press(site(page).getByText('Main menu'));
  await screen(page, 'client_main');
  await press(page.locator('#client_continue_game'));
  await site(page).getByRole('heading', { name: 'Anna Gale' }).waitFor();
  expect(requests.some((request) => request.includes('go_main_menu'))).toBe(false);

  await page.reload();
  await site(page).getByRole('heading', { name: 'Anna Gale' }).waitFor();
  expect(requests.at(-1)).toBe('GET site_en/home.php');
  expect(requests.filter((request) => request.includes('app_first_run=1'))).toHaveLength(1);

  const stored = await page.evaluate(() => localStorage.getItem('kdv_client_players') ?? '');
  expect(stored).toMatch(/^\[\{"id":\d+,"nick":"Anna Gale","blocked":0,"token":"\w+","token_id":"\w+"\}\]$/);
  const { token } = JSON.parse(stored)[0];
  const cookies = await page.context().cookies();
  expect(JSON.stringify([cookies, lines])).not.toContain(token);
});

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
  expect(await page.evaluate('battle_client.currentTip')).toBe(1);
}, 110_000);

test('a device without WebGL plays the first battle too', async () => {
  const args = ['--disable-3d-apis'];
  const other_browser = await chromium.launch({ executablePath: find_chromium(), args });
  const { page } = await take_phone({ on: other_browser });
  await page.locator('#client_newplayer').tap();
  await follow_arrows(page, 86, faction_choice);
  expect(await page.evaluate('battle_client.currentTip')).toBe(0);
  await other_browser.close();
}, 110_000);

test('on a phone the app starts as soon as its bridge is there', async () => {
  const page = await browser.newPage();
  await page.route('**/src/client/config.ts*', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/(PHONE_BRIDGE.), (''|"")/, '$1, "bridge.js"');
    await route.fulfill({ response, body });
  });
  const bridge = `window.phone_host = {
    platform: 'ios',
    operations: ['app_version'],
    call: async () => '2.3.4',
    listen: (event, listener) => event === 'ready' && setTimeout(listener),
  }`;
  await page.route('**/bridge.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: bridge }),
  );
  await page.goto(app_address);
  await page.getByText('2.3.4i').waitFor({ timeout: 4000 });
});

test('the latest saved character logs in at once, its token unchanged', async () => {
  const character = (id: number) => ({ id, nick: 'Ann', blocked: 0, token: `${id}"><b>`, token_id: 'я' });
  const stored = { kdv_client_players: JSON.stringify([character(11), character(77)]) };
  const { page, requests } = await take_phone({ stored });
  const posted = await page.waitForRequest((request) => request.method() === 'POST');
  expect([...new URLSearchParams(posted.postData()!)].slice(0, 5)).toEqual([
    ['pl_id', '77'],
    ['token', '77"><b>'],
    ['token_id', 'я'],
    ['mobile_app_action', 'login_with_token'],
    ['pcode', ''],
  ]);
  // The site knows no such token and shows its own login page: the app's takes its place.
  await screen(page, 'client_login');
  expect(await page.locator('.site_frame').count()).toBe(0);
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
  const before = requests.length;
  await press(page.locator('#client_continue_game'));
  await screen(page, 'client_login');
  expect(requests).toHaveLength(before);
});

test('a refused login shows its harmless markup only', async () => {
  const { page } = await take_phone({ locale: 'ru-RU' });
  await screen(page, 'client_main');
  await press(page.locator('#client_continue_game'));
  const message = page.locator('#login_error_message');
  await press(page.locator('#btn_login'));
  expect(await message.innerText()).toBe('Введите логин');

  let pictures = 0;
  await page.route('**/code.php*', (route) => route.fulfill({ status: 404 }).then(() => pictures++));
  const txt =
    '<b onclick="hack()">No</b>, <img src=x onerror="hack()"><font color="red">never</font><script>hack()</script>';
  await page.route('**/login.php', (route) =>
    route.fulfill({ json: { error: 4, txt, captcha: 'code.php' } }),
  );
  await page.fill('#login_name', 'Ann');
  await page.fill('#login_password', 'wrong');
  await page.press('#login_password', 'Enter');
  await screen(page, 'field_forgot_pass');
  expect(await message.innerHTML()).toBe('<b>No</b>, <font color="red">never</font>');

  // Each refusal has a new picture, also under the same address.
  await expect.poll(() => pictures).toBe(1);
  await page.fill('#login_code_input', '1');
  await page.press('#login_password', 'Enter');
  await expect.poll(() => pictures).toBe(2);
});

test('only the answer to the text in the field decides about a name', async () => {
  const { page } = await take_phone();
  await screen(page, 'client_main');
  const checks: Record<string, (text: string) => Promise<void>> = {};
  await page.route('**/checkusername.php*', (route) => {
    const name = new URL(route.request().url()).searchParams.get('username')!;
    checks[name] = (body) => route.fulfill({ body }).catch(() => {});
  });
  await open_registration(page);
  await press(page.locator('#btn_next'));
  await page.locator('#nickname').pressSequentially('Anna');
  await expect.poll(() => Object.keys(checks)).toEqual(['Ann', 'Anna']);
  await checks.Ann(' <b>OK</b>');
  await page.waitForTimeout(100);
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
  await checks.Anna(' <b>OK</b>');
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });

  delete checks.Anna; // a key that changes nothing asks again
  await page.press('#nickname', 'ArrowLeft');
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
  await expect.poll(() => Object.keys(checks)).toContain('Anna');
  await checks.Anna('<b>OK</b> <img src=x>');
  await expect.poll(() => page.locator('#div_nick').innerHTML()).toBe('<b>OK</b> ');

  await page.fill('#nickname', 'Good Name'); // without a key, as a name is pasted
  await expect.poll(() => Object.keys(checks)).toContain('Good Name');
  await checks['Good Name'](' <b>OK</b>');
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });
  await page.fill('#nickname', 'Bad.Name');
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
});

test('the back key goes back within the site, then to the main menu', async () => {
  const { page } = await take_phone();
  await screen(page, 'client_main');
  await press(page.locator('#client_settings_button'));
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');

  await register(page, 'Old Oak');
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
  await page.reload();
  await press(site(page).getByText('Map'));
  await site(page).getByRole('heading', { name: 'Map' }).waitFor();
  await page.keyboard.press('Escape');
  await site(page).getByRole('heading', { name: 'Old Oak' }).waitFor();
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
});

test('a failing network: the player can go on when it is back', async () => {
  const { page, requests } = await take_phone();
  await screen(page, 'client_main');
  await behave('vanish', 'regwar.php');
  await open_registration(page);
  await page.waitForTimeout(2500);
  const tries = requests.filter((request) => request.includes('regwar.php')).length;
  expect(tries).toBeGreaterThan(1);
  expect(tries).toBeLessThan(5);
  await behave('well');
  await register(page, 'Mist Walker');

  await behave('vanish');
  await page.reload();
  await screen(page, 'client_error');
  await behave('well');
  await press(page.locator('#client_error'));
  await site(page).getByRole('heading', { name: 'Mist Walker' }).waitFor();
});

test('a request that breaks off does not end the server', async () => {
  const headers = { 'Content-Length': 9 };
  const broken = request(`${app_address}practice/site_en/login.php`, { method: 'POST', headers });
  broken.on('error', () => {});
  broken.write('half');
  await new Promise((resolve) => setTimeout(resolve, 100));
  broken.destroy();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect((await behave('well')).status).toBe(200);
});

test('a faction touched twice asks for one second battle', async () => {
  const { page, requests } = await take_phone();
  await screen(page, 'client_main');
  await page.evaluate(() => {
    const { client_load } = globalThis as unknown as { client_load(tip: string, value: number): void };
    client_load('regwar2', 10);
    client_load('regwar2', 10);
  });
  const asked = () => requests.filter((request) => request.includes('stage=1'));
  await expect.poll(asked).not.toEqual([]);
  await page.waitForTimeout(200);
  expect(asked()).toEqual([
    'GET start_en/battle.php?stage=1&race=10&mobile_app_first_step=1&lastturn=-2&lastmess=0&lastmess2=0&lastdata=1&warid=-1&small_field=1',
  ]);
});

test('coming and going during the first battle', async () => {
  const { page, requests } = await take_phone();
  const battle_starts = () => requests.filter((request) => request.endsWith('battle.php')).length;
  await screen(page, 'client_main');

  // "Continue" while the battle is still on its way: it does not start when it arrives.
  let let_it_come = () => {};
  const held_back = new Promise<void>((resolve) => {
    let_it_come = resolve;
  });
  await page.route('**/src/combat_client.ts*', (route) => held_back.then(() => route.continue()));
  await press(page.locator('#client_newplayer'));
  await page.keyboard.press('Escape');
  await press(page.locator('#client_continue_game'));
  const arrival = page.waitForResponse(/combat_client\.ts/);
  let_it_come();
  await arrival;
  await page.waitForTimeout(1000);
  expect(battle_starts()).toBe(0);

  await page.keyboard.press('Escape');
  await press(page.locator('#client_newplayer'));
  await expect.poll(battle_starts, { timeout: 15_000 }).toBe(1);

  // Back to the battle where it was. Its music is heard on its own screen only.
  const music = () => page.evaluate('battle_client.current_music_id');
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
  await expect.poll(() => page.evaluate('battle_client.initialized'), { timeout: 15_000 }).toBe(true);
  expect(await music()).toBe('');
  await press(page.locator('#client_newplayer'));
  await screen(page, 'client_war');
  expect(await music()).toBe('battle_music');
  await page.waitForTimeout(500);
  expect(battle_starts()).toBe(1);
});
