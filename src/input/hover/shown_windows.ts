// Windows over the field. The pointer goes by what is recorded as shown: the page may lack any of them.
import { battle } from '../../battle/state.ts';

/** While one of these is open the field rests. */
export const blocking_windows = [
  'win_dialog',
  'scroll_runes',
  'magic_book',
  'win_SeparateArmy',
  'win_Mission',
  'win_Settings',
];

export const is_any_shown = (ids: string[]): boolean => ids.some((id) => battle.buttons_visible[id] === 1);
