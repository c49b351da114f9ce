import { expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import { field } from '../../field/state.ts';
import { get_cur_atb } from './bar_cell.ts';

test.each([1280, 1366, 1440, 1900])('%i px wide: the pointer hits the portrait under it', (stage_width) => {
  field.scaling = stage_width / 1920;
  Object.assign(battle, { setted_atb: 1, inserted: true, atb_n_x: 0, atby: 0 });
  const tenth = 9 * battle.atb_width * field.scaling;
  expect([get_cur_atb(tenth - 1, 5), get_cur_atb(tenth + 1, 5)]).toEqual([9, 10]);
});
