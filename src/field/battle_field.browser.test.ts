// Loading, layout and ticks of a battle depend on one another, so these tests run them together.
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { operations } from '../battle/operations.ts';
import { NEWKZS } from '../battle/rules/battle_type_names.ts';
import { stop_polling } from '../battle/server/polling.ts';
import { battle } from '../battle/state.ts';
import { get_visible } from '../engine/draw/node_place.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { arrive, arrive_all, close_battle, open_battle } from './field_fixture.ts';
import { getxa } from './geometry.ts';
import { show_heroes_free } from './ground/bushes.ts';
import { unseen_barriers } from './ground/unseen_barriers.ts';
import { resize_start, resized_war_scr } from './layout/layout.ts';
import { scene } from './scene.ts';
import { field } from './state.ts';

/** Waits until at least three more ticks have done their work. Once the chain of ticks has broken, this times out. */
async function some_ticks(): Promise<void> {
  const before = battle.total_frames;
  await expect.poll(() => battle.total_frames - before).toBeGreaterThan(2);
}

/**
 * Measures how many ticks run in one `timer_interval`. A single chain runs at most one. The result can be a little
 * higher, because the measured time doesn't begin and end with a tick.
 */
async function ticks_at_a_time(): Promise<number> {
  const before = battle.total_frames;
  const start = performance.now();
  await new Promise((resolve) => setTimeout(resolve, 300));
  return (battle.total_frames - before) / ((performance.now() - start) / battle.timer_interval);
}

let alerts: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  alerts = vi.spyOn(window, 'alert').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {})); // data files come through `arrive`
});

afterEach(() => {
  vi.useRealTimers();
  stop_polling();
  close_battle();
  vi.restoreAllMocks();
});

describe.each([
  ['canvas', 0],
  ['WebGL', 1],
] as const)('with units on %s', (_name, tip) => {
  beforeEach(() => open_battle(tip));

  test('the meadow takes the place of a terrain that the host lacks, and shades what is in the way', async () => {
    await arrive('atlases');
    scene.ground.do_without('land_snow');
    expect(scene.ground.inited_ground).toBe(false);
    battle.winter = 'bridge';
    await arrive('meadow');
    expect(scene.ground.inited_ground).toBe(true);
    expect(unseen_barriers(scene.ground)).toContainEqual({ x: 4, y: 1 });
  });

  test('no bush stands before a hero', async () => {
    await arrive_all();
    const bushes = scene.ground.kusts.filter(({ in_back }) => !in_back);
    const seen = () => bushes.filter(({ layer }) => get_visible(layer)).length;
    const front = bushes.at(-1)!;
    const { x, y } = front.place;
    const hero = { x: x + 0.5, y: y + 0.4, traits: { hero: 1 } };
    Object.assign(battle, { obj: { 1: hero }, obj_array: [1] });
    show_heroes_free(scene.ground);
    expect(get_visible(front.layer)).toBe(false);
    expect(seen()).toBeGreaterThan(0);
    battle.obj_array = [];
    show_heroes_free(scene.ground);
    expect(seen()).toBe(bushes.length);
  });

  test('objects come before the ground is built, and only once', async () => {
    const applied = vi.spyOn(operations, 'procceed_data');
    battle.got_data = 'M001...;';
    scene.ground.init_this_obj();
    await arrive('background');
    expect(applied).not.toHaveBeenCalled();
    await arrive('terrain');
    expect(applied).toHaveBeenCalledWith('M001...;');
    expect(scene.ground.inited_ground).toBe(false);
    const shown = { inited_show: true, attach_stone: 1, traits: {} };
    Object.assign(battle, { obj: { 1: shown }, obj_array: [1] });
    operations.init_filters = vi.fn();
    await arrive('atlases');
    expect(scene.ground.inited_ground).toBe(true);
    expect(operations.init_filters).toHaveBeenCalledWith(shown);
    const { grid } = scene.ground;
    scene.ground.init_this_obj();
    expect(scene.ground.grid).toBe(grid);
    expect(applied).toHaveBeenCalledTimes(1);
    expect(alerts).not.toHaveBeenCalled();
  });

  test('a second battle leaves one canvas in each element and one chain of ticks', async () => {
    await arrive_all();
    const intervals = vi.spyOn(window, 'setInterval');
    const old_ground = scene.ground;
    close_battle();
    await open_battle(tip);
    await arrive_all();
    old_ground.init_this_obj();
    expect(document.querySelectorAll('#pole canvas')).toHaveLength(1);
    expect(document.querySelectorAll('#pole2 canvas')).toHaveLength(1);
    expect(await ticks_at_a_time()).toBeLessThan(1.5);
    expect(intervals.mock.calls.map(([, pause]) => pause)).toEqual([30_000]); // polling; the music watch still runs
    expect(battle.f_lcolor).toBe('rgb(51,51,153)');
  });

  test('the battle goes on after a failure in a layout pass', async () => {
    operations.hide_windows = () => {
      throw new Error('no window');
    };
    await arrive_all();
    expect(alerts).toHaveBeenCalledTimes(1);
    await some_ticks();
    operations.hide_windows = undefined;
  });

  test('a failing tick is reported, and the next one comes', async () => {
    await arrive_all();
    operations.doComs = () => {
      operations.doComs = undefined;
      throw new Error('no action');
    };
    await some_ticks();
    expect(alerts).toHaveBeenCalledTimes(1);
    expect(alerts.mock.calls[0][0]).toContain('no action');
  });
});

test('three resizes in a row lay the battle out once', async () => {
  await open_battle(0);
  await arrive_all();
  const passes = vi.fn();
  operations.hide_windows = passes;
  battle.stage_width = 0;
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  for (let i = 0; i < 3; i++) {
    resize_start();
    vi.advanceTimersByTime(30);
  }
  vi.advanceTimersByTime(60);
  expect(passes).not.toHaveBeenCalled();
  vi.advanceTimersByTime(60);
  expect(passes).toHaveBeenCalledTimes(1);
});

test.each([
  { cause: 'lost graphics', change: () => Object.assign(battle, { webgl_redraw: true }) },
  { cause: 'a new setting', change: () => resized_war_scr(1) },
])('the field is redrawn after $cause as soon as the player has stopped typing', async ({ change }) => {
  await open_battle(1);
  await arrive_all();
  Object.assign(battle, { initialized: true, chatfocus: true });
  change();
  await some_ticks();
  expect(battle.webgl_redraw).toBe(true);
  battle.chatfocus = false;
  await expect.poll(() => battle.webgl_redraw).toBe(false);
});

test('no wall of a castle keeps a bitmap wider than the stage', async () => {
  await open_battle(1);
  battle.btype = NEWKZS;
  const stone = image_obj.war_images;
  Object.assign(scene.ground, { noise: stone, bwall: stone });
  await arrive_all();
  const widths = scene.wall_rows.map(({ layer }) => layer.bound_rect?.width);
  expect(widths).toContain(battle.stage_width);
  expect(Math.max(...widths.map(Number))).toBe(battle.stage_width);
});

test('a very wide window gets a stage higher than itself and wide margins', async () => {
  await open_battle(0);
  await arrive_all();
  vi.spyOn(window, 'innerWidth', 'get').mockReturnValue(1000);
  vi.spyOn(window, 'innerHeight', 'get').mockReturnValue(250);
  vi.spyOn(window, 'devicePixelRatio', 'get').mockReturnValue(2);
  resized_war_scr(1);
  expect([battle.stage_width, battle.stage_height, battle.combat_top]).toEqual([2000, 572, 0]);
  expect(battle.pole_left).toBeCloseTo(595.99, 2);
  expect([field.kletka_width, field.kletka_height].map((size) => size.toFixed(2))).toEqual([
    '84.26',
    '42.18',
  ]);
  expect(getxa(5, 4).xc).toBeCloseTo(1000, 6);
});
