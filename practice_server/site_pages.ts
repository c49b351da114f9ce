// The pages of a small site: the character, a few links, and the addresses that the app treats as commands.
import type { Character } from './accounts.ts';
import { type Answer, escape_html, go_to, type PageRequest, type Pages } from './pages.ts';
import { site_page } from './site_page.ts';

const factions = {
  russian: 'Рыцари Некроманты Маги Эльфы Варвары Тёмные_эльфы Демоны Гномы Степные_варвары Фараоны',
  english: 'Knights Necromancers Wizards Elves Barbarians Dark_elves Demons Dwarves Tribals Pharaohs',
};

/** Addresses relative to the site, with the texts of their links. */
const links: [address: string, russian: string, english: string][] = [
  ['war.php', 'Бой', 'Battle'],
  ['map.php', 'Карта', 'Map'],
  ['forum.php?a=1&app_open_in_browser=1', 'Форум (вне игры)', 'Forum (outside)'],
  ['home.php?app_rate_it', 'Оценить игру', 'Rate the game'],
  ['home.php?app_switch_account', 'Сменить персонажа', 'Switch character'],
  ['home.php?go_main_menu', 'Главное меню', 'Main menu'],
];

const sites: Record<string, string> = { RU: 'site_ru', EN: 'site_en', ARU: 'site_mirror' };

const saved = { russian: 'Пароль сохранён.', english: 'The password is saved.' };

function portrait({ race, sex, level }: Character, russian: boolean): string {
  const faction = factions[russian ? 'russian' : 'english'].split(' ')[race - 1].replace('_', ' ');
  return `<img class="hero" src="/i/reg_html/heroes/${race}${sex ? 'w' : ''}.png" alt="">
    <p>${faction}, ${russian ? 'уровень' : 'level'} ${level}</p>`;
}

async function home({ accounts, character, posted, form, query, russian }: PageRequest) {
  if (!character) return go_to('login.php');
  const language = russian ? 'russian' : 'english';
  const password = form.get('password');
  if (posted && password) {
    await accounts.set_password(character, password);
    return go_to('home.php?saved'); // the browser can't go back to the answer to a form
  }

  const list = links.map(([address, ...texts]) => {
    return `<a href="${escape_html(address)}">${texts[russian ? 0 : 1]}</a>`;
  });
  return site_page(
    escape_html(character.name),
    `${portrait(character, russian)}
    <nav>${list.join('')}</nav>
    <form method="post" action="home.php">
      <input name="password" type="password" placeholder="${russian ? 'Новый пароль' : 'New password'}">
      <button>OK</button>
    </form>
    <p>${query.has('saved') ? saved[language] : ''}</p>`,
  );
}

/** Shows what any visitor may know about a character. */
function character_page({ accounts, query, russian }: PageRequest): Answer {
  const character = accounts.by_id(query.get('id'));
  if (!character)
    return { status: 404, text: russian ? 'Такого персонажа нет' : 'There is no such character' };
  return site_page(escape_html(character.name), portrait(character, russian) + way_home(russian));
}

const way_home = (russian: boolean) => `<nav><a href="home.php">${russian ? 'Домой' : 'Home'}</a></nav>`;

const stand_in = {
  russian: 'Это учебная страница вместо той, что есть на настоящем сайте игры.',
  english: 'This practice page stands in for the one on the game’s own site.',
};

const plain_page = (russian: string, english: string) => (request: PageRequest) =>
  site_page(
    request.russian ? russian : english,
    `<p>${stand_in[request.russian ? 'russian' : 'english']}</p>${way_home(request.russian)}`,
  );

export const site_pages: Pages = {
  '': ({ character }) => go_to(character ? 'home.php' : 'login.php'),
  'home.php': home,
  'pl_info.php': character_page,
  'map.php': plain_page('Карта', 'Map'),
  'forum.php': plain_page('Форум', 'Forum'),
  'help.php': plain_page('Правила игры', 'Game rules'),
  'kdv_cache_load.php': () => ({ text: '<!doctype html><title>Cache</title>' }),
  'change_language.php': ({ query }) => go_to(`../${sites[query.get('to') ?? ''] ?? 'site_ru'}/home.php`),
};
