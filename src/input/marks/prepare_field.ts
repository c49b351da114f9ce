// Clears everything that the field shows to help the player aim, as soon as new turns have arrived.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { get_obj_z } from '../../battle_objects/depth_key.ts';
import { def_pos } from '../../engine/figures/def_pos.ts';
import { show_cell_shades } from '../../field/cell_marks.ts';
import { hide_forecast } from '../../field/interface_sprites.ts';
import { hide_mini_info } from '../../field/mini_info.ts';
import { clearpole } from '../../turn_order/zone_shades.ts';
import { set_cursor } from './cursor.ts';
import { showshadow } from './glow.ts';
import { end_light } from './outlines.ts';
import { light_portraits } from './portraits.ts';
import { clearpole2 } from './zone.ts';

export function prepare_field(): void {
  const objects = Object.values(battle.obj);
  for (const object of objects) {
    if (!object.doing.startsWith('free')) continue;
    def_pos(object);
    object.need_cache = 0;
  }
  clearpole();
  hide_mini_info();
  for (const object of objects) if (object.shadowed) lower_highlighted(object);
  light_portraits(() => false);
  battle.need_sort = true;
  if (!battle.initialized) return;
  end_light();
  if (!battle.activeobj || battle.command) show_cell_shades(false);
  set_cursor(0);
  hide_forecast();
}

function lower_highlighted(object: BattleObject): void {
  object.ontop = 0;
  if (object.traits.hero) set_number(object); // a hero's label shows only while it is on top
  object.z = get_obj_z(object, object.y);
  showshadow(object, false);
  clearpole2();
}
