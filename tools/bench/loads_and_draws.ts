// Counts what doesn't depend on how busy the machine is: the files that the tutorial battles wait for, and the draws of
// an idle battle.
import type { Browser, Page } from 'playwright';
import { wait_for_battle } from '../../practice_server/arrows_fixture.ts';

const quiet = 2000; // ms without a load, after which a series of loads is over
const idle_ticks = 200;

/** Counts the battle files that a page loads, and their bytes. */
async function watch_loads(page: Page) {
  let files = 0;
  let bytes = 0;
  const network = await page.context().newCDPSession(page);
  await network.send('Network.enable');
  const asked = new Set<string>();
  network.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (/\/i\/(png|anim_data|portraits)/.test(request.url)) asked.add(requestId);
  });
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (!asked.has(requestId)) return;
    files++;
    bytes += encodedDataLength;
  });
  const take = () => {
    const line = `${String(files).padStart(3)} files ${(bytes / 1e6).toFixed(2).padStart(6)} MB`;
    files = bytes = 0;
    return line;
  };
  const end = async () => {
    for (let before = -1; files !== before; await page.waitForTimeout(quiet)) before = files;
    return take();
  };
  return { take, end };
}

/**
 * Follows the way of a new player. Measures what loads while the main menu shows, and what each battle then still has
 * to wait for.
 */
export async function measure_loads(browser: Browser, address: string) {
  const phone = { viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true };
  const page = await (await browser.newContext(phone)).newPage();
  const loads = await watch_loads(page);
  await page.goto(`${address}?full`);
  await page.waitForRequest(/png40/);
  const ahead = await loads.end();
  await page.evaluate("document.getElementById('client_newplayer').dispatchEvent(new MouseEvent('mouseup'))");
  await wait_for_battle(page, 86);
  const first = loads.take();
  await loads.end();
  await page.evaluate("client_load('regwar2', 1)");
  await wait_for_battle(page, 87);
  const second = loads.take();
  await page.close();
  return { 'Ahead, in the main menu': ahead, 'First battle': first, 'Second battle': second };
}

/** Returns how often the units are drawn in a hundred ticks of a battle in which no stack acts. */
export async function measure_idle_draws(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 844, height: 390 } });
  // There is only one picture of each terrain
  await page.route(/lands\/land_[a-z]+\d+\.jpg/, (route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/\d+\.jpg/, '_demo.jpg'),
    }),
  );
  await page.goto(`${address}any_battle.html?battle=Open%20field&open&tip=1`);
  await page.waitForFunction('globalThis.battle_client?.initialized', undefined, { timeout: 60_000 });
  const draws = await page.evaluate(`new Promise((done) => {
    const { renderer } = battle_client.stage.pole.app;
    const { render } = renderer;
    const first_tick = battle_client.total_frames;
    let draws = 0;
    renderer.render = (options) => {
      if (!options.target) draws++;
      render.call(renderer, options);
    };
    const timer = setInterval(() => {
      const ticks = battle_client.total_frames - first_tick;
      if (ticks < ${idle_ticks}) return;
      clearInterval(timer);
      done((100 * draws) / ticks);
    }, 50);
  })`);
  await page.close();
  return draws as number;
}
