// Gives the development server its pictures and sounds: first what the first battle needs, the rest in the
// background, and a file that somebody asks for at once. The workshop runs in processes of its own, so that the
// server starts quickly and does not begin anew whenever a drawing program is edited.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const MADE_FOLDERS = /^\/(?:i|img|snd)\//;

const make = (...words: string[]) =>
  new Promise<void>((finished) => {
    const workshop = spawn(process.execPath, ['--import', 'tsx', 'art/make.ts', ...words], {
      stdio: 'inherit',
    });
    workshop.on('exit', () => finished());
  });

export function art_plugin(): Plugin {
  return {
    name: 'art',
    apply: 'serve',
    async configureServer(server) {
      if (process.env.VITEST) return;
      await make('--first');
      const rest = make();

      const asked = new Map<string, Promise<void>>();
      server.middlewares.use(async (request, _response, next) => {
        const path = decodeURIComponent((request.url ?? '').split('?')[0]);
        if (MADE_FOLDERS.test(path) && !existsSync(join(server.config.publicDir, path))) {
          if (!asked.has(path)) asked.set(path, make(path.slice(1)));
          await asked.get(path);
          if (!existsSync(join(server.config.publicDir, path))) await rest;
        }
        next();
      });
    },
  };
}
