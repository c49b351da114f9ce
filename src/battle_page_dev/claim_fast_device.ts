// Only the large pictures are painted: the development pages claim a screen that needs them, and a device that is fast
// enough for them.
import { battle } from '../battle/state.ts';

export function claim_fast_device(): void {
  Object.defineProperty(screen, 'width', { value: 4000 });
  Object.defineProperty(battle, 'android_hires', { get: () => true, set: () => {} });
}
