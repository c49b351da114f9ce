// The window with the game's site, as a frame over the page. The practice server answers on the page's own
// origin, so the frame's page can be watched and can run scripts; a page of another origin only loads.
import type { AppWindow, WindowHandlers } from '../phone.ts';
import { is_ios } from './options.ts';

const inline_page = 'data:text/html;base64,';

/** The browser's own record of a page's navigations; not yet in every browser. */
interface Navigation extends EventTarget {
  currentEntry: { index: number };
  entries(): { url: string }[];
  back(): void;
}

interface NavigateEvent extends Event {
  destination: { url: string };
  hashChange: boolean;
  downloadRequest: string | null;
  formData: FormData | null;
}

type FrameWindow = Window & { navigation?: Navigation; eval(code: string): unknown };

let shown_frame: { go_back(): void } | undefined;

/**
 * Handles the back key: goes back within the site, or closes the site's window when there is no page to go back to.
 * Returns false when no window is shown.
 */
export function go_back_in_site_frame() {
  const frame = shown_frame;
  frame?.go_back();
  return frame !== undefined;
}

export function open_site_frame(address: string, _options: object, handlers: WindowHandlers): AppWindow {
  // As on a phone, a new window silently takes the place of one that is still open.
  document.querySelector('.site_frame')?.remove();
  const frame = document.createElement('iframe');
  frame.className = 'site_frame';
  document.body.append(frame);

  let started = ''; // the address whose load has been announced
  let passed = ''; // the address that the app lets load
  let posted = ''; // where a form leads outside the site; Android only announces it once its page has loaded
  let cleared = false; // true while the frame is empty after a failed load

  const page = () => frame.contentWindow as FrameWindow;
  const start = (next: string) => {
    started = next;
    handlers.load_start(next);
  };

  /** Reports the page's navigations to the app as a phone's web view does. */
  const watch_page = () => {
    // The back key goes to the page that has the focus, which may use it itself. Only when the key is let go have all of
    // the page's own listeners seen the press.
    let presses: Event[] = [];
    page().addEventListener('keydown', (event) => presses.push(event));
    page().addEventListener('keyup', ({ key }) => {
      const is_used = presses.some(({ defaultPrevented }) => defaultPrevented);
      if (!is_used) dispatchEvent(new KeyboardEvent('keyup', { key }));
      presses = [];
    });
    page().navigation?.addEventListener('navigate', (event) => {
      const { destination, hashChange, downloadRequest, formData } = event as NavigateEvent;
      if (hashChange || downloadRequest !== null) return;
      const next = destination.url;
      if (formData && !is_ios && !is_ours(next)) {
        posted = next;
        return;
      }
      if (is_ios || formData || !event.cancelable || next === passed) {
        start(next);
        return;
      }
      event.preventDefault();
      setTimeout(() =>
        handlers.before_load(next, (allowed) => {
          passed = allowed;
          page().location.href = allowed;
        }),
      );
    });
  };
  frame.addEventListener('load', () => {
    passed = '';
    if (cleared) {
      cleared = false;
      return;
    }
    if (posted) start(posted);
    posted = '';
    const loaded = address_of(page());
    if (loaded === undefined && is_ours(started)) {
      // The browser's own error page has taken the place of the site's.
      cleared = true;
      page().location.replace('about:blank');
      handlers.load_error(started, -2);
      return;
    }
    if (loaded && loaded !== 'about:srcdoc' && loaded !== started) start(loaded);
    if (!frame.isConnected) return; // the app has closed the window for this address
    if (loaded) watch_page();
    handlers.load_stop(started);
  });

  const go_back = () => {
    const { navigation } = page();
    const previous = navigation?.entries()[navigation.currentEntry.index - 1];
    // An inline page is a login, and going back to it would only send the login again. Some browsers also list the
    // frame's first, empty page.
    if (previous?.url && !previous.url.startsWith('about:')) navigation?.back();
    else close();
  };

  const close = () => {
    if (!frame.isConnected) return;
    window.hide();
    frame.remove();
    setTimeout(handlers.exit);
  };
  const window: AppWindow = {
    show() {
      frame.classList.add('shown');
      shown_frame = { go_back };
    },
    hide() {
      frame.classList.remove('shown');
      frame.blur(); // otherwise the frame keeps getting the key events
      shown_frame = undefined;
    },
    close,
    async run_script(code) {
      // Scripts can't run in a page of another origin. There the app only ever goes back.
      if (frame.isConnected && !address_of(page())) history.back();
      else page().eval(code);
    },
  };
  setTimeout(() => {
    if (!frame.isConnected) return;
    start(address);
    // With a `data:` address an inline page would have an origin of its own. The browser would then withhold the site's
    // cookies from it, and it could not log in.
    if (address.startsWith(inline_page)) frame.srcdoc = decode_utf8_base64(address.slice(inline_page.length));
    else frame.src = address;
  });
  return window;
}

/** Returns true for addresses of the page's own origin, and for inline pages, which log in to a site there. */
const is_ours = (address: string) =>
  address.startsWith(inline_page) || new URL(address).origin === location.origin;

/** Returns the page's address, or undefined for a page of another origin, such as the browser's error page. */
function address_of(page: Window) {
  try {
    return page.location.href;
  } catch {
    return undefined;
  }
}

const decode_utf8_base64 = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text), (character) => character.charCodeAt(0)));
