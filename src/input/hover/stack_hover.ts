// The stack under the pointer: it glows above the others, and the player sees its statistics and where it can go.
import type { BattleObject } from '../../battle/battle_object.ts';
import { combat_zoom_timer } from '../../battle/constants.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, covers } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { get_obj_z } from '../../battle_objects/depth_key.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { hide_mini_info, showmi } from '../../field/mini_info.ts';
import { scene } from '../../field/scene.ts';
import { showposway } from '../../turn_order/hovered_zone.ts';
import { fill_mapobj } from '../../turn_order/occupancy.ts';
import { checkthrower } from '../../turn_order/turn_options.ts';
import { showshadow } from '../marks/glow.ts';
import { light_portraits } from '../marks/portraits.ts';
import { clearpole2 } from '../marks/zone.ts';
import { start_long_press } from './long_press.ts';

export function hover_stack(cell: Cell): void {
  if (battle.gpause) fill_mapobj();
  const object = object_at(cell.x, cell.y);
  const number = object?.obj_index ?? 0;
  if (number !== battle.lasti) {
    if (battle.mousedown && !battle.magicuse) start_long_press(combat_zoom_timer);
    leave(battle.obj[battle.lasti]);
  }
  if (object && can_be_shown(object, cell)) enter(object);
  battle.lasti = number;
  set_visible(scene.sprites.myuron.layer, false);
}

export function leave(object: BattleObject | undefined): void {
  if (!object?.under_shadow) return; // `shadowed` only means that the hover has described it
  hide_mini_info();
  clearpole2();
  lift(object, false);
  showshadow(object, false);
  light_portraits(() => false);
  battle.lasti = 0;
}

const can_be_shown = (object: BattleObject, cell: Cell): boolean =>
  object.nownumber > 0 &&
  !object.traits.rock &&
  !object.shadowed &&
  object.inited_show &&
  (!battle.someactive || battle.gpause) &&
  covers(object, cell); // it may have left since the map was made

/** Shows a stack above the others, with its statistics. */
export function highlight(object: BattleObject): void {
  lift(object, true);
  showmi(object.obj_index);
  showshadow(object, true);
}

function enter(object: BattleObject): void {
  const { obj_index, doing, traits } = object;
  highlight(object);
  light_portraits((number) => number === obj_index);
  const is_acting = obj_index === battle.activeobj && !battle.gpause;
  if (doing === 'walk' || traits.hero || !battle.showway || is_acting) return;
  showposway(obj_index);
  if (!battle.gpause) checkthrower(battle.activeobj);
}

/** Draws a stack above all others, or back in its place. A hero's name is only shown while he is above. */
function lift(object: BattleObject, on: boolean): void {
  const { traits, nownumber, y } = object;
  if (nownumber <= 0 || traits.stone || traits.portal) return;
  object.ontop = on ? 1 : 0;
  get_obj_z(object, y);
  if (traits.hero) set_number(object);
  battle.need_sort = true;
}
