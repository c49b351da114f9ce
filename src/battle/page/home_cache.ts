// Fills the browser's cache while a new player fights the tutorial battles. The files are those of the site's home
// page, which comes next; the server sends their list. Inside the app the site's own cache page does this, in a hidden
// window of the site.
import { operations } from '../operations.ts';
import { _REGWAR1, _REGWAR2 } from '../rules/battle_type_names.ts';
import { make_request_channel } from '../server/request_channel.ts';
import { shell } from '../shell_border.ts';
import { site_addresses } from '../site_addresses.ts';
import { battle } from '../state.ts';

const kdv_cache_maxTries = 100;
const retry_delay = 1000; // ms
const loads_at_once = 5;

let kdv_cache_array: string[] = [];
let kdv_cache_cur_load = 0;

const cache_loader = make_request_channel({
  load({ status, text }) {
    if (status !== 200 || !text.startsWith('OK:')) return;
    kdv_cache_array = text.slice('OK:'.length).split('|');
    kdv_cache_cur_load = 0;
    for (let chain = 0; chain < loads_at_once; chain++) kdv_cache_load_next();
  },
});

/** Does the second preload of a tutorial battle. */
export function preload_other() {
  const first = battle.btype === _REGWAR1 && !shell.kdv_app_client;
  const step = first ? 1 : battle.btype === _REGWAR2 ? 2 : 0;
  if (!step) return;
  battle.was_preload2 = true;
  preload_home_cache(step);
}

/** Preloads one step: 0 when the first battle is ready, 1 and 2 later in the first and the second tutorial battle. */
export function preload_home_cache(step: 0 | 1 | 2) {
  const { subdir, subdir_p, subdir_object, android } = battle;
  const server = shell.kdv_client_domain || site_addresses.main[battle.lang];
  if (step === 0) {
    cache_loader.get('kdv_cache_list.php?step=0');
  } else if (step === 1) {
    cache_loader.get(
      `kdv_cache_list.php?step=1&subdir=${subdir}&subdir_p=${subdir_p}&subdir_obj=${subdir_object}`,
    );
  } else if (shell.kdv_app_client) {
    const query = `step=2&app=1&android=${android}&sex=0&race=${shell.current_race}`;
    operations.InAppBrowser_start?.(`${server}kdv_cache_load.php?${query}`);
  } else {
    const query = `step=2&app=0&android=${android}&sex=0&race=${battle.umelka[1][0]}`;
    cache_loader.get(`${server}kdv_cache_list.php?${query}`);
  }
}

/** Loads the next file of the list. An empty entry ends this chain of loads. */
function kdv_cache_load_next() {
  const path = kdv_cache_array[kdv_cache_cur_load++];
  if (path) load_file(path, 0);
}

function load_file(path: string, tries: number) {
  const element = make_element(path);
  element.onload = kdv_cache_load_next;
  element.onerror = () => {
    if (tries >= kdv_cache_maxTries) return kdv_cache_load_next();
    element.remove();
    setTimeout(load_file, retry_delay, path, tries + 1);
  };
  document.head.append(element);
}

/** Makes an element that has the browser load the file. Server pages run as scripts; other files are only fetched. */
function make_element(path: string): HTMLElement {
  const address = path.replace(/^(css|img)!/, '');
  const is_script = path.indexOf('.js') > 0;
  if (is_script || path.indexOf('.css') > 0) {
    const link = document.createElement('link');
    return Object.assign(link, { rel: 'preload', as: is_script ? 'script' : 'style', href: address });
  }
  if (!path.includes('.php')) return Object.assign(document.createElement('img'), { src: address });
  return Object.assign(document.createElement('script'), { async: true, src: path });
}
