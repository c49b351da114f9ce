// Reads the start parameter string, "name|value|name|value|...", and applies its values in their order.

import { tointeger } from '../numbers.ts';
import { set_font_size } from '../page/base_font_size.ts';
import { show_android_badge } from '../page/store_badge.ts';
import { drop_hover_styles } from '../page/touch_styles.ts';
import { _GN_ARMY } from '../rules/battle_type_names.ts';
import { is_tutorial } from '../rules/battle_types.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { split_fast_ticks } from './animation_speed.ts';
import { choose_figure_folder, screen_size, set_subdir } from './image_folders.ts';
import { full_keys, light_keys } from './parameter_keys.ts';

/** Yields the pairs of name and value. A last value without its closing "|" counts as empty. */
function* pairs(params: string): Generator<[name: string, value: string]> {
  const parts = params.split('|');
  for (let i = 0; i + 1 < parts.length; i += 2) {
    yield [parts[i], i + 2 < parts.length ? parts[i + 1] : ''];
  }
}

function apply(params: string, rules: typeof full_keys) {
  for (const [name, value] of pairs(params)) {
    if (Object.hasOwn(rules, name)) rules[name](tointeger(value), value);
  }
}

/** Applies the few settings that are needed before the renderer is chosen. */
export const set_params_lite = (params: string) => apply(params, light_keys);

/** Applies all settings, and then what follows from them. */
export function set_params(params: string) {
  battle.cursor_add = 'small/';
  apply(params, full_keys);
  if (battle.playero > 0 && battle.umelka[battle.playero]?.[0] === 8) battle.player_gnom = 1;

  if (screen_size() <= 1500 && !battle.android && !shell.kdv_app_client) set_subdir(30);
  split_fast_ticks();
  if (!battle.android && !battle.mediumquality) battle.pixel_ratio_cache = 2 / battle.sub_scale;
  if (is_tutorial(battle.btype)) {
    Object.assign(battle, { soundvol: 40, musicvol: 24, soundeff: 1, android_submit: false });
    if (!shell.kdv_app_client) show_android_badge();
  }
  if (battle.demomode && battle.btype === _GN_ARMY) show_android_badge();
  if (battle.firstbattle === 1 && battle.btype === 0) {
    battle.land_id = 'land_grass';
    battle.lands_count = 1;
  }
  set_font_size();
  if (battle.android) drop_hover_styles();
  choose_figure_folder();
}
