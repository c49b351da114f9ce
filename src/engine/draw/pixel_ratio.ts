// Decides how many stage pixels the battle draws per pixel of the page.
import { battle } from '../../battle/state.ts';

/**
 * Returns the device's ratio, limited in touch mode: phones report ratios whose extra pixels cost more than they show.
 */
export function pole_getMyPixelRatio(): number {
  const ratio = window.devicePixelRatio || 1;
  battle.myPixelRatio = Math.min(2, Math.max(1, ratio));
  if (!battle.android) return ratio;
  return Math.min(ratio, battle.android_hires ? 6 : 2);
}
