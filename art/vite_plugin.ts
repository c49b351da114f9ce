// Makes and serves the pictures and sounds of the development server: first what the first battle needs, then the rest
// in the background, and a missing file as soon as it is requested. The workshop runs in processes of its own, so that
// the server starts quickly and doesn't restart whenever a drawing program is edited.
import { execFile, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import sirv from 'sirv';
import type { Plugin } from 'vite';

const MADE_FOLDERS = /^\/(?:i|img|snd)\//;

/**
 * Runs the workshop in a process that ends with the server. A server that restarts because its settings were edited
 * starts a new one. Without `words` the workshop makes everything that is missing, at a lower priority, so that an open
 * page stays quick.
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

/** Returns the paths of all files that the workshop can make. */
async function list_all() {
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', 'art/list.ts']);
  return new Set(stdout.split('\n').map((name) => `/${name}`));
}

/** Returns the path of the file that an address names, or undefined when the address is malformed. */
export function path_of(address = '') {
  try {
    const path = decodeURIComponent(address.split('?')[0]);
    return path.includes('\0') ? undefined : path;
  } catch {
    return undefined;
  }
}

/**
 * Makes what is needed first, and the rest once the server listens: one whose port is taken ends without closing, and
 * would leave the workshop running. The function it returns makes a missing file, and resolves when the workshop is
 * done with it.
 */
async function open_workshop(folder: string, server: AbortSignal, listening: Promise<void>) {
  await make(server, '--first');
  const rest = listening.then(() => make(server));

  let known: Promise<Set<string>> | undefined;
  const asked = new Map<string, Promise<void>>();
  return async (path: string) => {
    const is_there = () => existsSync(join(folder, path));
    if (is_there()) return;
    known ??= list_all().catch((failure) => {
      known = undefined; // a drawing program is broken; read the list anew next time, as it may be mended by then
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
      const listening = new Promise<void>((start) => httpServer?.on('listening', start));
      const bring = process.env.VITEST
        ? undefined
        : await open_workshop(publicDir, closing.signal, listening);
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
