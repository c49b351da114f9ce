import { beforeEach, expect, test, vi } from 'vitest';
import { hide_atb_buttons } from '../battle/page/placement_controls.ts';
import { confirm_ins_data, start_placement_record } from '../battle/page/placement_record.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import { get_atb_scaling, get_stroke_mult } from './bar/bar_scaling.ts';
import { atb_next_release, atb_prev_release, MouseWheel, scroll_atb } from './bar/scroll_atb.ts';
import { showatb } from './bar/showatb.ts';
import { waitbutton_onRollOver } from './bar/wait_preview.ts';
import { btn_collapse_release, btn_expand_release } from './button_folding.ts';
import { confirm_insert2 } from './placement/confirm_insert2.ts';
import { combine_army } from './placement/exchangestek.ts';
import { confirm_ins_event, confirm_ins_event2 } from './placement/recorded_buttons.ts';
import { prepare_separate } from './placement/split_window.ts';
import { atb_combine_onRelease, atb_separat_onRelease } from './placement/stack_buttons.ts';

vi.mock('./bar/atb_scale.ts', () => ({ atb_scale: vi.fn() }));
vi.mock('./bar/showatb.ts', () => ({ showatb: vi.fn(), fill_bar: vi.fn() }));
vi.mock('./placement/confirm_insert2.ts', () => ({ confirm_insert2: vi.fn() }));
vi.mock('./placement/exchangestek.ts', () => ({ combine_army: vi.fn() }));
vi.mock('./placement/split_window.ts', () => ({ prepare_separate: vi.fn() }));

beforeEach(() => {
  document.body.innerHTML = '';
  back_to_load_values();
  vi.clearAllMocks();
});

test('the initiative bar scrolls by half a cell, to the next cell, back by five', () => {
  const wheel =
    (deltaY: number, deltaMode: number = WheelEvent.DOM_DELTA_PIXEL) =>
    () =>
      MouseWheel(new WheelEvent('wheel', { deltaY, deltaMode }));
  const cell = 144;
  const scrolled = (action: () => void, cells: number) => {
    Object.assign(battle, { inserted: true, setted_atb: 1, atbsd: 0, atb_scroll_x: 0 });
    scroll_atb(cells * cell);
    action();
    return battle.atbsd + battle.atb_scroll_x / cell;
  };
  expect(scrolled(wheel(120), 0)).toBe(0.5);
  expect(scrolled(wheel(-120), 2)).toBe(1.5);
  expect(scrolled(wheel(-120), 0)).toBe(0);
  expect(scrolled(wheel(3, WheelEvent.DOM_DELTA_LINE), 0)).toBe(0.5);
  const stroke_on_touchpad = () => {
    for (let way = 0; way < 100; way += 4) wheel(4)();
  };
  expect(scrolled(stroke_on_touchpad, 0)).toBeCloseTo(1, 1);
  expect(scrolled(atb_next_release, 1)).toBe(2);
  expect(scrolled(atb_next_release, 1.5)).toBe(2);
  expect(scrolled(atb_prev_release, 7.5)).toBe(2);
});

test('sizes of the initiative bar', () => {
  expect([0.99, 1.01, 0.74, 0.77].map(get_atb_scaling)).toEqual([1, 1.01, 0.75, 0.77]);
  const outlines = [1, 1.25, 1.5, 1.75, 3].map((ratio) => {
    battle.myPixelRatio = ratio;
    return get_stroke_mult();
  });
  expect(outlines).toEqual([1, 1.25, 0.75, 0.875, 1]);
});

test('placement buttons record every event and act on the last', () => {
  start_placement_record();
  confirm_ins_event(new MouseEvent('mousemove'));
  expect(confirm_insert2).not.toHaveBeenCalled();
  confirm_ins_event(new MouseEvent('mouseup'));
  confirm_ins_event2(new MouseEvent('mouseup'));
  expect(vi.mocked(confirm_insert2).mock.calls).toEqual([[], ['&defmode=1']]);
  expect([0, 1, 2].map((entry) => confirm_ins_data[entry])).toMatchObject([
    { type: 'mousemove' },
    { type: 'mouseup' },
    { type: 'mouseup' },
  ]);
  expect(confirm_ins_data).toHaveProperty('pixel_ratio');
});

test.each([
  [5, 7],
  [8, 8],
])('with %i stacks the buttons of %i slots are hidden', (stackcount, slots) => {
  battle.stackcount = stackcount;
  hide_atb_buttons();
  expect(Object.keys(battle.buttons_visible)).toHaveLength(2 * slots);
});

test('stacks are merged and split by the slot in the id of the button', () => {
  document.body.innerHTML =
    '<a id="atb_combine10"></a><a id="atb_separat3"></a><div id="win_SeparateArmy" style="display: none"></div>';
  const release = (id: string, handler: (event: Event) => void) => {
    const button = document.getElementById(id)!;
    button.addEventListener('mouseup', handler, { once: true });
    button.dispatchEvent(new MouseEvent('mouseup'));
  };
  battle.freestek = 6;
  release('atb_separat3', atb_separat_onRelease);
  expect(prepare_separate).toHaveBeenCalledWith(3);
  expect(battle.put_stek).toBe(6);
  release('atb_combine10', atb_combine_onRelease);
  document.getElementById('win_SeparateArmy')!.style.display = '';
  release('atb_combine10', atb_combine_onRelease);
  expect(vi.mocked(combine_army).mock.calls).toEqual([[10]]);
});

test('the wait button previews the order of turns only in a quiet turn', () => {
  Object.assign(battle, { inserted: true, activeobj: 4 });
  waitbutton_onRollOver();
  expect(vi.mocked(showatb).mock.calls).toEqual([[4]]);
  for (const state of [{ inserted: false }, { someactive: true }, { activeobj: 0 }]) {
    Object.assign(battle, { inserted: true, someactive: false, activeobj: 4 }, state);
    waitbutton_onRollOver();
  }
  expect(showatb).toHaveBeenCalledTimes(1);
});

test('action buttons fold away and come back', () => {
  Object.assign(battle.buttons_visible, { wait_button: 1, shift_on: 0 });
  btn_collapse_release();
  expect(battle.buttons_visible).toMatchObject({ wait_button: 0, btn_expand: 1, btn_collapse: 0 });
  btn_expand_release();
  expect(battle.buttons_visible).toMatchObject({
    wait_button: 1,
    shift_on: 0,
    btn_expand: 0,
    btn_collapse: 1,
  });
});
