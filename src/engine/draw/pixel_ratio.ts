// How many stage pixels the battle draws for one pixel of the page.
import { battle } from '../../battle/state.ts';

/** Phones report ratios that cost more than they show, so touch mode has a limit. */
export function pole_getMyPixelRatio(): number {
  const ratio = window.devicePixelRatio || 1;
  battle.myPixelRatio = Math.min(2, Math.max(1, ratio));
  if (!battle.android) return ratio;
  return Math.min(ratio, battle.android_hires ? 6 : 2);
}
