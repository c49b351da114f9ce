// For tests: runs the whole app in Chromium against the practice server, with real pages, reloads and network failures.
import { type Browser, chromium, type Locator, type Page } from 'playwright';
import sirv from 'sirv';
import { build, type InlineConfig, type Plugin, type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll } from 'vitest';
import { find_chromium } from '../tools/find_chromium.ts';
import { longest_wait } from './arrows_fixture.ts';

let server: PreviewServer;
export let browser: Browser;
export let app_address: string;

/** Serves the app's pictures and sounds, because the builds of the tests contain no copies of them. */
const pictures_and_sounds: Plugin = {
  name: 'pictures_and_sounds',
  configurePreviewServer: ({ middlewares, config }) => void middlewares.use(sirv(config.publicDir)),
};

/**
 * Returns the settings of a build. Tests use a build because a page served from the sources would load 660 modules. The
 * test runner sets NODE_ENV to "test", so the build still has the development console, `battle_client`.
 */
const app_in = (outDir: string): InlineConfig => ({
  logLevel: 'error',
  plugins: [pictures_and_sounds],
  build: {
    ...{ outDir, copyPublicDir: false, minify: false },
    rollupOptions: {
      input: { page_fixture: 'practice_server/battle/site_battle/page_fixture.ts' }, // added to the app's pages
      preserveEntrySignatures: 'exports-only', // keeps what tests import from the fixture
      output: { entryFileNames: 'assets/[name].js' },
    },
  },
  preview: { port: 5600, strictPort: false },
});

/** Serves the app to the tests of a file. Test files run at the same time, so each needs a build folder of its own. */
export function serve_app(folder: string) {
  // The setup of the tests provides a `navigator`. The practice server must play battles without one.
  Reflect.deleteProperty(globalThis, 'navigator');
  beforeAll(async () => {
    const app = app_in(`node_modules/.vite/${folder}`);
    await build(app);
    server = await preview(app);
    app_address = server.resolvedUrls!.local[0];
    browser = await chromium.launch({ executablePath: find_chromium() });
  });
  afterEach(async () => {
    await behave('well');
    for (const context of browser.contexts()) await context.close(); // an open start page never stops moving
  });
  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });
}

/**
 * Opens the app on a phone. Returns its page, and growing lists of its requests to the servers, of what it posts and of
 * its console lines.
 */
export async function take_phone({ locale = 'en-US', stored = {}, on = browser } = {}) {
  const context = await on.newContext({
    ...{ locale, hasTouch: true, isMobile: true, viewport: { width: 800, height: 400 } },
    // Without a graphics card, the start page's motion keeps more than one processor busy
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(longest_wait);
  const page = await context.newPage();
  await page.addInitScript((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage[key] ??= value;
  }, stored);
  const requests: string[] = [];
  const posts: string[] = [];
  const lines: string[] = [];
  page.on('request', (request) => {
    const [, practice_page] = request.url().split('/practice/');
    if (practice_page) requests.push(`${request.method()} ${practice_page}`);
    if (practice_page && request.method() === 'POST') posts.push(request.postData() ?? '');
  });
  page.on('console', (line) => lines.push(line.text()));
  await page.goto(app_address);
  return { page, requests, posts, lines };
}

export const press = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
    element.click();
  });

export const screen = (page: Page, id: string) =>
  page.locator(`#${id}:not([hidden])`).waitFor({ state: 'attached' });
export const site = (page: Page) => page.frameLocator('.site_frame.shown');

/** Opens the registration in the same way as the combat client does after the second battle. */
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
