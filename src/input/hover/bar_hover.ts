// While the pointer is on the initiative bar, the stack of the cell under it glows on the field.
import { battle } from '../../battle/state.ts';
import { hide_forecast } from '../../field/interface_sprites.ts';
import { cursor, set_cursor } from '../marks/cursor.ts';
import { end_light, show_struck } from '../marks/outlines.ts';
import { light_portraits } from '../marks/portraits.ts';
import { get_cur_atb } from './bar_cell.ts';
import { end_long_press } from './long_press.ts';
import { highlight, leave } from './stack_hover.ts';

/** False when the pointer is elsewhere. */
export function hover_bar(): boolean {
  const cell = battle.zoomed ? 0 : get_cur_atb(battle.scr_xmouse, battle.scr_ymouse);
  const is_new = cell - 1 !== battle.lastk;
  battle.lastk = cell - 1;
  if (!cell) return false;
  end_long_press();
  const object = battle.obj[battle.atb[cell - 1 + battle.atbsd]];
  const begins_to_glow = object && !object.shadowed && !battle.someactive;
  if (begins_to_glow) {
    for (const number of battle.obj_array) leave(battle.obj[number]);
    highlight(object);
    battle.lasti = object.obj_index;
  }
  if (is_new || begins_to_glow) light_portraits((_, other) => other === cell - 1);
  set_cursor(cursor.none);
  hide_forecast();
  show_struck();
  if (battle.lastshad) end_light();
  return true;
}
