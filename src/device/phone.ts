// The interface to the phone. It has two implementations: the bridge of a phone's web view (`phone_host.ts`) and, for
// plain browsers, a stand-in that behaves the same (`stand_in/`).

export interface DeviceInfo {
  platform: string;
  /** The maker's model name, for example iPhone13,2. */
  model: string;
  /** The device's id; some phones leave it out or empty. */
  uuid?: string;
}

export interface Phone {
  /** "android" or "ios"; undefined until the bridge is there. */
  platform_id(): string | undefined;
  /** Undefined while the bridge has not described the device. */
  info(): DeviceInfo | undefined;
  on_ready(listener: () => void): void;
  on_back_key(listener: () => void): void;

  can_keep_awake(): boolean;
  keep_awake(on: boolean): void;
  lock_landscape(): void;
  unlock_orientation(): void;
  /** Hides Android's system bars. */
  hide_navigation(): void;
  hide_status_bar(): void;

  app_version(): Promise<string>;
  /** Where the installation came from; Android only. */
  install_referrer(): Promise<string>;
  /** The access token of the user's Google account; fails or is missing when the user declines. */
  google_sign_in(web_client_id: string): Promise<string | undefined>;

  /** Undefined where the platform offers none. */
  secure_storage(): Promise<SecureStorage | undefined>;
  /** Sets a cookie in the web view's own store, which the site's window shares; iOS only. */
  set_web_view_cookie(domain: string, name: string, value: string): void;

  open_outside(address: string): void;
  leave_app(): void;
  /** Opens a window over the app, hidden at first. Its events come after this call has returned. */
  open_window(address: string, options: WindowOptions, handlers: WindowHandlers): AppWindow;
}

/** A storage that the platform keeps encrypted. */
export interface SecureStorage {
  read(key: string): Promise<string | undefined>;
  write(key: string, value: string): Promise<void>;
}

export interface WindowOptions {
  full_screen: boolean;
  address_bar: boolean;
  toolbar: boolean;
  /** The player may zoom the page. */
  zoom: boolean;
  /** Pages made for a wider screen are scaled down. */
  viewport_scaling: boolean;
  /** The page may be pulled beyond its edges. */
  overscroll: boolean;
}

export interface AppWindow {
  show(): void;
  hide(): void;
  close(): void;
  /** Runs a script in the window's page. The promise is fulfilled when the script has run. */
  run_script(code: string): Promise<void>;
}

export interface WindowHandlers {
  /** Called before a page loads; on Android only, and never for form posts. The page only loads if `load` is called. */
  before_load(address: string, load: (address: string) => void): void;
  load_start(address: string): void;
  load_stop(address: string): void;
  load_error(address: string, code: number): void;
  exit(): void;
}

/** The phone in use. */
export let phone: Phone;

export function use_phone(chosen: Phone) {
  phone = chosen;
}
