// Shows where to get the phone app. The web site does so in the tutorial battles and in some demonstration battles.
import { site_addresses } from '../site_addresses.ts';
import { battle } from '../state.ts';

/** Id of the badge. */
export const store_badge = 'store_badge';

const badges = [
  {
    google: { picture: 'googleplay_ru.png?1', text: 'Доступно в Google Play', query: '&hl=ru&gl=ru' },
    apple: { picture: 'app_store_ru.svg?1', text: 'Загрузите в App Store' },
  },
  {
    google: { picture: 'googleplay_en.png', text: 'Get it on Google Play', query: '' },
    apple: { picture: 'app_store_en.svg?1', text: 'Download on the App Store' },
  },
];

export function show_android_badge() {
  const { google, apple } = badges[battle.lang];
  const badge = Object.assign(document.createElement('div'), { id: store_badge });
  if (!battle.iOS) {
    const referrer = encodeURIComponent(battle.ReferrerID);
    const address = `${site_addresses.google_play}${google.query}&referrer=${referrer}`;
    badge.append(store_link(address, google));
  }
  badge.append(document.createElement('br'), store_link(site_addresses.app_store[battle.lang], apple));

  const controls = document.getElementById('right_button');
  if (controls) {
    controls.prepend(badge);
    controls.classList.add('war_margin_left_auto');
    controls.style.imageRendering = '-webkit-optimize-contrast';
  } else {
    Object.assign(badge.style, { position: 'fixed', top: '2px', right: '2px' });
    document.body.append(badge);
  }
  window.onbeforeunload = null; // the player may leave for the store without being asked
}

function store_link(address: string, { picture, text }: { picture: string; text: string }) {
  const link = document.createElement('a');
  link.href = address;
  const image = document.createElement('img');
  image.src = `${site_addresses.content[battle.lang]}i/combat/${picture}`;
  image.alt = text;
  image.onerror = () => link.remove(); // a broken picture would only cover the field
  Object.assign(image.style, {
    width: '30vh',
    maxWidth: '150px',
    imageRendering: '-webkit-optimize-contrast',
  });
  link.append(image);
  return link;
}
