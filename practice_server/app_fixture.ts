// For tests: the whole app in Chromium against the practice server, with real pages, reloads and a failing network.
import { type Browser, chromium, type Locator, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { find_chromium } from '../tools/find_chromium.ts';

let server: ViteDevServer;
export let browser: Browser;
export let app_address: string;

/** Serves the app to the tests of a file. Files that run at the same time need caches of their own. */
export function serve_app(cache: string) {
  // The practice server plays battles without a browser around it.
  Reflect.deleteProperty(globalThis, 'navigator');
  beforeAll(async () => {
    server = await createServer({
      logLevel: 'error',
      cacheDir: `node_modules/.vite/${cache}`,
      server: { port: 5600, strictPort: false, hmr: false, watch: null },
    });
    await server.listen();
    app_address = server.resolvedUrls!.local[0];
    browser = await chromium.launch({ executablePath: find_chromium() });
  });
  afterEach(() => behave('well'));
  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });
}

/** A phone with the app. It notes its requests to the servers and its console lines. */
export async function take_phone({ locale = 'en-US', stored = {}, on = browser } = {}) {
  const viewport = { width: 800, height: 400 };
  const context = await on.newContext({ locale, hasTouch: true, isMobile: true, viewport });
  context.setDefaultTimeout(0); // the test has a limit of its own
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

export const press = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
    element.click();
  });

export const screen = (page: Page, id: string) =>
  page.locator(`#${id}:not([hidden])`).waitFor({ state: 'attached' });
export const site = (page: Page) => page.frameLocator('.site_frame.shown');

/** What the combat client calls when the second battle is over. */
export const open_registration = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { client_load(tip: string): void }).client_load('register'));

export async function register(page: Page, name: string) {
  await open_registration(page);
  await press(page.locator('#btn_next'));
  await page.locator('#nickname').fill(name);
  await page.locator('#btn_reg.btns').waitFor({ state: 'attached' });
  await press(page.locator('#btn_reg'));
  await site(page).getByRole('heading', { name }).waitFor();
}

export const behave = (as: string, page = '') =>
  fetch(`${app_address}practice/behave?as=${as}${page && `&page=${page}`}`);
