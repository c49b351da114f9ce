// Switches the glow of the stack under the pointer. Demons that have yet to come through their gate glow together with
// the gate.
import type { BattleObject } from '../../battle/battle_object.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { init_filters } from '../../battle_objects/tints.ts';
import { set_filter } from '../../engine/draw/caching.ts';
import { get_GlowFilter } from '../../engine/draw/highlight.ts';
import type { Figure } from '../../engine/figures/figure.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';

export function showshadow(object: Figure | undefined, on: boolean): void {
  if (!object) return;
  object.shadowed = on;
  object.under_shadow = on ? 1 : 0;
  const gate = battle.spells[`demongate${object.obj_index}`];
  if (gate && object.traits?.demonic && effect_value(object, 'sum') === 2) showshadow(gate, on);

  const glow = on ? get_GlowFilter() : [];
  if (object.unit_top.pixi_obj) set_filter(object.unit_top, glow);
  else if (object.magic_spell) set_filter(object.under_layer, glow);
  else {
    init_filters(object as BattleObject); // on canvas the glow is one of its tints; this also redraws it
    return;
  }
  object.need_refresh = 1;
  show_obj(object);
}
