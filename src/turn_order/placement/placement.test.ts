// Stacks move between slots, are split, and are sent to the server. The modules that show them are replaced.
import { beforeEach, expect, test, vi } from 'vitest';

const post_load = vi.hoisted(() => vi.fn());
vi.mock('./showinsatb.ts', () => ({ showinsatb() {} }));
vi.mock('../../battle/server/orders.ts', () => ({ loader: { loading: false }, post_load }));
vi.mock('../../battle/page/page_elements.ts', () => ({ show_button() {}, hide_button() {} }));
vi.mock('../../battle/page/placement_controls.ts', () => ({ show_ins_buttons() {} }));

import { key } from '../../battle/page/key_state.ts';
import { confirm_ins_data } from '../../battle/page/placement_record.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { getmap } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../army_fixture.ts';
import { confirm_insert2 } from './confirm_insert2.ts';
import { combine_army, exchangestek } from './exchangestek.ts';
import { mark_start_zone } from './insert_show.ts';
import { army_slots, read_slot, write_slot } from './placement_slots.ts';
import { separaty_apply } from './separaty_apply.ts';
import { split } from './split_window.ts';
import { backarmy_button_onRelease } from './stack_buttons.ts';

beforeEach(() => {
  open_field(12, 10);
  Object.assign(battle, { inserted: false, stackcount: 4, warid: 12, player: 7, activestek: 1 });
  battle.keys = {};
  post_load.mockClear();
  put('21*12 at 2,3', '21*7 at 2,5', '5*3 waits', '0*0');
});

function put(...slots: string[]): void {
  battle.obj_array = [];
  slots.forEach((text, i) => {
    const [id, count, x = -10, y = 0] = text.match(/\d+/g)!.map(Number);
    write_slot(i + 1, { id, count, x, y });
    add_stack({ id });
  });
}

const slots = () =>
  army_slots()
    .map(read_slot)
    .map(({ id, count, x, y }) => (id ? `${id}*${count} ${x > 0 ? `at ${x},${y}` : 'waits'}` : '-'));

test.each<[string, () => void, string[], number]>([
  ['like joins like', () => exchangestek(1, 2), ['-', '21*19 at 2,5', '5*3 waits', '-'], 2],
  ['others change places', () => exchangestek(1, 3), ['5*3 waits', '21*7 at 2,5', '21*12 waits', '-'], 3],
  ['into an empty slot', () => exchangestek(2, 4), ['21*12 at 2,3', '-', '5*3 waits', '21*7 waits'], 4],
  ['the merge button joins', () => combine_army(1), ['-', '21*19 at 2,5', '5*3 waits', '-'], 2],
])('%s', (_, act, expected, chosen) => {
  act();
  expect([slots(), battle.activestek]).toEqual([expected, chosen]);
});

test('a stack without another of its kind goes back to the bar', () => {
  write_slot(3, { x: 1, y: 8 });
  combine_army(3);
  expect(slots()[2]).toBe('5*3 waits');
});

test('an army that is on its way to the server stays as it is', () => {
  battle.placement_out = true;
  backarmy_button_onRelease();
  battle.placement_out = false;
  expect(slots()[0]).toBe('21*12 at 2,3');
});

test('Shift keeps stacks from joining and from empty slots, not from changing places', () => {
  battle.keys[key.shift] = true;
  const before = slots();
  exchangestek(1, 2);
  exchangestek(1, 4);
  expect(slots()).toEqual(before);
  exchangestek(1, 3);
  expect(slots()[0]).toBe('5*3 waits');
});

test.each([
  ['a part waits', 9, 3, ['21*9 at 2,3', '21*3 waits'], 1],
  ['the whole stack keeps its place', 0, 12, ['-', '21*12 at 2,3'], 4],
  ['nobody goes', 12, 0, ['21*12 at 2,3', '-'], 1],
])('split: %s', (_, stay, go, expected, chosen) => {
  Object.assign(split, { from: 1, to: 4, stay, go });
  separaty_apply();
  expect([slots()[0], slots()[3]]).toEqual(expected);
  expect(battle.activestek).toBe(chosen);
});

test('a stack that has no slot keeps its cell to itself', () => {
  while (battle.obj_array.length < 7) add_stack();
  add_stack({ x: 1, y: 4 });
  mark_start_zone();
  expect([getmap(1, 4), getmap(1, 5)]).toEqual([cell_code.other, cell_code.zone]);
});

test('the placement is sent when every stack has its place', () => {
  confirm_ins_data.pixel_ratio = 1;
  confirm_insert2();
  expect(post_load).not.toHaveBeenCalled();
  write_slot(3, { count: 0 });
  battle.player2 = 8;
  confirm_insert2('&defmode=1');
  expect(post_load.mock.calls[0][0]).toMatch(
    /^warid=12&showinsertion=1&setinsertion=21\|12\|2\|3\|21\|7\|2\|5\|&pl_id=8&insert_data=\{"pixel_ratio":1\}&lastturn=-2&lastmess=0&lastmess2=0&lastdata=0&rand=0\.\d+&defmode=1$/,
  );
});
