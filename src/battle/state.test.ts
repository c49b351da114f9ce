import { expect, test } from 'vitest';
import { back_to_load_values, hold_state, make_battle_values, restore_reset_values } from './state.ts';

test('the state of a folder is reset together with the rest, each value at its time', () => {
  const book = hold_state({
    page: () => ({ seen: false }),
    reset: () => ({ page: 0 }),
    battle: () => ({ marks: [] as number[] }),
  });
  const after = (put_back: () => void) => {
    Object.assign(book, { seen: true, page: 3, marks: [7] });
    put_back();
    return { ...book };
  };
  expect(after(restore_reset_values)).toEqual({ seen: true, page: 0, marks: [7] });
  expect(after(make_battle_values)).toEqual({ seen: true, page: 3, marks: [] });
  expect(after(back_to_load_values)).toEqual({ seen: false, page: 0, marks: [] });
});
