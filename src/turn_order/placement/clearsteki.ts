// Takes the army of the placement off the field, because the battle begins with objects of its own.
import { show_button } from '../../battle/page/page_elements.ts';
import { _QUESTWAR } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { remove_figure } from '../../battle_objects/remove_figure.ts';
import { show_war_buttons } from '../war_buttons.ts';

export function clearsteki(): void {
  // When the time runs out, the player may still hold a stack. Letting go of it must give no order
  battle.press_is_used ||= battle.mousedown;
  battle.dragingstek = false;
  if (battle.initialized) show_war_buttons();
  battle.obj_array = [];
  for (const object of Object.values(battle.obj)) {
    remove_figure(object);
    Object.assign(object, { cleared: 1, mvisible: false });
  }
  if (battle.fastbut_ok && battle.was_resize && battle.btype !== _QUESTWAR) show_button('fastbattle_on');
}
