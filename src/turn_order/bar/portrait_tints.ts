// Gives a portrait the tints of its stack, but not the stack's glow.
import type { BattleObject } from '../../battle/battle_object.ts';
import { set_cache, set_filter } from '../../engine/draw/caching.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';

export function copy_tints({ unit, under_layer }: BattleObject, portrait: DrawNode): void {
  if (!portrait.konva_obj) {
    set_filter(portrait, unit?.filter_array ?? []);
    return;
  }
  const {
    filter_array_no_shadow: filters = [],
    red_channel,
    green_channel,
    blue_channel,
  } = under_layer ?? {};
  Object.assign(portrait, { red_channel, green_channel, blue_channel });
  set_filter(portrait, filters);
  set_cache(portrait, filters.length > 0, 1);
}
