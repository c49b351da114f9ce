// Ends a battle. `showfinish` is called twice: when the server's answer arrives, so that the window can be prepared
// while the last turn still plays, and when playback reaches the result. The tutorial battles lead on when everything
// has been played.
import { hide_groups } from '../../battle/page/control_groups.ts';
import { hide_button, is_visible_element } from '../../battle/page/page_elements.ts';
import { is_foe_of_viewer } from '../../battle/rules/army_control.ts';
import { _REGWAR1, _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { hide_war_buttons } from '../../turn_order/war_buttons.ts';
import { show_reg_screen } from '../tutorial/faction_choice.ts';
import { defeat, victory } from '../tutorial/task_texts.ts';
import { interrupt_with_task } from '../tutorial/task_window.ts';
import { get_mon_killed } from './losses.ts';
import { show_result } from './result_window.ts';

/** `result` is the server's text followed by "|". `commands` may contain the records of killed creatures. */
export function showfinish(result: string, commands: string): void {
  battle.finished = true;
  hide_button('btn_defeat');
  hide_button('timer');
  if (battle.btype === _REGWAR1) prepare_choice();
  else if (battle.btype !== _REGWAR2) show_result(result.slice(0, -1), get_mon_killed(commands));
}

function prepare_choice(): void {
  hide_button('help_button');
  hide_groups('information');
  show_reg_screen(true);
  hide_war_buttons(true);
}

/** Leads on after the end of a tutorial battle. Called in every full tick; waits while a task is still open. */
export function lead_on(): void {
  if (!battle.completed || is_visible_element('win_Mission')) return;
  if (battle.btype === _REGWAR1) show_reg_screen(false);
  else if (!battle.continue_reg) announce_result();
}

/** Closing this message leads to the registration, also after a defeat. */
function announce_result(): void {
  battle.showed_hint[2] = 1; // the greeting would come too late now
  const { header, text } = is_own_side_beaten() ? defeat : victory;
  interrupt_with_task(in_language(header), in_language(text));
  battle.continue_reg = true;
}

/** Returns true when no stack on the viewer's side stands any more. A hero alone can't save the battle. */
const is_own_side_beaten = (): boolean =>
  battle.obj_array
    .map((number) => battle.obj[number])
    .every((object) => object.traits.hero || !object.nownumber || is_foe_of_viewer(object));
