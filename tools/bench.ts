// `npm run bench`: what 40 figures of 30 parts cost in Chromium, beside the bare scene of the same pictures.
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { find_chromium } from './find_chromium.ts';

const server = await createServer({
  configFile: false,
  cacheDir: 'node_modules/.vite/bench',
  server: {
    port: 0,
    hmr: false,
    // Only pages that keep to themselves get an exact clock
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
  logLevel: 'warn',
});
await server.listen();
const browser = await chromium.launch({
  executablePath: find_chromium(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'],
});
try {
  const page = await browser.newPage({ viewport: { width: 1280, height: 640 } });
  page.on('pageerror', (error) => console.error(error));
  page.on('console', (message) => message.type() === 'log' && console.log(message.text()));
  await page.goto(`${server.resolvedUrls!.local[0]}tools/bench/index.html`);
  await page.waitForFunction('window.bench_done', undefined, { timeout: 300_000 });
} finally {
  await browser.close();
  await server.close();
}
