// For tests: a phone that records what the app asks of it. The tests send the events of its windows.
import type { AppWindow, Phone, SecureStorage, WindowHandlers, WindowOptions } from '../device/phone.ts';
import { use_phone } from '../device/phone.ts';

export interface FakeWindow extends WindowHandlers {
  address: string;
  options: WindowOptions;
  shown: boolean;
  closed: boolean;
  scripts: string[];
}

export function take_fake_phone({ platform = 'android', secure = false } = {}) {
  const windows: FakeWindow[] = [];
  const opened_outside: string[] = [];
  const kept = new Map<string, string>();
  const storage: SecureStorage = {
    read: async (key) => kept.get(key),
    write: async (key, value) => void kept.set(key, value),
  };

  const open_window: Phone['open_window'] = (address, options, handlers) => {
    const window: FakeWindow = { ...handlers, address, options, shown: false, closed: false, scripts: [] };
    windows.push(window);
    const controls: AppWindow = {
      show: () => (window.shown = true),
      hide: () => (window.shown = false),
      close: () => (window.closed = true),
      run_script: async (code) => void window.scripts.push(code),
    };
    return controls;
  };

  const nothing = () => {};
  use_phone({
    platform_id: () => platform,
    info: () => ({ platform, model: 'test', uuid: 'id' }),
    on_ready: nothing,
    on_back_key: nothing,
    can_keep_awake: () => true,
    keep_awake: nothing,
    lock_landscape: nothing,
    unlock_orientation: nothing,
    hide_navigation: nothing,
    hide_status_bar: nothing,
    app_version: async () => '1.0.0',
    install_referrer: async () => '',
    google_sign_in: async () => undefined,
    secure_storage: async () => (secure ? storage : undefined),
    set_web_view_cookie: nothing,
    open_outside: (address) => void opened_outside.push(address),
    leave_app: nothing,
    open_window,
  });
  return { windows, opened_outside, kept };
}
