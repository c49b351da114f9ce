// Measures the script's time for a tick of the second battle while a turn plays.
import type { Browser } from 'playwright';
import { tap_next, wait_for_battle } from '../../practice_server/arrows_fixture.ts';

const fight = 30_000; // ms

/** Notes how long each tick takes while a turn plays. Runs in the page, before its own scripts. */
function watch_ticks(): void {
  const times: number[] = [];
  const { setTimeout } = window;
  Object.assign(window, {
    tick_times: times,
    setTimeout(work: () => void, wait?: number) {
      if (work.name !== 'timer_show_army') return setTimeout(work, wait);
      return setTimeout(() => {
        const start = performance.now();
        work();
        const time = performance.now() - start;
        // biome-ignore lint/suspicious/noExplicitAny: the console offers every value of the combat client
        const { someactive, was_skip_frame } = (globalThis as any).battle_client;
        if (someactive && !was_skip_frame) times.push(time);
      }, wait);
    },
  });
}

export async function measure_battle(browser: Browser, address: string) {
  const context = await browser.newContext({ viewport: { width: 1280, height: 640 }, hasTouch: true });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.error(error));
  await page.addInitScript(watch_ticks);
  await page.goto(`${address}battle.html?faction=1`);
  await wait_for_battle(page, 87);
  await page.evaluate('tick_times.length = 0');
  for (const end = Date.now() + fight; Date.now() < end; ) await tap_next(page);
  const times = (await page.evaluate('tick_times')) as number[];
  const tip = (await page.evaluate('battle_client.currentTip')) as 0 | 1;
  return { tip, count: times.length, time: times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] };
}
