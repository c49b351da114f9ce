// Whole exchanges between client and server: polls, orders, placement, overlapping answers, failures.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../operations.ts';
import { getURL } from '../page/navigation.ts';
import { show_button } from '../page/page_elements.ts';
import { shell } from '../shell_border.ts';
import { init_combat_data } from '../start/init_combat_data.ts';
import { reset_combat_data } from '../start/reset_combat_data.ts';
import { set_params_lite } from '../start/start_parameters.ts';
import { back_to_load_values, battle } from '../state.ts';
import { type FakeRequest, start_fake_server } from './fake_server.ts';
import { loader, loadmy, post_load } from './orders.ts';
import { get_data, start_polling } from './polling.ts';
import { fastloadmy } from './side_requests.ts';

vi.mock('../page/navigation.ts', () => ({ getURL: vi.fn() }));

const page_XMLHttpRequest = XMLHttpRequest;
let requests: FakeRequest[];
const last = () => requests.at(-1)!;
const shown = () => Object.keys(battle.buttons_visible).filter((id) => battle.buttons_visible[id]);

function start_battle(params: string, in_app = false) {
  Object.assign(shell, {
    ...{ kdv_app_client: in_app, small_reg_field: true, data_string: '' },
    server_name: in_app ? 'https://start.test/' : '',
  });
  set_params_lite(params);
  init_combat_data(params);
  Object.assign(battle, { was_benchmark: true, war_scr: 'pole' });
}

beforeEach(() => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  vi.mocked(getURL).mockClear();
  back_to_load_values();
  requests = start_fake_server();
  Object.assign(operations, {
    check_initialized: vi.fn(),
    get_obj_z: () => 30,
    set_status_text: vi.fn(),
    set_warning_text: vi.fn(),
    try_change_reg_server: vi.fn(),
    calcinitiative: vi.fn(),
    doComs: vi.fn(),
    init_this_obj: vi.fn(),
    prepare_field: vi.fn(),
  });
});

afterEach(() => {
  reset_combat_data('pole');
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.XMLHttpRequest = page_XMLHttpRequest;
});

test('the first tutorial battle: silent until its first order is answered', () => {
  start_battle('btype|86|player|-1|warid|-1|playero|1|', true);
  shell.data_string = 't=950turns=>1:m002;insok~zs=M001:a; /M001:a;';
  get_data();
  get_data();
  expect(requests).toHaveLength(0);
  expect(battle).toMatchObject({ command: '>1:m002', lastturn: 1, inserted: true, inssubmit: true });
  expect(battle.got_data).toBe('M001:a;');
  expect(operations.init_this_obj).toHaveBeenCalledTimes(1);

  loadmy('battle.php?warid=-1&move=1');
  expect(last().address).toBe(
    'https://start.test/battle.php?warid=-1&move=1&mobile_app_first_step=1&small_field=1',
  );
  last().answer('t=950turns=>2:w001;'); // its headers were lost
  expect(battle).toMatchObject({ player: -1, lastturn: 1 });
  expect(operations.set_warning_text).toHaveBeenCalled();

  loadmy('battle.php?warid=-1&move=1');
  last().answer('t=950turns=>2:w001;', {
    headers: { kdv_pl_id: '12', kdv_war_id: '345', kdv_demo_pl_id_hash: 'a: b' },
  });
  expect(battle).toMatchObject({ player: 12, warid: 345, lastturn: 2 });

  get_data();
  expect(last().address).toBe(
    'https://start.test/battle.php?warid=345&lastturn=2&lastmess=0&lastmess2=0&rand=0.5&kdv_demo_pl_id_hash=a: b',
  );
});

test('placement: the first answer brings the army, the first without placement the battle', () => {
  start_battle('player|12|warid|345|playero|1|');
  battle.initialized = true;
  get_data();
  expect(last().address).toBe(
    'battle.php?warid=345&lastturn=-2&lastmess=0&lastmess2=0&rand=0.5&showinsertion=1&pl_id=12&lastdata=1',
  );
  last().answer('t=090insertion/M001:a;');
  expect(battle).toMatchObject({ loadedinsertion: true, lastturn: -1, got_data: 'M001:a;', total_time: 90 });
  expect(operations.set_status_text).toHaveBeenLastCalledWith('Расстановка войск');
  expect(shown()).toEqual(['win_Loader', 'confirm_ins']);

  show_button('win_SeparateArmy'); // the army is accepted while the player splits a stack
  get_data();
  expect(last().address).toBe('battle.php?warid=345&lastturn=-1&lastmess=0&lastmess2=0&rand=0.5');
  last().answer('t=020chat=Ana: >7~0:hi<<turns=>1:w001;insok~zinsertion/M001:b;');
  expect(battle).toMatchObject({ total_time: 90, lastmess: 0, command: '', got_data: 'M001:a;' });
  expect(battle.inssubmit).toBe(true);
  expect(shown()).toEqual(['win_Loader']);

  show_button('win_SeparateArmy'); // or the time for the placement runs out meanwhile
  get_data();
  last().answer('t=020turns=>0:w000;>1:w001;/M001:c;');
  expect(shown()).not.toContain('win_SeparateArmy');
  expect(battle).toMatchObject({ inserted: true, initialized: false, got_data: 'M001:c;', lastturn: 1 });
  expect(battle.command).toBe('>0:w000>1:w001');
  expect(operations.check_initialized).toHaveBeenCalledTimes(1);
});

test('in the name of the player whose army the viewer commands', () => {
  start_battle('player|12|warid|345|ruler|99|crclink|xyz|btype|1000|heroid|5|access_code|q1|');
  get_data();
  expect(last().address).toContain(
    '&rand=0.5&heroid=5&access_code=q1&showinsertion=1&pl_id=99&lastdata=1&show_for_all=xyz',
  );
});

test('overlapping answers: known turns are dropped, their initiative and later objects are kept', () => {
  start_battle('player|12|warid|345|playero|1|');
  Object.assign(battle, { inserted: true, initialized: true, lastturn: 3, got_data: '0' });
  battle.loaded_data[2] = 'M001:old;';
  get_data();
  last().answer('t=045turns=>3:w001; old;>4:w002;U0140020000500>5:l001luck^;/M001:new;');
  expect(battle.command).toBe('>4:w002U0140020000500>5:l001luck^');
  expect(battle).toMatchObject({ lastturn: 5, completed: false });
  expect(battle.loaded_data[2]).toBe('');
  expect(battle.loaded_data[5]).toBe('M001:new;');
  expect(operations.prepare_field).toHaveBeenCalledOnce();
  expect(operations.calcinitiative).toHaveBeenCalledWith(-1);

  battle.command = '';
  get_data();
  last().answer('t=045turns=>5:x;U0140020000500>7:a;>6:b;');
  expect(battle.command).toBe('U0140020000500>7:a>6:b');
  expect(battle.lastturn).toBe(6); // numbers may come in any order
});

test('an answer that a newer one has overtaken sets nothing back', () => {
  start_battle('player|12|warid|345|playero|1|');
  Object.assign(battle, { inserted: true, initialized: true, lastturn: 5, got_data: '0', completed: true });
  battle.loaded_data[5] = 'M001:new;';
  for (const old of ['turns=>3:w001;U0140020000500/M001:old;', 'insertion/M001:old;']) {
    get_data();
    last().answer(`t=045${old}`);
  }
  expect(battle).toMatchObject({ command: '', completed: true });
  expect(battle.loaded_data[5]).toBe('M001:new;');

  get_data();
  last().answer('t=045turns=>5:w001;U0140020000500');
  expect(battle).toMatchObject({ command: 'U0140020000500', completed: false }); // the zone is made anew

  Object.assign(battle, { command: '', completed: true });
  get_data();
  last().answer('t=044turns=>5:w001;U0140020000500');
  expect(battle).toMatchObject({ command: '', completed: true }); // the turn that has opened stays as it is
});

test('the result is prepared once, however many answers tell of the end', () => {
  start_battle('player|12|warid|345|playero|1|');
  Object.assign(battle, { initialized: true, inserted: true, lastturn: 1 });
  operations.prep_finish = vi.fn();
  const last_turn = 't=090turns=>2:k002f<font size="18"><b>Победа!</b></font>|#;';
  get_data();
  loadmy('battle.php?move=1');
  const order = last();
  for (let step = 0; step < 4; step++) get_data();
  last().answer(last_turn);
  order.answer(last_turn);
  expect(battle).toMatchObject({ finished: true, lastturn: 2 });
  expect(operations.prep_finish).toHaveBeenCalledTimes(1);
});

test('polls: three steps are skipped, then a hanging request is replaced', () => {
  vi.useFakeTimers();
  start_battle('player|12|warid|345|');
  start_polling();
  vi.advanceTimersByTime(3000);
  expect(requests).toHaveLength(1);
  vi.advanceTimersByTime(1000);
  expect(requests).toHaveLength(2);
  expect(requests[0].ended).toBe(true);

  reset_combat_data('pole');
  expect(requests[1].ended).toBe(true);
  battle.was_benchmark = true;
  vi.advanceTimersByTime(9000);
  expect(requests).toHaveLength(2);
});

test('polls: on a line that needs six seconds for each answer, only the first one is lost', () => {
  vi.useFakeTimers();
  start_battle('player|12|warid|345|');
  start_polling();
  vi.advanceTimersByTime(4000);
  for (let answers = 0; answers < 3; answers++) {
    vi.advanceTimersByTime(6000);
    last().answer('t=045');
    vi.advanceTimersByTime(1000);
  }
  expect(requests).toHaveLength(5);
});

test('an order that fails warns the player; the first one also changes the start server', () => {
  start_battle('btype|86|player|-1|warid|-1|playero|1|', true);
  Object.assign(battle, { lastturn: 1, randinsc: 1 });
  loadmy('battle.php?warid=-1');
  expect(loader.loading).toBe(true);
  battle.movemouse = false;
  last().fail();
  expect([loader.loading, battle.movemouse]).toEqual([false, true]); // the hover shows again what can be done
  expect(operations.set_warning_text).toHaveBeenLastCalledWith(
    'Ошибка отправки команды на сервер!\nПовторите попытку',
  );
  expect(operations.try_change_reg_server).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(expect.arrayContaining(['make_ins', 'confirm_ins'])); // presets and placement

  vi.mocked(operations.set_warning_text!).mockClear();
  loadmy('battle.php?warid=-1');
  last().answer('t=010turns=>2:x;', { status: 404 }); // the server hasn't taken this order either
  expect(operations.set_warning_text).toHaveBeenLastCalledWith(expect.stringContaining('Повторите попытку'));
  expect([loader.loading, battle.command]).toEqual([false, '']);
});

test('an order that is out for long says so; its failure can be read, though other answers come', () => {
  vi.useFakeTimers();
  start_battle('player|12|warid|345|playero|1|lng|1|');
  battle.initialized = true;
  const text = () => vi.mocked(operations.set_warning_text!).mock.lastCall?.[0];
  const poll = () => {
    get_data();
    if (last().method === 'GET') last().answer('t=050');
    return [text(), shown().includes('confirm_ins')];
  };
  post_load('warid=345');
  const out = last();
  vi.advanceTimersByTime(2000);
  for (let skipped = 0; skipped < 3; skipped++) get_data();
  expect(poll()).toEqual(['Waiting for the server…', false]);
  out.fail();
  expect(poll()).toEqual(['Request Failed. Check your internet connection.', true]);
  vi.advanceTimersByTime(4001);
  expect(poll()).toEqual(['', true]);
});

test.each([
  ['an order', () => loadmy('battle.php?move=1'), { inserted: true, lastturn: 3 }, 'turns=>4:w001;'],
  [
    'the placement',
    () => post_load('warid=345'),
    { loadedinsertion: true, lastturn: -1 },
    'insok~zinsertion/',
  ],
])('%s whose answer is lost has not failed when a poll tells of it', (_, send, state, news) => {
  start_battle('player|12|warid|345|playero|1|');
  Object.assign(battle, { initialized: true, ...state });
  send();
  const order = last();
  for (let skipped = 0; skipped < 4; skipped++) get_data();
  last().answer('t=045');
  expect(loader.loading).toBe(true);
  for (let skipped = 0; skipped < 4; skipped++) get_data();
  last().answer(`t=045${news}`);
  expect([loader.loading, battle.placement_out]).toEqual([false, false]);
  order.fail();
  expect(operations.set_warning_text).not.toHaveBeenCalled();
});

test("a beginner's arrows go with an order, and come back when nothing comes of it", () => {
  start_battle('btype|87|player|12|warid|345|playero|1|', true);
  const show_path_to_enemy = vi.fn();
  Object.assign(operations, { show_path_to_enemy });
  Object.assign(battle, { completed: true, inserted: true });
  const arrows_after = (end: () => void) => {
    show_path_to_enemy.mockClear();
    loadmy('battle.php?warid=345');
    end();
    return show_path_to_enemy.mock.calls.length;
  };
  expect(arrows_after(() => last().fail())).toBe(1);
  expect(arrows_after(() => last().answer('', { status: 500 }))).toBe(1);
  expect(arrows_after(() => last().answer('t=010turns=>2:x;'))).toBe(0);
});

test('the server plays the battle by itself, and stops', () => {
  start_battle('player|12|warid|345|fastbut|1|');
  fastloadmy('battle.php?fastbattle=1');
  last().answer('fast-ok');
  expect(battle.fast_battle_off).toBe(true);
  expect(shown()).toContain('fastbattle_off');
  const stop = () => {
    fastloadmy('battle.php?fastbattle=0');
    last().answer('t=045chat=Eve: >7~3:fast-ok<<hide-ok-faststop');
  };
  battle.command = '>4:w001'; // this turn would never end if the next one were opened now
  stop();
  expect(battle.fast_battle_off).toBe(false);
  expect(shown()).toContain('fastbattle_on');
  expect(operations.doComs).not.toHaveBeenCalled();
  battle.command = '';
  stop();
  expect(operations.doComs).toHaveBeenCalledWith(true);
});

test.each([
  ['#btl20refresh', 'home.php'],
  ['t=045#LG_ARRANGEMENT_ERROR', 'tournaments.php'],
])('%s leads to %s', (answer, page) => {
  start_battle('player|12|warid|345|');
  get_data();
  last().answer(`${answer}turns=>1:x;`);
  expect(getURL).toHaveBeenCalledWith(page);
  expect(battle.command).toBe('');
});

test('a battle that may not be viewed is not polled any more', () => {
  start_battle('player|12|warid|345|lng|1|');
  get_data();
  last().answer('#bt20restricted');
  expect(operations.set_status_text).toHaveBeenLastCalledWith('Battle review is not available');
  get_data();
  expect(requests).toHaveLength(1);
});
