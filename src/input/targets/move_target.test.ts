import { beforeEach, expect, test } from 'vitest';
import { getnearpos } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { find_move_target } from './move_target.ts';

beforeEach(() => open_field(9, 8));

type Place = [x: number, y: number];

const square = { big: 1 };
const wide = { bigx: 1 };

test.each<[string, Changes, Place, Place | undefined]>([
  ['a stack of one cell goes where it is sent', {}, [3, 2], [3, 2]],
  ['but not to its own cell', {}, [1, 1], undefined],
  ['a square one covers the cell', square, [6, 3], [5, 3]],
  ['of two equally near places it takes the first', square, [5, 4], [4, 4]],
  ['at the edge of the field', square, [7, 1], [6, 1]],
  ['its own place is no move', { ...square, speed: 0 }, [2, 2], undefined],
  ['two cells that walk are not moved beside', wide, [6, 2], undefined],
  ['those that fly are', { ...wide, traits: 'flyer' }, [9, 1], undefined],
  ['those that fly are, within their reach', { ...wide, traits: 'flyer', speed: 20 }, [9, 1], [8, 1]],
])('%s', (_, changes, [x, y], expected) => {
  const stack = add_stack({ x: 1, y: 1, ...changes });
  battle.activeobj = 1;
  show_current();
  const target = find_move_target(stack, { x, y });
  expect(target && [target.x, target.y]).toEqual(expected);
});

test('a touch that will be confirmed may mean the own cell; a leap goes to no free cell', () => {
  const stack = add_stack({ x: 1, y: 1 });
  battle.activeobj = 1;
  show_current();
  battle.android = true;
  expect(find_move_target(stack, { x: 1, y: 1 })).toEqual({ x: 1, y: 1 });
  battle.magicuse = 'leap';
  expect(find_move_target(stack, { x: 2, y: 1 })).toBeUndefined();
});

test('a large stack that incinerates does not walk when its own cells are pressed', () => {
  const stack = add_stack({ x: 1, y: 1, big: 1 });
  battle.activeobj = 1;
  show_current();
  expect(find_move_target(stack, { x: 2, y: 2 })).toEqual({ x: 2, y: 2 });
  battle.magicuse = 'incinerate';
  expect(find_move_target(stack, { x: 2, y: 2 })).toBeUndefined();
});

test('near an enemy out of reach, the first of the nearest cells', () => {
  add_stack({ x: 1, y: 1, speed: 2 });
  battle.activeobj = 1;
  show_current();
  expect(getnearpos({ x: 4, y: 4 })).toEqual({ x: 2, y: 2 });
  expect(getnearpos({ x: 9, y: 1 })).toEqual({ x: 3, y: 1 });
});
