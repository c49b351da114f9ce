// Gives the development server its pictures and sounds: first what the first battle needs, the rest in the
// background, and a file that somebody asks for at once. The workshop runs in processes of its own, so that the
// server starts quickly and does not begin anew whenever a drawing program is edited.
import { execFile, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { Plugin } from 'vite';

const MADE_FOLDERS = /^\/(?:i|img|snd)\//;

const make = (...words: string[]) =>
  new Promise<void>((finished) => {
    const workshop = spawn(process.execPath, ['--import', 'tsx', 'art/make.ts', ...words], {
      stdio: 'inherit',
    });
    workshop.on('exit', () => finished());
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

export function art_plugin(): Plugin {
  return {
    name: 'art',
    apply: 'serve',
    async configureServer(server) {
      if (process.env.VITEST) return;
      await make('--first');
      const rest = make();

      let known: Promise<Set<string>> | undefined;
      const asked = new Map<string, Promise<void>>();
      const bring = async (path: string) => {
        const is_there = () => existsSync(join(server.config.publicDir, path));
        if (!MADE_FOLDERS.test(path) || is_there()) return;
        known ??= list_all();
        if (!(await known).has(path)) return;
        if (!asked.has(path)) asked.set(path, make(path.slice(1)));
        await asked.get(path);
        if (!is_there()) await rest;
      };
      server.middlewares.use((request, response, next) => {
        const path = path_of(request.url);
        if (path !== undefined) return void bring(path).then(() => next(), next);
        response.statusCode = 400;
        response.end();
      });
    },
  };
}
