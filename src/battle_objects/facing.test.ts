import { beforeEach, expect, test } from 'vitest';
import { type BattleState, back_to_load_values, battle } from '../battle/state.ts';
import { get_view_obj } from './facing.ts';
import { type Changes, test_object } from './object_fixture.ts';

beforeEach(() => {
  back_to_load_values();
  battle.war_scr = 'pole'; // 12 playable columns; the right half begins at column 7
});

const facing = (object: Changes, state: Partial<BattleState> = {}, it_number = 0) => {
  Object.assign(battle, state);
  return get_view_obj(test_object(object), it_number);
};

test.each<[string, number, Changes, Partial<BattleState>?, number?]>([
  ['the first army looks right', 1, {}],
  ['the second left', -1, { side: -1 }],
  ['mirrored camps', -1, {}, { camp_mirror: 1 }],
  ['mirrored camps', 1, { side: -1 }, { camp_mirror: 1 }],
  ['no battle', 0, {}, { war_scr: '' }],
  ['a ring turns to the centre on its far half', -1, { x: 7 }, { btype: 4 }],
  ['but the label stays', 1, { x: 7 }, { btype: 4 }, 1],
  ['and so does the acting stack', 1, { x: 7, active: true }, { btype: 4 }],
  ['survivors are surrounded', 1, { x: 5, side: -1 }, { btype: 20 }],
  ['their hero looks left', -1, { traits: 'hero' }, { btype: 20 }],
  ['necropolis: army 1 looks outwards', -1, { x: 10 }, { btype: 43 }],
  ['from either side', 1, { x: 11 }, { btype: 43 }],
  ['pirates', -1, { x: 7 }, { btype: 115 }],
  ['pirates on the other side', 1, { x: 7, side: -1 }, { btype: 115 }],
  ['their hero', -1, { x: 7, side: -1, traits: 'hero' }, { btype: 115 }],
  ['round arena', 1, { side: -1 }, { winter: 'arena8' }],
  ['neutral objects', -1, { owner: 20, side: 20, x: 7 }],
  ['stones', 1, { side: -1, traits: 'stone' }],
  ['still objects', -1, { traits: 'statix' }],
  ['still war machines', 1, { traits: 'statix warmachine' }],
  ['effect NRT', 1, { side: -1, effects: { NRT: 1 } }],
  ['effect mir', -1, { effects: { mir: 1 } }],
  ['an ended effect mir', 1, { effects: { mir: 0 } }],
  ['landscape stones', -1, { attach_stone: 3, stone_sk: 0 }],
  ['landscape stones', 1, { side: -1, attach_stone: 3, stone_sk: 1 }],
])('%s: %i', (_, expected, object, state, it_number) => {
  expect(facing(object, state, it_number)).toBe(expected);
});

test('a label that is redrawn does not turn a stack that walks', () => {
  const stack = test_object({ lastb: -1 });
  get_view_obj(stack, 1);
  expect(stack.lastb).toBe(-1);
});

test('in a battle for a castle a whole army faces the same way: from its hero towards the centre', () => {
  test_object({ obj_index: 9, x: 12 });
  battle.heroes[1] = 9;
  expect(facing({ x: 2 }, { btype: 24 })).toBe(-1);
  battle.obj[9].x = 2;
  expect(facing({ x: 12 })).toBe(1);
});
