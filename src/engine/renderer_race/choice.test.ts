import { expect, it } from 'vitest';
import { shell } from '../../battle/shell_border.ts';
import { choose_renderer, draws_full_resolution, is_slow_device, type RaceResult } from './choice.ts';

const result = (pixi_count: number, konva_count: number, changes: Partial<RaceResult> = {}): RaceResult => ({
  webgl: true,
  video_card: 'A card',
  pixi_count,
  konva_count,
  ...changes,
});
const swift = { video_card: 'Google SwiftShader' };

it.each([
  ['WebGL as soon as it draws', result(5, 60), 1, false],
  ['canvas when WebGL drew nothing', result(0, 12), 0, true],
  ['WebGL when the canvas hardly drew either', result(0, 9), 1, true],
  ['canvas when WebGL cannot be used', result(0, 9, { webgl: false }), 0, true],
  ['canvas when WebGL is drawn by slow software', result(30, 20, swift), 0, false],
  ['WebGL when its software is fast enough', result(31, 60, swift), 1, false],
  [
    'WebGL on a card with a longer name',
    result(5, 60, { video_card: 'ANGLE (Google SwiftShader)' }),
    1,
    false,
  ],
])('chooses %s', (_name, race, tip, slow) => {
  expect(choose_renderer(race)).toBe(tip);
  expect(is_slow_device(race)).toBe(slow);
});

it.each([
  // in the app, Android, WebGL frames per second, full resolution
  [true, false, 10, true],
  [true, true, 60, false],
  [false, true, 53, true],
  [false, false, 52, false],
])('full resolution: app %s, Android %s, %i fps: %s', (kdv_app_client, client_android, fps, expected) => {
  Object.assign(shell, { kdv_app_client, client_android });
  expect(draws_full_resolution(fps)).toBe(expected);
});
