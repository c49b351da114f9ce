// A phone for plain browsers. The site's window is a frame over the page, and the back key is Escape.
import { keep_locally, read_locally } from '../local_store.ts';
import type { Phone } from '../phone.ts';
import { is_ios, model, referrer } from './options.ts';
import { turn_phone } from './phone_case.ts';
import { go_back_in_site_frame, open_site_frame } from './site_frame.ts';
import './stand_in.css';

let wake_lock: Promise<WakeLockSentinel | undefined> | undefined;

export const browser_phone: Phone = {
  platform_id: () => (is_ios ? 'ios' : 'android'),
  info: () => ({ platform: is_ios ? 'iOS' : 'Android', model, uuid: device_id() }),
  on_ready: (listener) => void setTimeout(listener),
  on_back_key(listener) {
    addEventListener('keyup', ({ key }) => {
      if (key === 'Escape' && !go_back_in_site_frame()) listener();
    });
  },

  can_keep_awake: () => true,
  keep_awake(on) {
    const held = wake_lock;
    wake_lock = on ? navigator.wakeLock?.request('screen').catch(() => undefined) : undefined;
    void held?.then((lock) => lock?.release());
  },
  lock_landscape: () => turn_phone('landscape'),
  unlock_orientation: () => turn_phone('any'),
  hide_navigation: () => {},
  hide_status_bar: () => {},

  app_version: async () => '1.0.0',
  install_referrer: async () => referrer,
  google_sign_in: async () => `google-account-of-${device_id()}`,

  secure_storage: async () => undefined,
  set_web_view_cookie: () => {},

  open_outside: (address) => void window.open(address, '_blank', 'noopener'),
  leave_app: () => window.close(),
  open_window: open_site_frame,
};

function device_id() {
  const key = 'stand_in_device_id';
  const known = read_locally(key);
  if (known) return known;
  const id = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  keep_locally(key, id);
  return id;
}
