import { beforeEach, expect, test } from 'vitest';
import { battle } from '../battle/state.ts';
import { add_stack, open_field } from './army_fixture.ts';
import { forecast_turns } from './turn_forecast.ts';

beforeEach(() => open_field(9, 8));

test('a fast and a slow stack', () => {
  add_stack({ nowinit: 0 });
  add_stack({ nowinit: 20, maxinit: 5 });
  expect(forecast_turns(5)).toEqual([1, 2, 1, 1, 2]);
});

test('waiting, and what a spell would do to a counter', () => {
  add_stack({ nowinit: 0 });
  const second = add_stack({ nowinit: 60 });
  expect(forecast_turns(4)).toEqual([1, 2, 1, 2]);
  expect(forecast_turns(4, 50)).toEqual([1, 1, 2, 1]);
  second.reset_init = 50;
  expect(forecast_turns(4)).toEqual([1, 1, 2, 1]);
  second.reset_init = -1000; // none
  expect(forecast_turns(2)).toEqual([1, 2]);
});

test('the frozen are left out for their time, the dead and those off the field for good', () => {
  add_stack({ nowinit: 10 });
  add_stack({ nowinit: 0, colded: 30 });
  add_stack({ nowinit: 0, nownumber: 0 });
  add_stack({ nowinit: 0, x: 100 });
  add_stack({ nowinit: 105, nownumber: -1, summoned: 1 });
  expect(forecast_turns(4)).toEqual([1, 2, 5, 1]);
});

test('where nobody can act the order ends', () => {
  const [held, still] = [add_stack({ stoned: 100_000 }), add_stack({ maxinit: 0, nowinit: 0 })];
  expect(forecast_turns(3)).toEqual([still.obj_index, 0, 0]);
  battle.obj_array = [held.obj_index];
  expect(forecast_turns(2)).toEqual([0, 0]);
});
