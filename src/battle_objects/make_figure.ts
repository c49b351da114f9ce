// Has the figure of a new object built: its model, its files, its place in the lists.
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

/** A rock looks like one of the terrain's stones: which, and how it lies, follows from battle and cell. */
export function landscape_stone(x: number, y: number, warid: number) {
  const h = Math.floor(17 * x + 16 * y + warid / 2) % 1000;
  // Divided first: the products of some numbers lie just below the whole number
  return { attach_stone: Math.floor((h / 1000) * 100) + 1, stone_sk: Math.floor((h / 1000) * 2) };
}

/** Heroes of the second tutorial battle are loaded smaller outside the app. */
function figure_folder({ traits }: BattleObject): number {
  if (shell.kdv_app_client) return 40;
  if (battle.btype !== _REGWAR2 || !traits.hero) return battle.subdir_object;
  return { 30: 20, 40: 30 }[battle.subdir] ?? battle.subdir_object;
}

/** Before the battle the objects stand in the order of their numbers, later in that of their coming. */
function enter_lists(object: BattleObject): void {
  const { obj_index } = object;
  battle.obj_count = Math.max(battle.obj_count, obj_index);
  if (!battle.obj_array.includes(obj_index)) battle.obj_array.push(obj_index);
  if (!battle.inserted) battle.obj_array.sort((a, b) => a - b);
  if (!object.z_pushed) scene.obj_z_array.push(object);
  object.z_pushed = 1;
}
