// Rules of a tick that need drawn objects: floating numbers, the frame-rate test, depth order.
import { beforeEach, describe, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { split_fast_ticks } from '../../battle/start/animation_speed.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { uron_scale } from '../../battle/texts/uron_style.ts';
import { My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { get_visible, get_X, get_Y } from '../../engine/draw/node_place.ts';
import { get_height, get_width } from '../../engine/draw/node_size.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { get_text, Make_Text } from '../../engine/draw/texts.ts';
import { type DepthEntry, Zsort } from '../depth_order.ts';
import { scene } from '../scene.ts';
import { field } from '../state.ts';
import { cut_numbers, move_number } from './floating_numbers.ts';
import { set_default_fps, test_frame_rate } from './frame_rate_test.ts';

beforeEach(() => {
  document.body.innerHTML = '';
  back_to_load_values();
  battle.currentTip = 0;
});

describe('floating numbers', () => {
  const crop = { x: 0, y: 0, width: 36, height: 80 };

  /** Makes a stack that was just hit. */
  function hit(number: number, died: 0 | 1): BattleObject {
    const uron_img = My_Image({ crop, width: 36, height: 80 });
    const lines = { line1: Make_Text('3', {}), line2: Make_Text('20', {}) };
    const uron_number = { layer: Make_Sprite(), uron_img, ...lines, died };
    const place = { x: 5, y: 5, _x: 500, _y: 600, uron_layer: Make_Sprite(), uron_stage: 1 };
    const object = { ...place, uron_number } as unknown as BattleObject;
    battle.obj[number] = object;
    battle.obj_array.push(number);
    return object;
  }

  beforeEach(() => {
    Object.assign(battle, { stage_width: 1920, timer_interval: 20 });
    Object.assign(scene, { sprites: { myuron: { option: { crop } } } });
    field.scaling = 5 / 6;
  });

  test('one rises for 78 short ticks and is gone with the next', () => {
    const object = hit(1, 1);
    let ticks = 0;
    for (; object.uron_stage; ticks++) move_number(object);
    expect(ticks).toBe(79);
    expect(get_X(object.uron_layer!)).toBeCloseTo(32.5, 6);
    expect(get_Y(object.uron_layer!)).toBeCloseTo(-97.5, 6);
    expect(get_visible(object.uron_layer!)).toBe(false);
  });

  test('one stops where the controls of the page begin, also when the stage has more pixels than the page', () => {
    document.body.innerHTML = `
      <div id="pole" style="position: fixed; inset: 0">field</div>
      <div id="log_panel" style="position: fixed; inset: 0 100px auto; height: 46px"></div>
      <button id="wait_button" style="position: fixed; left: 740px; top: 200px; width: 50px"></button>`;
    Object.assign(battle, { war_scr: 'pole', MainPixelRatio: 2, stage_width: 1600, atby: 700 });
    const object = Object.assign(hit(1, 0), { _x: 1440, _y: 150 });
    for (let ticks = 0; ticks < 70; ticks++) move_number(object);
    const { line1, line2 } = object.uron_number!;
    const width = Math.max(get_width(line1), get_width(line2)) * uron_scale();
    expect(object._x + get_X(object.uron_layer!) + width).toBeCloseTo(1480, 0);
    expect(object._y + get_Y(object.uron_layer!)).toBe(2 * 46 + 3);
  });

  test('a stack in the air shows none', () => {
    const object = Object.assign(hit(1, 1), { x: -10, y: -10 });
    move_number(object);
    expect([object.uron_stage, get_visible(object.uron_layer!)]).toEqual([0, false]);
  });

  test('when several stacks lose creatures, only the losses stay', () => {
    const [first, second, unhurt] = [hit(1, 1), hit(2, 1), hit(3, 0)];
    expect([first, second, unhurt].map(move_number)).toEqual([true, true, false]);
    cut_numbers();
    cut_numbers();
    expect([first, second].map(({ uron_number }) => get_text(uron_number!.line2))).toEqual(['', '']);
    expect(get_height(first.uron_number!.uron_img)).toBe(40);
    expect([first, second, unhurt].map(({ uron_stage }) => uron_stage)).toEqual([1.5, 1.5, 0]);
  });
});

test.each([
  { device: 'phone', android: true, window: 2, rate: 15, shadows: 1, interval: 20 },
  { device: 'phone', android: true, window: 3, rate: 15, shadows: 0, interval: 20 },
  { device: 'phone', android: true, window: 3, rate: 30, shadows: 1, interval: 20 },
  { device: 'desktop', android: false, window: 3, rate: 30, shadows: 1, interval: 40 },
])(
  '$rate frames per second in window $window on a $device',
  ({ android, window, rate, shadows, interval }) => {
    Object.assign(battle, { android, initialized: true, timer_interval: 20, animspeed_init: 2 });
    Object.assign(battle, { fps_time: 1000, fps_test: rate * 3, fps_test_count: window - 1 });
    test_frame_rate(4001);
    expect([battle.is_shadow, battle.timer_interval]).toEqual([shadows, interval]);
  },
);

test('a replay that a slow desktop plays in plain ticks keeps the speed of its buttons', () => {
  battle.animspeed_def = 2;
  split_fast_ticks();
  battle.animspeed_def *= 2; // "x2"
  set_default_fps();
  expect([battle.animspeed_def, battle.animspeed_def2, battle.timer_interval]).toEqual([4, 2, 40]);
});

test('draws from back to front, with floating numbers right after their stack', () => {
  const parent = Make_Sprite();
  const node = () => {
    const made = Make_Sprite();
    Make_addChild(parent, made);
    return made;
  };
  const entry = (z: number, more = {}): DepthEntry => ({ layer: node(), z, inited_show: true, ...more });
  const front = entry(20, { uron_layer: node() });
  const back = entry(10, { arrow_layer: node() });
  const equal = entry(10);
  const hidden = entry(5, { inited_show: false });
  scene.obj_z_array = [front, back, equal, hidden];
  const keys = (...nodes: unknown[]) => nodes.map((made) => (made as { depth_key?: number }).depth_key);
  Zsort();
  expect(keys(back.layer, back.arrow_layer, equal.layer, front.layer, front.uron_layer)).toEqual([
    1, 2, 3, 4, 5,
  ]);
  expect(keys(hidden.layer)).toEqual([undefined]);
  battle.show_numbers = true;
  front.z = 1;
  Zsort();
  expect(keys(front.layer, back.layer, equal.layer, front.uron_layer)).toEqual([1, 2, 4, 5]);
});
