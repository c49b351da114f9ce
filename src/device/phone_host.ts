// The phone as the web view of the installed app offers it. The app's native side puts one object, `phone_host`, into
// the page. All requests of the page go through its `call`, and all events of the phone come through its `listen`.
import type { AppWindow, DeviceInfo, Phone, SecureStorage, WindowHandlers, WindowOptions } from './phone.ts';

/**
 * An event of the site's window. After `before_load` the window waits for the page's answer, the call `window_load`.
 */
export interface HostWindowEvent {
  window: number;
  kind: keyof WindowHandlers;
  address: string;
  code?: number;
}

interface HostEvents {
  ready: undefined;
  back_key: undefined;
  window: HostWindowEvent;
}

/**
 * The object that the native side puts into the page. It must be there when the phone's script has loaded. If it comes
 * later, the app only starts after 6 s.
 */
export interface PhoneHost {
  platform: string; // "android" or "ios"
  device?: DeviceInfo;
  /** Names of the operations that this phone offers. */
  operations: readonly string[];
  /** Fails when the phone lacks the operation or the user declines. */
  call(operation: string, ...values: unknown[]): Promise<unknown>;
  /** A listener to `ready` that is added late is called at once. */
  listen<Event extends keyof HostEvents>(event: Event, listener: (detail: HostEvents[Event]) => void): void;
}

const host = () => (window as { phone_host?: PhoneHost }).phone_host;
const can = (operation: string) => host()?.operations.includes(operation) ?? false;
const ask = async (operation: string, ...values: unknown[]) => host()?.call(operation, ...values);

/** Calls an operation that the page can do without. A phone that doesn't offer it is no failure. */
const tell = (operation: string, ...values: unknown[]) => {
  if (can(operation)) ask(operation, ...values).catch((error) => console.warn(`phone: ${operation}`, error));
};

const secure_storage: SecureStorage = {
  read: async (key) => (await ask('storage_read', key)) as string | undefined,
  write: async (key, value) => void (await ask('storage_write', key, value)),
};

/** The open windows by number. A window that has been replaced still reports its events until its exit. */
const windows = new Map<number, WindowHandlers>();
let windows_opened = 0;

function hear_window({ window, kind, address, code = 0 }: HostWindowEvent): void {
  const handlers = windows.get(window);
  if (!handlers) return;
  if (kind === 'before_load') {
    handlers.before_load(address, (allowed) => tell('window_load', window, allowed));
  } else if (kind === 'load_error') handlers.load_error(address, code);
  else handlers[kind](address);
  if (kind === 'exit') windows.delete(window);
}

function open_window(address: string, options: WindowOptions, handlers: WindowHandlers): AppWindow {
  const number = ++windows_opened;
  if (number === 1) host()?.listen('window', hear_window);
  windows.set(number, handlers);
  tell('window_open', number, address, options);
  return {
    show: () => tell('window_show', number),
    hide: () => tell('window_hide', number),
    close: () => tell('window_close', number),
    run_script: async (code) => void (await ask('window_run_script', number, code)),
  };
}

export const phone_in_app: Phone = {
  platform_id: () => host()?.platform,
  info: () => host()?.device,
  on_ready: (listener) => host()?.listen('ready', listener),
  on_back_key: (listener) => host()?.listen('back_key', listener),

  can_keep_awake: () => can('keep_awake'),
  keep_awake: (on) => tell('keep_awake', on),
  lock_landscape: () => tell('lock_orientation', 'landscape'),
  unlock_orientation: () => tell('lock_orientation', 'any'),
  hide_navigation: () => tell('hide_navigation'),
  hide_status_bar: () => tell('hide_status_bar'),

  app_version: async () => String((await ask('app_version')) ?? ''),
  install_referrer: async () => String((await ask('install_referrer')) ?? ''),
  google_sign_in: async (web_client_id) => (await ask('google_sign_in', web_client_id)) as string | undefined,

  secure_storage: async () => (can('storage_read') ? secure_storage : undefined),
  set_web_view_cookie: (domain, name, value) => tell('set_cookie', domain, name, value),

  open_outside: (address) => tell('open_outside', address),
  leave_app: () => (can('leave_app') ? tell('leave_app') : window.close()),
  open_window,
};
