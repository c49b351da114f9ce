// Starts building the figure of a new object: chooses its model and files, and adds it to the lists.
import type { BattleObject } from '../battle/battle_object.ts';
import { ground_ver } from '../battle/constants.ts';
import { _REGWAR2 } from '../battle/rules/battle_type_names.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { shell } from '../battle/shell_border.ts';
import { battle } from '../battle/state.ts';
import { add_obj } from '../engine/figures/add_obj.ts';
import { scene } from '../field/scene.ts';
import { bonus_kind, is_bonus } from './effect_status.ts';
import { obj_inited_show } from './obj_inited_show.ts';
import { setBonus } from './set_bonus.ts';

export function make_figure(object: BattleObject): void {
  const { obj_index, lname } = object;
  if (is_bonus(object) && effect_value(object, 'sum') === 2) set_bonus(object);
  const is_stone = lname === 'rock1ani';
  if (is_stone && battle.no_rocks) return;
  if (is_stone) Object.assign(object, landscape_stone(object.x, object.y, battle.warid));
  enter_lists(object);
  add_obj(object, {
    name: `unit${obj_index}`,
    model: is_stone ? battle.land_id : lname,
    version: is_stone ? ground_ver : object.version,
    subpath: scene.subpath,
    subdir: figure_folder(object),
    not_unit: is_stone,
    shadow: Boolean(battle.is_shadow) && !shadowless.has(lname),
    layer: scene.unit_layer,
    callback: () => obj_inited_show(object),
  });
}

const shadowless = new Set([
  'grinchshadani',
  'wall1ani',
  'wallani',
  'wall2ani',
  'towerwallani',
  'wallgateani',
]);

function set_bonus(object: BattleObject): void {
  const kind = bonus_kind(object);
  if (kind !== undefined) setBonus(object.obj_index, kind, 'set');
}

/**
 * Returns which of the terrain's stones a rock looks like, and which way it faces. Both follow from the battle's number
 * and the cell.
 */
export function landscape_stone(x: number, y: number, warid: number) {
  const h = Math.floor(17 * x + 16 * y + warid / 2) % 1000;
  // The division must come first: some results then lie just below a whole number and are rounded down
  return { attach_stone: Math.floor((h / 1000) * 100) + 1, stone_sk: Math.floor((h / 1000) * 2) };
}

/**
 * Returns the folder of the figure's files. Outside the app the heroes of the second tutorial battle are loaded
 * smaller.
 */
function figure_folder({ traits }: BattleObject): number {
  if (shell.kdv_app_client) return 40;
  if (battle.btype !== _REGWAR2 || !traits.hero) return battle.subdir_object;
  return { 30: 20, 40: 30 }[battle.subdir] ?? battle.subdir_object;
}

/**
 * Adds the object to the lists. Before the battle `obj_array` is sorted by number; later objects are added at its end.
 */
function enter_lists(object: BattleObject): void {
  const { obj_index } = object;
  battle.obj_count = Math.max(battle.obj_count, obj_index);
  if (!battle.obj_array.includes(obj_index)) battle.obj_array.push(obj_index);
  if (!battle.inserted) battle.obj_array.sort((a, b) => a - b);
  if (!object.z_pushed) scene.obj_z_array.push(object);
  object.z_pushed = 1;
}
