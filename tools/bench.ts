// `npm run bench` measures in Chromium what 40 figures of 30 parts cost, compared with a bare scene of the same
// pictures, and what a tick costs while a turn of the second battle plays. It also measures how loud the first battle
// is, how much the tutorial battles load, and how often an idle battle is drawn.
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { practice_server } from '../practice_server/plugin.ts';
import { listen_to_battle } from './bench/battle_sound.ts';
import { measure_battle } from './bench/battle_ticks.ts';
import { measure_idle_draws, measure_loads } from './bench/loads_and_draws.ts';
import { find_chromium } from './find_chromium.ts';

const server = await createServer({
  configFile: false,
  cacheDir: 'node_modules/.vite/bench',
  publicDir: 'generated',
  plugins: [practice_server()],
  server: {
    port: 0,
    hmr: false,
    // Browsers only give an exact clock to pages that are isolated from other origins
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
  const done = await page.waitForFunction('window.bench_done', undefined, { timeout: 600_000 });
  const bare_scene = (await done.jsonValue()) as number[];
  await page.close();
  const { tip, count, time } = await measure_battle(browser, server.resolvedUrls!.local[0]);
  const what = `${['Canvas', 'WebGL'][tip]}: a turn of the second battle`;
  const factor = (time / bare_scene[tip]).toFixed(1);
  console.log(
    `${what.padEnd(44)} ${time.toFixed(2).padStart(6)} ms   ${factor} x the bare scene (${count} ticks)`,
  );
  const { loudness, peak } = await listen_to_battle(browser, server.resolvedUrls!.local[0], 30);
  const highest = (20 * Math.log10(peak)).toFixed(1);
  console.log(
    `The first battle, at its own volume          ${loudness.toFixed(1)} LUFS, highest sample ${highest} dB`,
  );
  const loads = await measure_loads(browser, server.resolvedUrls!.local[0]);
  for (const [when, files] of Object.entries(loads)) console.log(`${when.padEnd(44)} ${files}`);
  const draws = await measure_idle_draws(browser, server.resolvedUrls!.local[0]);
  console.log(`${'Draws in 100 ticks of an idle battle'.padEnd(44)} ${draws.toFixed(0).padStart(3)}`);
} finally {
  await browser.close();
  await server.close();
}
