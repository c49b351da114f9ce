import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { art_plugin, path_of } from './vite_plugin.ts';

test.each([
  ['/i/png40/a%20b.png?v=6', '/i/png40/a b.png'],
  ['/%', undefined],
  ['/i/png40/%00.png', undefined],
])('%s', (address, path) => {
  expect(path_of(address)).toBe(path);
});

const root = mkdtempSync(join(tmpdir(), 'art_plugin_'));
let server: ViteDevServer;
let address: string;

beforeAll(async () => {
  server = await createServer({
    ...{ root, configFile: false, publicDir: 'generated', plugins: [art_plugin()], logLevel: 'error' },
    // Without a watcher the server never hears of new files, just as when its watcher misses a burst of them.
    server: { port: 5800, strictPort: false, hmr: false, watch: null },
  });
  await server.listen();
  address = server.resolvedUrls!.local[0];
});

afterAll(async () => {
  await server?.close();
  rmSync(root, { recursive: true });
});

test.each([
  ['i/anim_data40/land_grass.js', 'text/javascript'],
  ['i/png40/land_grass.png', 'image/png'],
  ['img/title.jpg', 'image/jpeg'],
  ['snd/drawbow.mp3', 'audio/mpeg'],
])('%s, painted while the server runs, is served as %s', async (path, type) => {
  expect((await fetch(address + path)).status).toBe(404);
  const file = join(root, 'generated', path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, 'painted');

  const answer = await fetch(`${address}${path}?v=6`);

  expect(answer.headers.get('content-type')).toBe(type);
  expect(await answer.text()).toBe('painted');
});
