// On a desktop the app appears in a phone's case: the same page again, in a frame of a phone's size, with the phone's
// keys beside it. On a phone and in tests the app fills the window.
import './stand_in.css';

type Hold = 'portrait' | 'landscape';

export const wants_phone_case = () =>
  window === window.top &&
  matchMedia('(hover: hover) and (pointer: fine)').matches &&
  !new URLSearchParams(location.search).has('full');

/** Returns true on a page that a desktop shows in the phone's case, also in the site's window there. */
export function is_in_phone_case() {
  try {
    return window.top?.document.querySelector('.phone_case') != null;
  } catch {
    return false; // the outer page is of another origin, such as an editor that previews the app, and can't be read
  }
}

export function show_phone_case() {
  document.body.innerHTML = `
    <div class="phone_case">
      <iframe class="phone_screen" allow="autoplay; fullscreen; screen-wake-lock"></iframe>
      <div class="phone_keys">
        <button type="button" class="btns_silver" data-key="back">Back key</button>
        <button type="button" class="btns_silver" data-key="turn">Turn</button>
        <button type="button" class="btns_silver" data-key="register">Pass over the battles</button>
      </div>
    </div>`;
  const screen = document.querySelector<HTMLIFrameElement>('.phone_screen')!;
  const address = new URL(location.href);
  address.searchParams.set('full', '');
  screen.src = address.href;

  let hold: Hold = 'landscape';
  let locked = false;
  const turn = () => screen.classList.toggle('portrait', !locked && hold === 'portrait');
  addEventListener('message', ({ source, data }) => {
    if (source !== screen.contentWindow || !data?.turn_phone) return;
    locked = data.turn_phone === 'landscape';
    turn();
  });
  const on_key = (key: string, handler: () => void) =>
    document.querySelector(`[data-key=${key}]`)!.addEventListener('click', handler);
  const app = () => screen.contentWindow as Window & { client_load?(tip: string): void };
  on_key('back', () => app().dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })));
  on_key('turn', () => {
    hold = hold === 'portrait' ? 'landscape' : 'portrait';
    turn();
  });
  on_key('register', () => app().client_load?.('register'));
}

/**
 * Tells the case how the app wants the phone held. On a real phone nothing turns, because its browser only allows that
 * in full screen.
 */
export const turn_phone = (direction: 'landscape' | 'any') =>
  window.parent.postMessage({ turn_phone: direction }, location.origin);
