// Lights the portraits on the initiative bar that belong to what is under the pointer.
import { battle } from '../../battle/state.ts';
import { scene } from '../../field/scene.ts';
import { re_cache_atb } from '../../turn_order/bar/atb_scale.ts';
import { light_cell } from '../../turn_order/bar/portrait_cell.ts';

/** Lights the portraits for which `glows` returns true. It is called for each visible cell, counted from 0. */
export function light_portraits(glows: (object: number, cell: number) => boolean): void {
  const bar = scene.atb;
  if (!bar) return;
  bar.p_array.forEach((portrait, cell) => {
    const on = glows(battle.atb[cell + battle.atbsd], cell);
    if (bar.portraits[portrait].glows === on) return;
    light_cell(bar.portraits[portrait], on);
    bar.is_changed = true;
  });
  re_cache_atb();
}
