import { beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../operations.ts';
import { start_fake_server } from '../server/fake_server.ts';
import { back_to_load_values, battle } from '../state.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from './fast_battle_buttons.ts';
import {
  atb_next_release,
  atb_prev_release,
  atbsd_change,
  get_atb_scaling,
  get_stroke_mult,
  MouseWheel,
} from './initiative_bar_controls.ts';
import { confirm_ins_event, confirm_ins_event2, hide_atb_buttons } from './placement_controls.ts';
import { confirm_ins_data, start_placement_record } from './placement_record.ts';
import { atb_combine_onRelease, atb_separat_onRelease } from './stack_buttons.ts';
import { btn_collapse_release, btn_expand_release, waitbutton_onRollOver } from './turn_buttons.ts';

const calls = {
  scroll_atb: vi.fn(),
  show_bar_position: vi.fn(),
  confirm_insert2: vi.fn(),
  combine_army: vi.fn(),
  prepare_separate: vi.fn(),
  showatb: vi.fn(),
};

beforeEach(() => {
  document.body.innerHTML = '';
  back_to_load_values();
  vi.clearAllMocks();
  Object.assign(operations, calls);
});

test('the initiative bar scrolls by half a cell, to the next cell, back by five', () => {
  const scrolled = (action: () => void, atb_scroll_x = 0) => {
    battle.atb_scroll_x = atb_scroll_x;
    action();
    return calls.scroll_atb.mock.lastCall![0];
  };
  const wheel = (wheelDelta: number) => () => MouseWheel({ wheelDelta, detail: 0 } as unknown as Event);
  expect(scrolled(wheel(120))).toBe(-72);
  expect(scrolled(wheel(-120))).toBe(72);
  expect(scrolled(atb_next_release)).toBe(144);
  expect(scrolled(atb_next_release, 72)).toBe(72);
  expect(scrolled(atb_prev_release)).toBe(-720);
  expect(scrolled(atb_prev_release, 72)).toBe(-792);

  atbsd_change();
  battle.atbsd = 3;
  atbsd_change();
  expect(calls.show_bar_position.mock.calls).toEqual([[''], ['4']]);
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
  expect(calls.confirm_insert2).not.toHaveBeenCalled();
  confirm_ins_event(new MouseEvent('mouseup'));
  confirm_ins_event2(new MouseEvent('mouseup'));
  expect(calls.confirm_insert2.mock.calls).toEqual([[''], ['&defmode=1']]);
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
  expect(calls.prepare_separate).toHaveBeenCalledWith(3, 0);
  expect(battle.put_stek).toBe(6);
  release('atb_combine10', atb_combine_onRelease);
  document.getElementById('win_SeparateArmy')!.style.display = '';
  release('atb_combine10', atb_combine_onRelease);
  expect(calls.combine_army.mock.calls).toEqual([[10]]);
});

test('the wait button previews the order of turns only in a quiet turn', () => {
  Object.assign(battle, { inserted: true, activeobj: 4 });
  waitbutton_onRollOver();
  expect(calls.showatb.mock.calls).toEqual([[4]]);
  for (const state of [{ inserted: false }, { someactive: true }, { activeobj: 0 }]) {
    Object.assign(battle, { inserted: true, someactive: false, activeobj: 4 }, state);
    waitbutton_onRollOver();
  }
  expect(calls.showatb).toHaveBeenCalledTimes(1);
});

test('action buttons fold away and come back', () => {
  operations.check_expand = () => {
    battle.btns_expand = ['wait_button', 'defend_button'];
  };
  btn_collapse_release();
  expect(battle.buttons_visible).toMatchObject({ wait_button: 0, btn_expand: 1, btn_collapse: 0 });
  btn_expand_release();
  expect(battle.buttons_visible).toMatchObject({ wait_button: 1, btn_expand: 0, btn_collapse: 1 });
});

test('requests of the fast battle', () => {
  const page_XMLHttpRequest = XMLHttpRequest;
  const requests = start_fake_server();
  vi.spyOn(Math, 'random').mockReturnValue(0.123456789);
  Object.assign(battle, { player: 12, warid: 4711 });
  fastbut_onRelease2();
  fastbutcancel_onRelease();
  expect(requests.map(({ address }) => address)).toEqual([
    'battle.php?pl_id=12&warid=4711&rand=0.1234564711&fastbattle=1&fastbattlestop=0',
    'battle.php?pl_id=12&warid=4711&rand=0.123456789&fastbattle=0&fastbattlestop=1',
  ]);
  globalThis.XMLHttpRequest = page_XMLHttpRequest;
  vi.restoreAllMocks();
});
