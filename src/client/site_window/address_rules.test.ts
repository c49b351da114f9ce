import { beforeAll, expect, test } from 'vitest';
import { shell } from '../../battle/shell_border.ts';
import { config } from '../config.ts';
import { check_if_open_external, is_login_page, is_of_game } from './address_rules.ts';

const site = 'https://www.s.example/';

beforeAll(() => {
  config.sites = { russian: site, english: 'https://www.e.example/', mirror: 'https://m.e.example/' };
  shell.kdv_client_domain = site;
});

test.each([
  [`${site}map.php`, false],
  ['https://im.s.example/i/a.png', false],
  [`${site}forum.php?app_open_in_browser=1`, false], // the mark begins with "&"
  [`${site}forum.php?a=1&app_open_in_browser=1`, true],
  ['https://www.e.example/change_language.php?to=EN', false],
  ['https://www.e.example/home.php', true],
  ['https://other.example/', true],
  ['data:text/html;base64,PGI+', false],
])('%s opens outside: %s', (url, outside) => {
  expect(check_if_open_external(url)).toBe(outside);
});

test.each([
  [site, true],
  [`${site}login.php?x=1`, true],
  [`${site}login_gg.php`, false],
  [`${site}home.php`, false],
])('%s is the login page: %s', (url, login) => {
  expect(is_login_page(url)).toBe(login);
});

test.each([
  [`${site}map.php`, true],
  ['https://im.s.example/i/a.png', true], // opens in the window, so it must be shown there
  ['https://www.e.example/home.php', true],
  ['data:text/html;base64,PGI+', true],
  ['https://other.example/', false],
])('%s is of the game: %s', (url, of_game) => {
  expect(is_of_game(url)).toBe(of_game);
});
