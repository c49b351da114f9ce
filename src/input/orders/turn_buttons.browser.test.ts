import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { start_fake_server } from '../../battle/server/fake_server.ts';
import { loader } from '../../battle/server/orders.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from './fast_battle.ts';
import { defend_button_release, surrender, wait_button_release } from './turn_buttons.ts';

vi.mock('../../turn_order/bar/showatb.ts', () => ({ showatb: vi.fn(), fill_bar: vi.fn() }));

const requests = start_fake_server();
const sent = () => requests.splice(0).map(({ address }) => address);

beforeEach(() => {
  open_field(9, 8);
  vi.clearAllMocks();
  vi.spyOn(Math, 'random').mockReturnValue(0.123456789);
  sent();
  loader.loading = false;
  shell.server_name = 's/';
  const { obj_index: activeobj } = add_stack({ x: 4, y: 5 });
  Object.assign(battle, { player: 7, player2: 5, warid: 4711, activeobj, inserted: true, android: false });
  Object.assign(battle, { completed: true, lastturn: 3, lastmess: 2, lastmess2: 1 });
});

afterEach(() => void vi.useRealTimers());

test("waiting and defending are sent in the name of the army's owner, surrender in the viewer's own", () => {
  const acting = `my_monster=${battle.activeobj}&x=4&y=5&lastturn=3&lastmess=2&lastmess2=1`;
  wait_button_release();
  loader.loading = false;
  defend_button_release();
  surrender(); // it does not wait for the order before it
  expect(sent()).toEqual([
    `s/battle.php?warid=4711&move=1&wait=1&pl_id=5&${acting}&rand=0.123456789`,
    `s/battle.php?warid=4711&move=1&defend=1&pl_id=5&${acting}&rand=0.123456789`,
    `s/battle.php?warid=4711&move=1&pl_id=7&${acting}&finishbattle=1&rand=0.123456789`,
  ]);
});

test.each([
  ['an order is out', loader, { loading: true }],
  ['the scroll of runes is open', battle, { buttons_visible: { scroll_runes: 1 } }],
  ['the settings are open', battle, { buttons_visible: { win_Settings: 1 } }],
  ['a creature is looked at', battle, { buttons_visible: { win_InfoCreature: 1 } }],
  ['somebody acts', battle, { someactive: true }],
  ['an answer is being played', battle, { completed: false }],
  ['the armies are being placed', battle, { inserted: false }],
  ['it is the turn of another', battle, { activeobj: 0 }],
])('nothing is sent while %s', (_, owner, state) => {
  Object.assign(owner, state);
  wait_button_release();
  defend_button_release();
  expect(sent()).toEqual([]);
});

test('holding the wait button, or touching it in information mode, only shows the order of turns', () => {
  vi.useFakeTimers();
  battle.android = true;
  battle.lasttimerwait = Date.now();
  vi.advanceTimersByTime(1501);
  wait_button_release();
  battle.lasttimerwait = Date.now();
  battle.info_button = true;
  wait_button_release();
  expect(vi.mocked(showatb).mock.calls).toEqual([[], [battle.activeobj]]); // the order as it is, and as it would be
  defend_button_release();
  expect(sent()).toEqual([]);
  battle.info_button = false;
  battle.lasttimerwait = Date.now();
  vi.advanceTimersByTime(1500);
  wait_button_release();
  expect(sent()).toHaveLength(1);
});

test('requests of the fast battle', () => {
  battle.player2 = 0;
  fastbut_onRelease2();
  fastbutcancel_onRelease();
  expect(sent()).toEqual([
    's/battle.php?pl_id=7&warid=4711&rand=0.1234564711&fastbattle=1&fastbattlestop=0',
    's/battle.php?pl_id=7&warid=4711&rand=0.123456789&fastbattle=0&fastbattlestop=1',
  ]);
});
