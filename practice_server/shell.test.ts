// The app's shell as a player meets it: registration, login, the site's window, the back key.
import { once } from 'node:events';
import { request } from 'node:http';
import { expect, test } from 'vitest';
import {
  app_address,
  behave,
  browser,
  open_registration,
  press,
  register,
  screen,
  serve_app,
  site,
  take_phone,
} from './app_fixture.ts';
import { longest_wait } from './arrows_fixture.ts';

serve_app('shell_test');

test('a newcomer registers, leaves, comes back and is logged in', async () => {
  const { page, requests, lines } = await take_phone();
  await screen(page, 'client_main');
  expect(requests.filter((request) => request.includes('app_first_run=1'))).toHaveLength(1);
  await register(page, 'Anna Gale');

  await press(site(page).getByText('Main menu'));
  await screen(page, 'client_main');
  const before = requests.length;
  await press(page.locator('#client_continue_game'));
  await site(page).getByRole('heading', { name: 'Anna Gale' }).waitFor();
  expect(requests.slice(before).some((request) => request.includes('go_main_menu'))).toBe(false);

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

test('on a phone the app starts as soon as its bridge is there', async () => {
  const page = await browser.newPage();
  page.setDefaultTimeout(longest_wait);
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(1000); // no time passes any more, so the app can't wait for a timer
  await page.route('**/assets/app.js', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/(PHONE_BRIDGE.), (''|"")/, '$1, "bridge.js"');
    await route.fulfill({ response, body });
  });
  const bridge = `window.phone_host = {
    platform: 'ios',
    operations: ['app_version'],
    call: async () => '2.3.4',
    listen: (event, listener) => event === 'ready' && queueMicrotask(listener),
  }`;
  await page.route('**/bridge.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: bridge }),
  );
  await page.goto(app_address);
  await page.getByText('2.3.4i').waitFor();
});

test('the latest saved character logs in at once, its token unchanged', async () => {
  const character = (id: number) => ({ id, nick: 'Ann', blocked: 0, token: `${id}"><b>`, token_id: 'я' });
  const stored = { kdv_client_players: JSON.stringify([character(11), character(77)]) };
  const { page, requests, posts } = await take_phone({ stored });
  await expect.poll(() => posts).not.toEqual([]);
  expect([...new URLSearchParams(posts[0])].slice(0, 5)).toEqual([
    ['pl_id', '77'],
    ['token', '77"><b>'],
    ['token_id', 'я'],
    ['mobile_app_action', 'login_with_token'],
    ['pcode', ''],
  ]);
  // The site doesn't know this token and shows its own login page. The app then opens its login screen instead.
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

  // Each refusal brings a new picture, even when its address is the same as before.
  await expect.poll(() => pictures).toBe(1);
  await page.fill('#login_code_input', '1');
  await page.press('#login_password', 'Enter');
  await expect.poll(() => pictures).toBe(2);
});

test('only the answer about the name that is in the field counts', async () => {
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
  const late_answer = page.waitForResponse(/username=Ann$/);
  await checks.Ann(' <b>OK</b>');
  await (await late_answer).finished();
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
  await checks.Anna(' <b>OK</b>');
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });

  delete checks.Anna; // even a key that changes nothing repeats the check
  await page.press('#nickname', 'ArrowLeft');
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
  await expect.poll(() => Object.keys(checks)).toContain('Anna');
  await checks.Anna('<b>OK</b> <img src=x>');
  await expect.poll(() => page.locator('#div_nick').innerHTML()).toBe('<b>OK</b> ');

  await page.fill('#nickname', 'Good Name'); // without a key press, as when a name is pasted
  await expect.poll(() => Object.keys(checks)).toContain('Good Name');
  await checks['Good Name'](' <b>OK</b>');
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });
  await page.fill('#nickname', 'Bad.Name');
  expect(await page.locator('#btn_reg').getAttribute('class')).toBe('btns_silver');
});

test('a click counts although the mouse moves meanwhile', async () => {
  const page = await browser.newPage({ viewport: { width: 1280, height: 800 } });
  page.setDefaultTimeout(longest_wait);
  await page.goto(`${app_address}?full`);
  await screen(page, 'client_main');
  const { x, y } = (await page.locator('#client_settings_button').boundingBox())!;
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 26, y + 24, { steps: 3 });
  await page.mouse.up();
  await screen(page, 'client_settings');
});

test('the back key closes the help on names before it leaves the registration', async () => {
  const { page } = await take_phone();
  await screen(page, 'client_main');
  await open_registration(page);
  await press(page.locator('#btn_next'));
  await press(page.locator('#btn_HintCharacterName'));
  await screen(page, 'win_InpuFieldHint');
  await page.keyboard.press('Escape');
  await page.locator('#win_InpuFieldHint').waitFor({ state: 'hidden' });
  expect(await page.locator('#client_register').isVisible()).toBe(true);
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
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
  await site(page)
    .locator('body')
    .evaluate(async () => {
      // Only a page that has loaded passes the back key on to the app
      if (document.readyState !== 'complete') await new Promise((done) => addEventListener('load', done));
      focus();
      // The page uses the first key press itself, as if to close one of its own windows
      addEventListener('keydown', (event) => event.preventDefault(), { once: true });
    });
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await site(page).getByRole('heading', { name: 'Old Oak' }).waitFor();
  await page.keyboard.press('Escape');
  await screen(page, 'client_main');
});

test('a failing network: the player can go on when it is back', async () => {
  const { page } = await take_phone();
  await screen(page, 'client_main');
  await behave('vanish', 'regwar.php');
  /** Returns when the page has asked for `regwar.php`, in ms by its own clock. */
  const times = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .flatMap(({ name, startTime }) => (name.includes('regwar.php') ? startTime : [])),
    );
  await open_registration(page);
  await expect.poll(async () => (await times()).length).toBeGreaterThan(2);
  const [, second, third] = await times();
  expect(third - second).toBeGreaterThan(1900); // the app pauses between its tries
  await behave('well');
  await register(page, 'Mist Walker');

  await behave('vanish');
  await page.reload();
  await screen(page, 'client_error');
  await behave('well');
  await press(page.locator('#client_error'));
  await site(page).getByRole('heading', { name: 'Mist Walker' }).waitFor();
});

test('the app reloads its page for code that a browser will not request again', async () => {
  const { page } = await take_phone();
  const code = '**/assets/combat_client*.js';
  await page.route(code, (route) => route.fulfill({ status: 503 }));
  await page.reload(); // the code may have loaded before it was refused
  await press(page.locator('#client_newplayer'));
  await screen(page, 'client_error');
  await page.unroute(code);
  const new_page = page.waitForEvent('load');
  await press(page.locator('#client_error'));
  await new_page;
  await press(page.locator('#client_newplayer'));
  await page.waitForFunction('globalThis.battle_client?.initialized');
});

test('a request that breaks off does not end the server', async () => {
  const headers = { 'Content-Length': 9, Expect: '100-continue' };
  const broken = request(`${app_address}practice/site_en/login.php`, { method: 'POST', headers });
  broken.on('error', () => {});
  await once(broken, 'continue'); // the server waits for the body
  broken.write('half');
  const closed = new Promise((resolve) => broken.on('close', resolve));
  broken.destroy();
  await closed;
  expect((await behave('well')).status).toBe(200);
});
