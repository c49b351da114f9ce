// Addresses of the game's sites and stores, by language: 0 Russian, 1 English. They are example values: a release for
// the web site puts its own hosts here. The app itself loads nothing from these addresses in a battle.
export const site_addresses = {
  /** The game's main site. */
  main: ['https://ru.tenbanners.example/', 'https://www.tenbanners.example/'],
  /** Pictures and sounds. */
  content: ['https://content.ru.tenbanners.example/', 'https://content.tenbanners.example/'],
  google_play: 'https://play.example/store/apps/details?id=example.tenbanners',
  app_store: ['https://apps.example/ru/app/tenbanners', 'https://apps.example/app/tenbanners'],
};
