import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../operations.ts';
import { type FakeRequest, start_fake_server } from '../server/fake_server.ts';
import { shell } from '../shell_border.ts';
import { back_to_load_values, battle } from '../state.ts';
import { preload_home_cache, preload_other } from './home_cache.ts';

const page_XMLHttpRequest = XMLHttpRequest;
let requests: FakeRequest[];
let loads: HTMLElement[]; // what would have been put into the page

beforeEach(() => {
  vi.useFakeTimers();
  back_to_load_values();
  Object.assign(shell, { kdv_app_client: false, kdv_client_domain: 'https://site.test/', current_race: 4 });
  requests = start_fake_server();
  loads = [];
  vi.spyOn(document.head, 'append').mockImplementation((element) => void loads.push(element as HTMLElement));
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.XMLHttpRequest = page_XMLHttpRequest;
});

const end = (load: HTMLElement, how: 'load' | 'error') => load.dispatchEvent(new Event(how));

test('each file is loaded as what it is', () => {
  preload_home_cache(0);
  requests[0].answer('OK:img!i/a.png|css!b.css|js/c.js|page.php|');
  expect(loads.map((load) => load.outerHTML)).toEqual([
    '<img src="i/a.png">',
    '<link rel="preload" as="style" href="b.css">',
    '<link rel="preload" as="script" href="js/c.js">',
    '<script async="" src="page.php"></script>',
  ]);
});

test('five files load at once; one that fails is tried again, but not for ever', () => {
  preload_home_cache(0);
  requests[0].answer(`OK:${Array.from({ length: 7 }, (_, i) => `${i}.png`).join('|')}`);
  expect(loads).toHaveLength(5);
  end(loads[0], 'load');
  expect(loads).toHaveLength(6);
  for (let tries = 1; tries <= 100; tries++) {
    end(loads.at(-1)!, 'error');
    vi.advanceTimersByTime(1000);
  }
  expect(loads).toHaveLength(106);
  expect(loads.at(-1)!.outerHTML).toBe('<img src="5.png">');
  end(loads.at(-1)!, 'error');
  expect(loads.at(-1)!.outerHTML).toBe('<img src="6.png">');
});

test('on the web both tutorial battles ask for more files, in the app only the second one does', () => {
  const open_site = vi.fn();
  operations.InAppBrowser_start = open_site;
  battle.btype = 86;
  preload_other();
  battle.btype = 87;
  battle.umelka[1][0] = 3;
  preload_other();
  expect(requests.map(({ address }) => address)).toEqual([
    'kdv_cache_list.php?step=1&subdir=40&subdir_p=40&subdir_obj=40',
    'https://site.test/kdv_cache_list.php?step=2&app=0&android=false&sex=0&race=3',
  ]);

  shell.kdv_app_client = true;
  battle.was_preload2 = false;
  battle.btype = 86;
  preload_other();
  expect(battle.was_preload2).toBe(false);
  battle.btype = 87;
  preload_other();
  expect(requests).toHaveLength(2);
  expect(open_site.mock.calls).toEqual([
    ['https://site.test/kdv_cache_load.php?step=2&app=1&android=false&sex=0&race=4'],
  ]);
});
