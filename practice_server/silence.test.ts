// A newcomer on a train, where the network is bad: every kind of request goes unanswered once, and he still gets to a
// character of his own.
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { app_address, serve_app, site, take_phone } from './app_fixture.ts';
import { hurried, tap_next } from './arrows_fixture.ts';

serve_app('silence_test');

/** Runs in the page. Speeds up the battles, and shortens the long waits that a silent network causes. */
function hurry(frames_a_tick: number) {
  const { setTimeout: wait } = window;
  const longest = 2000; // ms; a new window opens only after one second
  const wait_less = (then: (...values: unknown[]) => void, ms = 0, ...values: unknown[]) =>
    wait(then, Math.min(ms, longest), ...values);
  Object.assign(window, { setTimeout: wait_less });
  const battle = () => (globalThis as { battle_client?: object }).battle_client ?? {};
  setInterval(() => Object.assign(battle(), { animspeed_def: frames_a_tick }), 500);
}

/**
 * Leaves the first request of every kind without an answer. Requests are of the same kind when they have the same page
 * and the same query keys. Returns the list of these kinds, which grows with the requests.
 */
async function fall_silent(page: Page): Promise<string[]> {
  const kinds: string[] = [];
  await page.route('**/practice/**', (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    const kind = `${pathname.split('/').at(-1)} ${[...searchParams.keys()].join(' ')}`;
    if (kinds.includes(kind)) return route.continue();
    kinds.push(kind);
  });
  return kinds;
}

/** Refuses the battle's code once, and never answers when the app checks whether its own page can be loaded. */
async function refuse_code(page: Page): Promise<void> {
  await page.route('**/assets/combat_client*.js', (route) => route.fulfill({ status: 503 }), { times: 1 });
  await page.route(app_address, (route) => {
    if (route.request().resourceType() !== 'fetch') return route.continue();
  });
}

const name = 'Quiet Road';

/** Presses what a player can press now, and first what lies on top. In a battle this is the next button or arrow. */
async function press_on(page: Page): Promise<void> {
  for (const control of ['#client_error', '#faction4', '#btn_next', '#btn_reg', '#client_newplayer']) {
    if (!(await page.locator(control).isVisible())) continue;
    const nickname = page.locator('#nickname');
    if (control === '#btn_reg' && !(await nickname.inputValue())) await nickname.fill(name);
    await page
      .locator(control)
      .tap({ timeout: 1000 })
      .catch(() => {}); // the control is just disappearing
    return;
  }
  await tap_next(page);
}

test('a request without an answer never stops a newcomer', async () => {
  const { page } = await take_phone();
  await page.addInitScript(hurry, hurried);
  const unanswered = await fall_silent(page);
  await refuse_code(page);
  await page.reload();
  while (!(await site(page).getByRole('heading', { name }).isVisible())) {
    await press_on(page);
    await page.waitForTimeout(100);
  }
  const pages = new Set(unanswered.map((kind) => kind.split(' ')[0]));
  expect([...pages].sort()).toEqual([
    'battle.php',
    'checkusername.php',
    'kdv_cache_load.php',
    'login.php',
    'reg2.php',
    'regwar.php',
  ]);
  expect(unanswered.filter((kind) => / move /.test(kind)).length).toBeGreaterThan(1); // orders of both battles
});
