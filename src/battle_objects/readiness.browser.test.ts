import { beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../battle/operations.ts';
import { start_fake_server } from '../battle/server/fake_server.ts';
import { shell } from '../battle/shell_border.ts';
import { back_to_load_values, battle } from '../battle/state.ts';
import type { SpellSprite } from '../engine/figures/figure.ts';
import { scene } from '../field/scene.ts';
import { test_object } from './object_fixture.ts';
import { check_initialized } from './readiness.ts';

const requests = start_fake_server();
const calls = {
  calcinitiative: vi.fn(),
  insert_show: vi.fn(),
  show_replay_buttons: vi.fn(),
};

beforeEach(() => {
  vi.clearAllMocks();
  requests.length = 0;
  back_to_load_values();
  shell.kdv_app_client = true;
  Object.assign(operations, calls);
  Object.assign(battle, { was_data: true, inserted: true, soundon: 0, obj_array: [7] });
  Object.assign(scene, { ground: { inited_ground: true, kusts: [] } });
  test_object({ inited_show: true });
});

const sprite = (changes: Partial<SpellSprite>) => ({ bless: { doing: '', ...changes } as SpellSprite });

test.each<[string, boolean, () => void]>([
  ['all is there', true, () => {}],
  ['no ground yet', false, () => Object.assign(scene.ground, { inited_ground: false })],
  ['no objects yet', false, () => Object.assign(battle, { was_data: false })],
  ['an object is loading', false, () => Object.assign(battle.obj[7], { inited_show: false })],
  [
    'a spell plays that is loading',
    false,
    () => Object.assign(battle, { spells: sprite({ obj_caster: 7 }) }),
  ],
  ['a spell that nobody casts', true, () => Object.assign(battle, { spells: sprite({}) })],
  [
    'a spell without pictures',
    true,
    () => Object.assign(battle, { spells: sprite({ doing: 'cast', no_visual: true }) }),
  ],
])('%s: %s', (_, expected, change) => {
  change();
  expect(check_initialized()).toBe(expected);
  expect(battle.initialized).toBe(expected);
});

test('every return to readiness starts the battle, but the server hears of it once', () => {
  battle.btype = 86;
  check_initialized();
  check_initialized();
  expect(calls.calcinitiative).toHaveBeenCalledTimes(1);
  Object.assign(battle, { initialized: false, command: 'P007' });
  check_initialized();
  expect(calls.calcinitiative).toHaveBeenCalledTimes(1); // the record brings its own order
  Object.assign(battle, { initialized: false, command: '' });
  check_initialized();
  expect(calls.calcinitiative).toHaveBeenCalledTimes(2);
  expect(requests.length).toBe(1);
  expect(requests[0].address).toContain('reg_loaded=1');
});

test('players get the buttons of the placement, spectators those of a replay', () => {
  battle.inserted = false;
  check_initialized();
  expect(battle.buttons_visible.confirm_ins).toBe(1);
  expect(calls.insert_show).toHaveBeenCalled();
  expect(calls.show_replay_buttons).not.toHaveBeenCalled();
  Object.assign(battle, { initialized: false, playero: 0 });
  check_initialized();
  expect(calls.show_replay_buttons).toHaveBeenCalled();
});
