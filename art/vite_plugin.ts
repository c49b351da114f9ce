// Paints and serves the development server's pictures and sounds: first what the first battle needs, the rest in the
// background, and a file that somebody asks for at once. The workshop runs in processes of its own, so that the
// server starts quickly and does not begin anew whenever a drawing program is edited.
import { execFile, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import sirv from 'sirv';
import type { Plugin } from 'vite';

const MADE_FOLDERS = /^\/(?:i|img|snd)\//;

/**
 * Ends with the server: one that starts anew, because its settings were edited, begins its own. Without words it makes
 * all that is missing, and leaves the machine to whoever has a page open.
 */
const make = (server: AbortSignal, ...words: string[]) =>
  new Promise<void>((finished) => {
    const workshop = spawn(process.execPath, ['--import', 'tsx', 'art/make.ts', ...words], {
      stdio: 'inherit',
      signal: server,
    });
    workshop.on('error', () => finished());
    workshop.on('exit', () => finished());
    if (!words.length && workshop.pid) setPriority(workshop.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  });

/** The paths of all that the workshop can make. */
async function list_all() {
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', 'art/list.ts']);
  return new Set(stdout.split('\n').map((name) => `/${name}`));
}

/** Undefined for an address that names no file. */
export function path_of(address = '') {
  try {
    const path = decodeURIComponent(address.split('?')[0]);
    return path.includes('\0') ? undefined : path;
  } catch {
    return undefined;
  }
}

/** Has the workshop make a file that is missing. Whoever asks waits as long as that takes. */
async function open_workshop(folder: string, server: AbortSignal) {
  await make(server, '--first');
  const rest = make(server);

  let known: Promise<Set<string>> | undefined;
  const asked = new Map<string, Promise<void>>();
  return async (path: string) => {
    const is_there = () => existsSync(join(folder, path));
    if (is_there()) return;
    known ??= list_all().catch((failure) => {
      known = undefined; // a drawing program is broken, and may be mended meanwhile
      console.error(failure);
      return new Set();
    });
    if (!(await known).has(path)) return;
    if (!asked.has(path)) asked.set(path, make(server, path.slice(1)));
    await asked.get(path);
    asked.delete(path);
    if (!is_there()) await rest;
  };
}

export function art_plugin(): Plugin {
  return {
    name: 'art',
    apply: 'serve',
    async configureServer({ middlewares, httpServer, config: { publicDir } }) {
      const closing = new AbortController();
      httpServer?.on('close', () => closing.abort());
      const bring = process.env.VITEST ? undefined : await open_workshop(publicDir, closing.signal);
      // The development server itself sends only files that its watcher has announced, and a watcher misses some when
      // many are made at once.
      const send = sirv(publicDir, { dev: true, etag: true, extensions: [] });
      middlewares.use(async (request, response, next) => {
        const path = path_of(request.url);
        if (path === undefined) {
          response.statusCode = 400;
          response.end();
        } else if (MADE_FOLDERS.test(path)) {
          await bring?.(path);
          send(request, response);
        } else next();
      });
    },
  };
}
