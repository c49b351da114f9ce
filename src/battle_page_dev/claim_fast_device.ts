// The development pages claim a screen that needs the large pictures and a device that is fast enough for them, because
// only the large pictures are made.
import { battle } from '../battle/state.ts';

export function claim_fast_device(): void {
  Object.defineProperty(screen, 'width', { value: 4000 });
  Object.defineProperty(battle, 'android_hires', { get: () => true, set: () => {} });
}
