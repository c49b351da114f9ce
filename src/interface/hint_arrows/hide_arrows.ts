// Takes the hint arrows away for the magic book.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { set_filter } from '../../engine/draw/caching.ts';
import { hidehintarrows } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';

export function hide_hint_arrow_data(): void {
  hidehintarrows();
  for (const arrow of scene.sprites?.hintarrow ?? []) if (arrow) set_filter(arrow.picture, []);
  operations.reset_hod_data?.();
  operations.clearpole?.();
  operations.createpole2?.(0);
  battle.need_hide_hint_arrow = false;
}
