// Stands in for the game's servers: three start servers and three sites, each a folder of pages.
//
// `/practice/behave?as=slow&page=login.php` makes one page answer slowly; without `page` it applies to all. `as=well`
// ends it. The server can also be `silent`, `fail`, break the connection (`vanish`), carry a request out but `lose` the
// answer, or get every request `twice`.
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { runnerImport } from 'vite';
import { type Accounts, open_accounts } from './accounts.ts';
import { login_pages } from './login_pages.ts';
import type { Answer, PageRequest, Pages } from './pages.ts';
import { registration_pages } from './registration_pages.ts';
import { site_pages } from './site_pages.ts';

interface Behaviour {
  as: string;
  page: string | null;
}

const slow = 3000; // ms

export function make_practice_server(
  accounts_file: string | undefined,
  report: (line: string) => void,
  read_battle_page: () => Promise<string>,
) {
  const accounts = open_accounts(accounts_file);
  const pages: Pages = {
    ...site_pages,
    ...login_pages,
    ...registration_pages,
    ...battle_pages(report, read_battle_page),
    ...report_pages(report),
  };
  let behaviour: Behaviour = { as: 'well', page: null };

  const respond = async (request: IncomingMessage, response: ServerResponse) => {
    const { pathname, searchParams: query } = new URL(`http://practice${request.url}`);
    const form = new URLSearchParams(await read_body(request));
    const [, folder, page = ''] = pathname.split('/');
    if (folder === 'behave') {
      behaviour = { as: query.get('as') ?? 'well', page: query.get('page') };
      send(response, { text: behaviour.as });
      return;
    }
    const as = behaviour.page === null || behaviour.page === page ? behaviour.as : 'well';
    if (as === 'silent') return;
    if (as === 'vanish') return void request.socket.destroy();
    if (as === 'fail') return send(response, { status: 500 });
    if (as === 'slow') await new Promise((resolve) => setTimeout(resolve, slow));
    const answer_page = Object.hasOwn(pages, page) ? pages[page] : undefined;
    const find_answer = () => answer_page?.(page_request(accounts, request, folder, query, form));
    if (as === 'twice') await find_answer();
    const answer = await find_answer();
    if (as === 'lose') return void request.socket.destroy();
    send(response, answer ?? { status: 404, text: 'There is no such page' }, request.headers.origin);
  };
  return (request: IncomingMessage, response: ServerResponse) => {
    respond(request, response).catch((failure) => {
      if (response.destroyed) return; // the request has broken off and needs no answer
      // The failure ends here. Otherwise the development server would show it over every open page.
      report(`  ${request.url}: ${failure instanceof Error ? failure.stack : failure}`);
      send(response, { status: 500 });
    });
  };
}

function page_request(
  accounts: Accounts,
  { method, headers }: IncomingMessage,
  site: string,
  query: URLSearchParams,
  form: URLSearchParams,
): PageRequest {
  const session = /(?:^|; )practice_session=(\w+)/.exec(headers.cookie ?? '')?.[1];
  const character = session ? accounts.of_session(session) : undefined;
  return { accounts, site, query, form, character, posted: method === 'POST', russian: site !== 'site_en' };
}

type BattlePage = typeof import('./battle/battle_page.ts');

/**
 * Returns the pages of the battles. Battles follow the client's own rules, so their code is loaded apart from the
 * server's own, with the first request. Otherwise the server would restart whenever a file of the client is edited.
 */
function battle_pages(report: (line: string) => void, read_battle_page: () => Promise<string>): Pages {
  let page: Promise<ReturnType<BattlePage['open_battles']>> | undefined;
  const load = async () => {
    const { module } = await runnerImport<BattlePage>(join(import.meta.dirname, 'battle/battle_page.ts'));
    return module.open_battles(report);
  };
  const battles = () => {
    page ??= load().catch((failure) => {
      page = undefined; // the next request tries again: the broken file may have been mended
      throw failure;
    });
    return page;
  };
  return {
    'battle.php': async ({ query, form, character }) =>
      (await battles()).answer(new URLSearchParams([...query, ...form]), character),
    'war.php': async (request) => (await battles()).site_page(await read_battle_page(), request),
  };
}

/** Returns the pages that take the client's reports. The client doesn't read their answers. */
const report_pages = (report: (line: string) => void): Pages => ({
  'save_html5_error.php': ({ form }) => {
    report(`  the client reports: ${form}`);
    return {};
  },
  'save_html_load_error.php': () => ({}),
  'save_html5_client_info.php': () => ({}),
});

function send(
  response: ServerResponse,
  { status = 200, type, headers = {}, text = '' }: Answer,
  origin = '*',
) {
  response.writeHead(status, {
    'Content-Type': `${type ?? 'text/html'}; charset=utf-8`,
    'Cache-Control': 'no-store',
    // A web view only shows these headers to an app of another origin when the server allows it.
    'Access-Control-Allow-Origin': origin,
    'Access-Control-Expose-Headers': Object.keys(headers).join(', '),
    ...headers,
  });
  response.end(text);
}

async function read_body(request: IncomingMessage) {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  return Buffer.concat(parts).toString('utf8');
}
