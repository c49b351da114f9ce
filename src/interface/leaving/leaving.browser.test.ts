import { beforeEach, expect, test, vi } from 'vitest';

vi.mock('../../battle/page/navigation.ts', () => ({ getURL: vi.fn() }));
vi.mock('../../playback/tutorial/help_overlay.ts', () => ({ showreghint: vi.fn() }));
vi.mock('../../turn_order/war_buttons.ts', { spy: true });

import { operations } from '../../battle/operations.ts';
import { watch_presses } from '../../battle/page/double_press.ts';
import { getURL } from '../../battle/page/navigation.ts';
import { show_button } from '../../battle/page/page_elements.ts';
import { start_fake_server } from '../../battle/server/fake_server.ts';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import war_simple_page from '../../client/pages/war_simple.html?raw';
import { showreghint } from '../../playback/tutorial/help_overlay.ts';
import { show_war_buttons } from '../../turn_order/war_buttons.ts';
import * as leave from './leave_battle.ts';
import { mission_ok_onRelease } from './mission_button.ts';
import { prep_finish } from './result_controls.ts';

const requests = start_fake_server();
const calls = { client_load: vi.fn(), InAppBrowser_start: vi.fn() };

beforeEach(() => {
  back_to_load_values();
  vi.clearAllMocks();
  requests.length = 0;
  Object.assign(operations, calls);
  Object.assign(shell, { kdv_app_client: true, server_name: 's/' });
  document.body.innerHTML = war_simple_page;
});

test('closing the first task is reported once, and brings the help', () => {
  Object.assign(battle, { btype: 86, player: -1, warid: -1 });
  mission_ok_onRelease();
  mission_ok_onRelease();
  expect(requests.map(({ address }) => address.replace(/rand=.*/, ''))).toEqual([
    's/battle.php?reg_dalee=1&pl_id=-1&warid=-1&',
  ]);
  expect(showreghint).toHaveBeenCalledTimes(2);
  expect(show_war_buttons).toHaveBeenCalledTimes(2);
});

test('a double click closes one task, and leaves the next one open', () => {
  watch_presses();
  vi.useFakeTimers({ toFake: ['Date'] });
  for (const pause of [1000, 150, 300]) {
    vi.setSystemTime(Date.now() + pause);
    show_button('win_Mission');
    document.body.dispatchEvent(new PointerEvent('pointerdown'));
    mission_ok_onRelease();
  }
  vi.useRealTimers();
  expect(show_war_buttons).toHaveBeenCalledTimes(2);
});

test('a hint that is closed after the end brings no help, the last message leads to the registration', () => {
  Object.assign(battle, { btype: 87, finished: true });
  mission_ok_onRelease();
  expect(showreghint).not.toHaveBeenCalled();
  vi.clearAllMocks();
  battle.continue_reg = true;
  mission_ok_onRelease();
  expect(calls.client_load).toHaveBeenCalledExactlyOnceWith('register');
  expect(show_war_buttons).not.toHaveBeenCalled();
});

test.each([
  [86, undefined, undefined],
  [87, undefined, undefined],
  [68, undefined, 1],
  [0, 1, 0],
])('the result of battle type %i: its button %s, its window %s', (btype, button, result_window) => {
  Object.assign(battle, { btype, srt_fin: 'f<b>X</b>|#rest', src_fin: 'all' });
  document.body.innerHTML += '<div id="finalresult_text"></div><div id="win_BattleResult"></div>';
  prep_finish();
  const { finish_return = undefined, win_BattleResult } = battle.buttons_visible;
  expect([finish_return || undefined, win_BattleResult]).toEqual([button, result_window]);
  expect(document.getElementById('finalresult_text')!.innerHTML).toBe(btype >= 86 ? '' : '<b>X</b>');
});

test('an impatient second press on "Back" does not go back two pages', () => {
  const back = vi.spyOn(history, 'back').mockReturnValue();
  vi.spyOn(history, 'length', 'get').mockReturnValue(3);
  shell.kdv_app_client = false;
  battle.android = true;
  leave.back_to_game_button_onRelease();
  leave.back_to_game_button_onRelease();
  expect(back).toHaveBeenCalledOnce();
});

test.each([
  [{ btypeold: 110, playero: 1 }, 'campaign.php'],
  [{ btypeold: 110, playero: 0 }, 'home.php'],
  [{ btype: 5, playero: 1 }, 'map.php'],
  [{ btype: 5, playero: 1, firstbattle: 1 }, 'home.php'],
])('%o leads to %s', (state, address) => {
  Object.assign(battle, state);
  leave.btn_continue_WatchBattle_onRelease();
  expect(getURL).toHaveBeenCalledWith(address);
});
