// Lets the practice server answer beside the development server, under `/practice/`.
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import type { Connect, Plugin } from 'vite';
import { make_practice_server } from './server.ts';

/** The development page for any battle plays the server itself; only the placement of its army comes here. */
const accept_placement: Connect.SimpleHandleFunction = (_, response) => response.end('t=120insok~z');

/** A site has the client's code, pictures and sounds in its own folder: all of them are the same here. */
const share_files: Connect.NextHandleFunction = (request, _, next) => {
  request.url = request.url?.replace(/^\/practice\/site_\w+\/(?=(assets|i|img|snd)\/)/, '/');
  next();
};

const battle_page = 'site_battle.html';

export function practice_server(): Plugin {
  // Tests begin without accounts and leave none.
  const accounts_file = process.env.VITEST ? undefined : 'practice_server/accounts.json';
  return {
    name: 'practice-server',
    configureServer(server) {
      const { middlewares, config } = server;
      const read_battle_page = async () =>
        server.transformIndexHtml(
          `/${battle_page}`,
          await readFile(resolve(config.root, battle_page), 'utf8'),
        );
      middlewares.use(share_files);
      middlewares.use('/battle.php', accept_placement);
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn, read_battle_page));
    },
    configurePreviewServer({ middlewares, config }) {
      const read_battle_page = () => readFile(resolve(config.root, config.build.outDir, battle_page), 'utf8');
      middlewares.use(share_files);
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn, read_battle_page));
    },
  };
}
