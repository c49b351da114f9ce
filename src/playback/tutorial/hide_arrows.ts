// Takes the hint arrows away for the magic book.
import { battle } from '../../battle/state.ts';
import { set_filter } from '../../engine/draw/caching.ts';
import { hidehintarrows } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { clearpole, createpole2, reset_hod_data } from '../../turn_order/zone_shades.ts';

export function hide_hint_arrow_data(): void {
  hidehintarrows();
  for (const arrow of scene.sprites?.hintarrow ?? []) if (arrow) set_filter(arrow.picture, []);
  reset_hod_data();
  clearpole();
  createpole2(0);
  battle.need_hide_hint_arrow = false;
}
