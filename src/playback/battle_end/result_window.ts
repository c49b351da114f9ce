// The result window of a battle: how it ended, stars, the server's text with the losses in it. The app's own battle
// page has no such window.
import { image_ver } from '../../battle/constants.ts';
import { operations } from '../../battle/operations.ts';
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import { toSafeMarkup } from '../../battle/page/safe_markup.ts';
import { battle } from '../../battle/state.ts';
import { in_language, type Words } from '../../battle/texts/in_language.ts';
import { scene } from '../../field/scene.ts';
import { check_fin_pressed_level } from '../hint_arrows/after_battle.ts';
import { defeat } from '../tutorial/task_texts.ts';

const finished_header: Words = ['Бой окончен', 'Combat over'];
const defeated_side: Words = ['Проигравшая сторона:', 'Defeated:'];
const defeat_text: Words = [
  'Вы можете дождаться окончания боя или вернуться в игру.',
  'You may wait until the combat is over or return to game.',
];

const write = (id: string, ...content: (string | Node)[]) =>
  document.getElementById(id)?.replaceChildren(...content);

export function show_result(result: string, losses: DocumentFragment | undefined): void {
  const { text, stars } = read_stars(result.replaceAll(' size="18"', ''));
  const shown = toSafeMarkup(text);
  if (losses) place_losses(shown, losses);
  show_button('back_to_game');
  write('finished_head', in_language(finished_header));
  write('finish_stars', ...stars);
  if (stars.length) document.getElementById('finish_stars')?.style.setProperty('display', 'block');
  write('finalresult_text', shown);
  show_button('btn_watch_WatchBattle');
  open_window();
  hide_button('finish_return');
}

const stars_marker = 'stars='; // a digit and six other characters follow

function read_stars(result: string): { text: string; stars: HTMLElement[] } {
  const start = result.indexOf(stars_marker);
  if (start <= 0) return { text: result, stars: [] };
  const digit = start + stars_marker.length;
  return { text: result.slice(0, start) + result.slice(digit + 7), stars: star_row(Number(result[digit])) };
}

const star_row = (earned: number): HTMLElement[] =>
  [1, 2, 3].map((star) => {
    const name = star <= earned ? 'star' : 'star_slot';
    const src = `${scene.subpath}combat/${name}.png?v=${image_ver}`;
    return Object.assign(document.createElement('img'), { src, alt: '' });
  });

/**
 * Puts the losses before the heading of the defeated side. If there is no such heading, or the result begins with it,
 * they are left out. With `win_side` 0 they go below everything.
 */
function place_losses(result: DocumentFragment, losses: DocumentFragment): void {
  if (!battle.win_side) {
    result.append(losses);
    return;
  }
  const heading = [...result.querySelectorAll('b')].find(
    ({ textContent }) => textContent === in_language(defeated_side),
  );
  if (heading && heading !== result.firstChild) heading.before(losses);
}

/**
 * Says that the viewer's own army is beaten while others fight on. The result of the battle replaces this text later.
 */
export function showlose(): void {
  if (battle.finished) return;
  hide_button('btn_watch_WatchBattle');
  write('finished_head', `\u00a0\u00a0\u00a0${in_language(defeat.header)}\u00a0\u00a0\u00a0`);
  write('finish_stars');
  write('finalresult_text', in_language(defeat_text));
  open_window();
}

function open_window(): void {
  operations.hide_windows?.(false);
  show_button('win_BattleResult');
  check_fin_pressed_level();
  battle.inssubmit = true;
  operations.hide_all_buttons?.('info_on');
}
