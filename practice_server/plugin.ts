// Lets the practice server answer beside the development server, under `/practice/`.
import type { Connect, Plugin } from 'vite';
import { make_practice_server } from './server.ts';

/** A battle page of the site sends the placement to its own folder; here the development page stands for it. */
const beside_battle_page: Connect.NextHandleFunction = (request, _, next) => {
  if (request.url === '/battle.php') request.url = '/practice/site_en/battle.php';
  next();
};

export function practice_server(): Plugin {
  // Tests begin without accounts and leave none.
  const accounts_file = process.env.VITEST ? undefined : 'practice_server/accounts.json';
  return {
    name: 'practice-server',
    configureServer({ middlewares, config }) {
      middlewares.use(beside_battle_page);
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn));
    },
    configurePreviewServer({ middlewares, config }) {
      middlewares.use('/practice', make_practice_server(accounts_file, config.logger.warn));
    },
  };
}
