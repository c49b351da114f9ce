// Opens, turns and closes the magic book of the acting stack. Each stack's book opens where it was closed.
import { operations } from '../../battle/operations.ts';
import { is_window_open } from '../../battle/page/control_groups.ts';
import { hide_button, is_visible_element, show_button } from '../../battle/page/page_elements.ts';
import { wheel_steps } from '../../battle/page/wheel_steps.ts';
import { _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { playsound } from '../../engine/sound/playsound.ts';
import { hide_hint_arrow_data } from '../../playback/hint_arrows/hint_arrows.ts';
import { calcpossiblemagic } from '../abilities/choice_button.ts';
import { leave_mode } from '../abilities/leave_mode.ts';
import { checkpage, showmagicbook } from './book_page.ts';
import { turns_page } from './page_swipes.ts';

const volume = 70;
const shortest_look = 300; // ms: the touch that has opened the book does not close it

let magic_book_opened_timer = 0;

export function magicbook_button_release(): void {
  if (battle.btype === _REGWAR2 || is_window_open()) return;
  magic_book_opened_timer = Date.now();
  operations.set_cursor?.(0);
  openbook();
}

export function openbook(): void {
  const stack = battle.obj[battle.activeobj];
  if (battle.someactive || !battle.inserted || !stack) return;
  if (battle.android) operations.cancel_todo_onRelease?.();
  hide_button('magic_book'); // when the page is laid out anew, the book is already open
  leave_mode();
  battle.bookpage = stack.bookpage;
  showmagicbook(battle.bookpage);
  checkpage();
  operations.hide_windows?.(false);
  show_button('magic_book');
  calcpossiblemagic();
  playsound(0, 'book_open', volume);
}

export function hide_magic_book(): void {
  if (battle.need_hide_hint_arrow) hide_hint_arrow_data();
  if (Date.now() - magic_book_opened_timer < shortest_look) return;
  if (battle.android) operations.cancel_todo_onRelease?.();
  close_book();
}

/** Closes the book, or cancels the choice of a spell. */
export function close_book(): void {
  hide_button('magic_book');
  leave_mode();
  battle.movemouse = true; // what lies under the pointer is no longer a target
  calcpossiblemagic();
  playsound(0, 'book_closed', volume);
}

export const book_next_release = (): void => turn_page(1);
export const book_prev_release = (): void => turn_page(-1);

function turn_page(pages: 1 | -1): void {
  battle.bookpage += pages;
  battle.obj[battle.activeobj].bookpage = battle.bookpage;
  checkpage();
  showmagicbook(battle.bookpage, 1);
  playsound(0, 'book_list', volume);
}

/** Turns the page with the mouse wheel, if there is another one in that direction. */
export function turn_page_by_wheel(event: Event): void {
  const steps = wheel_steps(event as WheelEvent);
  const { deltaX, deltaY, timeStamp } = event as WheelEvent;
  if (Math.abs(deltaY) <= Math.abs(deltaX)) return; // it turns sideways
  if (!turns_page(steps, timeStamp)) return;
  if (is_visible_element(steps > 0 ? 'book_next' : 'book_prev')) turn_page(steps > 0 ? 1 : -1);
}
