// The window with a creature's values and abilities.
import type { BattleObject } from '../../battle/battle_object.ts';
import { host_page } from '../../battle/host_page.ts';
import { hide_button, show_button, write_markup } from '../../battle/page/page_elements.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { next_rage_level } from '../../battle/rules/rage_levels.ts';
import { has_raging_blood } from '../../battle/rules/raging_blood.ts';
import { battle } from '../../battle/state.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';
import { updateinit2 } from '../../turn_order/auras.ts';
import { checkthrower } from '../../turn_order/turn_options.ts';
import { hide_windows } from '../windows.ts';
import { ability_list } from './ability_list.ts';
import { creature_values, has_mana } from './creature_values.ts';
import { get_name_html } from './get_name_html.ts';

export function showinfo(i: number): void {
  battle.cur_unit_info = i;
  prepare_info(i);
  hide_windows();
  show_button('win_InfoCreature');
}

export function prepare_info(i: number): void {
  const stack = battle.obj[i];
  if (stack.traits.hero) return;
  reset_temp_magic(); // the window shows the actual state, not the one that a forecast tries out
  const rage = effect_value(stack, 'rag');
  if (rage !== undefined && !stack.traits.warmachine && has_raging_blood(stack)) stack.traits.ragingblood = 1;
  checkthrower(i);
  updateinit2();
  for (const [name, value] of Object.entries(creature_values(stack))) write_markup(`cre_info_${name}`, value);
  write_markup('cre_info_head', get_name_html(i));
  write_markup('cre_skills', ability_list(stack));
  if (!is_tutorial(battle.btype)) host_page.kdv_hints_init?.();
  show_rows(stack, rage);
}

/** Shows the rows that only some creatures have, and the empty rows that keep both columns equally long. */
function show_rows(stack: BattleObject, rage: number | undefined): void {
  const with_mana = has_mana(stack);
  const with_rage = rage !== undefined && Boolean(stack.traits.ragingblood);
  if (with_rage) write_markup('cre_info_rage_num', `${rage} / ${next_rage_level(rage)}`);
  show_if(with_mana, 'cre_info_no_mana');
  show_if(with_mana && !with_rage, 'cre_info_blank');
  show_if(with_rage, 'cre_info_rage');
  show_if(with_rage && !with_mana, 'cre_info_rage2');
}

const show_if = (condition: boolean, id: string) => (condition ? show_button : hide_button)(id);
