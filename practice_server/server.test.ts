import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runnerImport } from 'vite';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { make_practice_server } from './server.ts';

vi.mock('vite');

let server: Server;
const report = vi.fn();
const ask = (path: string) => fetch(`http://localhost:${(server.address() as AddressInfo).port}${path}`);

beforeAll(async () => {
  server = createServer(make_practice_server(undefined, report, async () => ''));
  await new Promise<void>((listening) => server.listen(0, listening));
});

afterAll(() => void server.close());

test.each([
  ['//', 200], // a site's start page
  ['/site_en/__proto__', 404],
  ['/site_en/constructor', 404],
  ['/site_en/no_such_page.php', 404],
])('%s is answered with %i', async (path, status) => {
  expect((await ask(path)).status).toBe(status);
});

test('a mistake in the battle code is reported, and battles work again once it is mended', async () => {
  const module = { open_battles: () => ({ answer: () => ({ text: 't=950' }) }) };
  vi.mocked(runnerImport)
    .mockRejectedValueOnce(new SyntaxError('a slip'))
    .mockResolvedValue({ module, dependencies: [] });
  expect((await ask('/start_en/battle.php')).status).toBe(500);
  expect(report).toHaveBeenCalledWith(expect.stringContaining('a slip'));
  expect(await (await ask('/start_en/battle.php')).text()).toBe('t=950');
});
