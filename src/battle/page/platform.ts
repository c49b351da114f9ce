// Finds out what kind of device shows the page.
import { shell } from '../shell_border.ts';

// Tests of rules run without a browser.
const browser = () => globalThis.navigator ?? { userAgent: '', platform: '', maxTouchPoints: 0 };

/** Returns whether the device is an iPad that presents itself as a desktop. Only its touch points give it away. */
export const isIpadOS = () => browser().platform === 'MacIntel' && browser().maxTouchPoints > 2;

export const isIOS = () => /iPad|iPhone|iPod/.test(browser().platform) || isIpadOS();

export function is_tablet(): boolean {
  const { userAgent } = browser();
  const is_android_tablet = /Android/.test(userAgent) && !/Mobi/.test(userAgent);
  return is_android_tablet || /iPad|Tablet/.test(userAgent) || isIpadOS();
}

export function platform_flags() {
  const { userAgent } = browser();
  const touch = shell.kdv_app_client || isIOS() || /Android|Mobi|Tablet/i.test(userAgent);
  return {
    android: touch as boolean | number, // touch mode, always on inside the app
    iOS: /iPad|iPhone|iPod/.test(userAgent),
  };
}
