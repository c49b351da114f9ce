import { afterEach, expect, test, vi } from 'vitest';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { pole_getMyPixelRatio } from './pixel_ratio.ts';

afterEach(() => vi.unstubAllGlobals());

test.each([
  { device: 3, android: true, android_hires: false, stage: 2 },
  { device: 3, android: true, android_hires: true, stage: 3 },
  { device: 3, android: false, android_hires: false, stage: 3 },
  { device: 0.8, android: false, android_hires: false, stage: 0.8 },
])('a device ratio of $device in touch mode $android: $stage', ({ device, stage, ...mode }) => {
  back_to_load_values();
  Object.assign(battle, mode);
  vi.stubGlobal('window', { devicePixelRatio: device });
  expect(pole_getMyPixelRatio()).toBe(stage);
  expect(battle.myPixelRatio).toBe(device > 1 ? 2 : 1);
});
