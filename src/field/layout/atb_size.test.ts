import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { set_atb_size } from './atb_size.ts';

beforeEach(() => {
  back_to_load_values();
  vi.stubGlobal('window', { innerWidth: 800, innerHeight: 400 });
  vi.stubGlobal('document', { body: { style: { setProperty() {} }, classList: { toggle() {} } } });
});
afterEach(() => {
  vi.unstubAllGlobals();
  shell.notch_width = 0;
});

test.each([
  { bar: 'normal', settings: {}, notch: 0, expected: [1, 10, 136, 10] },
  { bar: 'normal', settings: {}, notch: 40, expected: [1, 10, 136, 16] },
  { bar: 'small', settings: { small_portraits: 1 }, notch: 0, expected: [0.5, 20, 68, 6] },
  {
    bar: 'classic',
    settings: { classic_chat: 1, like_flash: true },
    notch: 40,
    expected: [0.75, 13, 102, 12.5],
  },
  { bar: "an iPhone's", settings: { iOS: true }, notch: 0, expected: [1, 10, 162, 10] },
])('$bar bar beside a notch of $notch', ({ settings, notch, expected }) => {
  Object.assign(battle, settings);
  shell.notch_width = notch;
  set_atb_size();
  const { atb_scaling, atb_count, pole_bottom, atb_top } = battle;
  expect([atb_scaling, atb_count, pole_bottom, atb_top]).toEqual(expected);
});
