import { beforeEach, expect, test } from 'vitest';
import { back_to_load_values, battle } from '../battle/state.ts';
import { field } from '../field/state.ts';
import { figure_size, get_obj_add_scale } from './figure_size.ts';
import { type Changes, test_object } from './object_fixture.ts';

beforeEach(() => {
  back_to_load_values();
  Object.assign(field, { kletka_width: 140, kletka_height: 70 });
});

test.each<[string, number, Changes, number?]>([
  ['ordinary', 1, {}],
  ['a boss', 1.2 + 32 ** 0.7 / 30, { boss: 32 }],
  ['a boss of the demons', 1.2 + 32 / 13, { boss: 32 }, 49],
  ['enlarged', 1.1, { mega: 1 }],
  ['all together', (1.2 + 1 / 30) * 1.1 * 0.5, { boss: 1, mega: 1, newsize: 50 }],
])('extra size, %s: %d', (_, expected, object, btype = 0) => {
  battle.btype = btype;
  expect(get_obj_add_scale(test_object(object))).toBeCloseTo(expected);
});

test.each<[string, number, number, Changes]>([
  ['a creature', 40, 1, {}],
  ['a landscape stone', 80, 1, { attach_stone: 5 }],
  ['a tower', 35, 1, { filename: 'tower2ani' }],
  ['a big tower', 40 * 0.85, 1, { filename: 'bigtowerani', traits: 'stone' }],
  ['a wall on rows of 70', 40, 1, { filename: 'wall1ani', traits: 'stone' }],
  ['a wall on rows of 140', 40, 2, { filename: 'wall1ani', traits: 'stone', scaling: 0.5 }],
  ['a gate', 40, 1.2, { traits: 'gate' }],
  ['a creature that fills its row', 40, 70 / 45, { id: 840 }],
])('%s: %d wide, stretched by %d', (_, width, stretch, object) => {
  const size = figure_size(test_object(object), 1);
  expect(size.width).toBeCloseTo(width * 0.93);
  expect(size.height / size.width).toBeCloseTo(stretch);
});

test('fewer columns, nearer rows and higher cells make larger figures', () => {
  const creature = test_object();
  expect(figure_size(creature, 0.5).p).toBeCloseTo(0.465);
  battle.defxn = 11;
  expect(figure_size(creature, 1).p).toBeCloseTo(1.24);
  field.kletka_height = 14;
  expect(figure_size(creature, 1).p).toBeCloseTo(1.24 * (0.1 ** 0.6 + 0.5));
});
