// Runs the real race, as before every battle in the app, and tests the choice that is kept outside the app.
import { beforeEach, expect, it, vi } from 'vitest';
import { operations } from '../../battle/operations.ts';
import { getCookie, setCookies } from '../../battle/page/cookies.ts';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { prepare_webgl } from '../draw/prepare_webgl.ts';
import { stage } from '../draw/stages.ts';
import { check_benchmark } from './check_benchmark.ts';
import { device_report } from './device_report.ts';
import { start_benchmark } from './race.ts';

beforeEach(() => {
  document.body.innerHTML =
    '<div id="pole"></div><div id="pole2"></div><input type="checkbox" id="webgl_checkbox">';
  back_to_load_values();
  Object.assign(shell, { kdv_app_client: true, client_android: true });
  setCookies('combat_engine6zz', '', 1);
  setCookies('combat_fps6zz', '', 1);
});

/** Starts a race and waits until it enters the battle. */
const race = () =>
  new Promise<unknown[]>((resolve) => {
    operations.show_pole = (...given) => resolve(given);
    start_benchmark();
  });

it('runs before every battle of the app, chooses, cleans up and enters the battle again', async () => {
  Object.assign(battle, {
    btype: 86,
    params: 'start=1',
    init_params: [undefined, 'pole', 0, 0, 0, 'i/', 1000, 1000, 1],
  });
  for (let round = 0; round < 2; round++) {
    expect(check_benchmark()).toBe(false);
    expect(await race()).toEqual(['start=1', 'pole', 0, 0, 0, 'i/', 1000, 1000, 1]);
    expect(check_benchmark()).toBe(true);
    expect(stage).toEqual({});
    expect(document.querySelectorAll('#pole *, #pole2 *').length).toBe(0);
    battle.was_benchmark = false; // as the reset between two battles does
  }
  expect(getCookie('combat_engine6zz')).toBeFalsy();
});

it('runs on canvas alone when WebGL cannot be used', async () => {
  Object.assign(battle, { btype: 86, no_webgl: true, currentTip: 1 });
  vi.spyOn(console, 'log');
  // Each reading of the clock advances it by 10 ms, so ten frames fit into the run, however busy the machine is
  let now = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => {
    now += 10;
    return now;
  });
  await race();
  clock.mockRestore();
  expect(battle.currentTip).toBe(0);
  expect(console.log).toHaveBeenCalledWith(expect.stringMatching(/^WebGL 0 fps, canvas [1-9]/));
});

it('takes the stored choice outside the app', async () => {
  await prepare_webgl();
  shell.kdv_app_client = false;
  setCookies('combat_engine6zz', 1, 60_000);
  setCookies('combat_fps6zz', 60, 60_000);
  expect(check_benchmark()).toBe(true);
  expect(battle).toMatchObject({ currentTip: 1, android_hires: true });
  expect(document.querySelector<HTMLInputElement>('#webgl_checkbox')!.checked).toBe(true);
  battle.need_benchmark = true;
  expect(check_benchmark()).toBe(false);
});

it('reports the device in one encoded text', () => {
  const report = device_report({ webgl: true, video_card: 'A card', pixi_count: 60, konva_count: 20.5 });
  expect(report).toMatch(
    /^webgl_create=true&video_card=A%20card&webgl_support=true&pixi_fps=60&konva_fps=20.5&/,
  );
  expect(report.split('&').length).toBe(23);
  expect(report.endsWith('&')).toBe(true);
});
