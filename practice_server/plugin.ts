// Adds the practice server to the development server and to the preview of a build, under `/practice/`.
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import type { Connect, Plugin } from 'vite';
import { make_practice_server } from './server.ts';

/**
 * Accepts every placement of an army. The development page `any_battle.html` plays the server itself, and only its
 * placements come here.
 */
const accept_placement: Connect.SimpleHandleFunction = (_, response) => response.end('t=120insok~z');

/**
 * Serves the client's code, pictures and sounds from every site's folder, as the game's sites do. Here all sites share
 * the same files.
 */
const share_files: Connect.NextHandleFunction = (request, _, next) => {
  request.url = request.url?.replace(/^\/practice\/site_\w+\/(?=(assets|i|img|snd)\/)/, '/');
  next();
};

const battle_page = 'site_battle.html';

export function practice_server(): Plugin {
  // Tests start without accounts and leave none behind.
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
