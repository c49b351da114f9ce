// Checks that every control of every screen is reached by a tap in its middle.
import type { Locator } from 'playwright';
import { expect, test } from 'vitest';
import { serve_app, site, take_phone } from './app_fixture.ts';
import { tour } from './tour_fixture.ts';

serve_app('taps_test');

const sizes = [
  { width: 568, height: 320 },
  { width: 667, height: 375 },
  { width: 844, height: 390 },
  { width: 390, height: 844 },
  { width: 1024, height: 768 },
];

/** Runs in the page. Returns the controls that something else covers, or that lie off the screen. */
function out_of_reach(): string[] {
  const is_seen = (thing: Element) =>
    thing.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const open = [...document.querySelectorAll('.over_all')].filter(is_seen).at(-1);
  // A window may cover what lies behind it. Only the button that leads back must stay free, unless the window has a
  // close button.
  const is_wanted = (control: Element) =>
    !open ||
    open.contains(control) ||
    (control.id === 'client_back_in_menu' && !open.querySelector('.win_close'));
  const found: string[] = [];
  for (const control of document.querySelectorAll('button, a[href], input, label, u')) {
    if (!is_seen(control) || !is_wanted(control)) continue;
    let scroller = control.parentElement;
    while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflowY))
      scroller = scroller.parentElement;
    if (scroller)
      scroller.scrollTop += control.getBoundingClientRect().top - scroller.getBoundingClientRect().top;
    else if (parent !== window) control.scrollIntoView(); // the site's page scrolls as a whole
    const { x, y, width, height } = control.getBoundingClientRect();
    const hit = document.elementFromPoint(x + width / 2, y + height / 2);
    const is_reached = control.contains(hit) || hit?.closest('label')?.contains(control);
    if (!is_reached)
      found.push(`${control.id || control.textContent?.trim()} under ${hit?.id || hit?.className}`);
  }
  return found;
}

test('a tap reaches every control of every screen', async () => {
  const { page } = await take_phone({ locale: 'ru-RU' }); // Russian texts are longer
  const found: string[] = [];
  /**
   * Returns the controls that are still covered after several looks. The pauses between them give elements time to fade
   * away, and the battle time to lay itself out.
   */
  const covered_at_last = async (shown: Locator, open?: () => Promise<unknown>) => {
    let covered: string[] = [];
    for (let tries = 0; tries < 20; tries++) {
      await open?.();
      covered = await shown.evaluate(out_of_reach);
      if (!covered.length) break;
      await page.waitForTimeout(200);
    }
    return covered;
  };
  await tour(page, async (name, open) => {
    const is_site = await site(page).locator('body').count();
    const shown = is_site ? site(page).locator('body') : page.locator('body');
    for (const size of sizes) {
      await page.setViewportSize(size);
      await page.waitForFunction(`innerWidth === ${size.width}`);
      const covered = await covered_at_last(shown, open);
      found.push(...covered.map((fault) => `${name}, ${size.width} x ${size.height}: ${fault}`));
    }
  });
  expect(found).toEqual([]);
});
