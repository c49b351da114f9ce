// Lets the practice server answer beside the development server, under `/practice/`.
import type { Connect, Plugin } from 'vite';
import { make_practice_server } from './server.ts';

/** The development page for any battle plays the server itself; only the placement of its army comes here. */
const accept_placement: Connect.SimpleHandleFunction = (_, response) => response.end('t=120insok~z');

/** A site has its pictures and sounds in its own folder: all of them are the same here. */
const share_files: Connect.NextHandleFunction = (request, _, next) => {
  request.url = request.url?.replace(/^\/practice\/site_\w+\/(?=(i|img|snd)\/)/, '/');
  next();
};

export function practice_server(): Plugin {
  // Tests begin without accounts and leave none.
  const accounts_file = process.env.VITEST ? undefined : 'practice_server/accounts.json';
  return {
    name: 'practice-server',
    configureServer({ middlewares, config }) {
      middlewares.use(share_files);
      middlewares.use('/battle.php', accept_placement);
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn));
    },
    configurePreviewServer({ middlewares, config }) {
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn, false));
    },
  };
}
