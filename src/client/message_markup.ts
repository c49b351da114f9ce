// Messages from the servers to the player. They hold markup and links.
import { toSafeMarkup } from '../battle/page/safe_markup.ts';
import { phone } from '../device/phone.ts';

export const message_markup = (message: string) => toSafeMarkup(message, outside_link);

/** Makes a link that opens outside the app, because the app's own page must not be left. */
function outside_link(href: string) {
  const link = document.createElement('a');
  link.href = href;
  link.addEventListener('click', (event) => {
    event.preventDefault();
    phone.open_outside(href);
  });
  return link;
}
