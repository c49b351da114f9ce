// The buttons of the viewer's turn. Most of them are only on the battle page of the game's site.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { control_groups, hide_groups } from '../battle/page/control_groups.ts';
import {
  disable_button,
  hide_button,
  is_visible_element,
  show_button,
} from '../battle/page/page_elements.ts';
import { getside } from '../battle/rules/army_control.ts';
import { _CAMPAIGN_WAR, _QUESTWAR, _UNIGUILD } from '../battle/rules/battle_type_names.ts';
import { get_unit_speed } from '../battle/rules/unit_speed.ts';
import { battle } from '../battle/state.ts';
import { hide_mini_info } from '../field/mini_info.ts';
import { check_expand } from './button_folding.ts';
import { checkrune } from './runes.ts';
import { check_possible_attack, checkthrower } from './turn_options.ts';

/** Shows what the viewer may do with the acting stack. */
export function show_war_buttons(): void {
  if (battle.firstbattle) operations.commandsproc?.();
  if (is_visible_element('win_Mission') || battle.bt_restricted) return;
  if (battle.fast_battle_off) {
    hide_war_buttons(true);
    return;
  }
  show_info_button();
  check_fast_but();
  const { activeobj, command, battle_ended } = battle;
  if (command || !activeobj) return;
  checkthrower(activeobj);
  battle.shift_ok = has_two_attacks(battle.obj[activeobj]);
  battle.shift_button &&= battle.shift_ok; // the mode lasts as long as the turn
  show_shift_button();
  operations.calcpossiblemagic?.();
  if (!battle_ended) show_order_buttons();
  if (battle.android) check_expand();
}

export function show_info_button(): void {
  hide_button(battle.info_button ? 'info_on' : 'info_off');
  show_button(battle.info_button ? 'info_off' : 'info_on');
  if (battle.info_button) check_i_pressed_level();
}

/** Points a beginner to the way out of info mode. */
export function check_i_pressed_level(): void {
  if (!battle.activeobj || !(battle.heroes[1] > 0) || battle.pl_level >= 4) return;
  document.getElementById('info_off')?.firstElementChild?.classList.add('btn_highlight');
}

/** Shows the button that switches the Shift mode on or off. The classic layout has none, only the key. */
export function show_shift_button(): void {
  hide_groups('shift');
  if (battle.shift_ok && !battle.classic_chat) show_button(battle.shift_button ? 'shift_off' : 'shift_on');
}

/**
 * Returns true when Shift gives the stack another way to attack: a shooter strikes by hand, and a stack that would
 * return after its blow stays.
 */
function has_two_attacks(stack: BattleObject): boolean {
  const { shooter, strikeandreturn, hero, shootonly } = stack.traits;
  const has_choice = (shooter && stack.shots > 0) || strikeandreturn;
  const can_strike = !hero && !shootonly && !battle.finished && get_unit_speed(stack.obj_index) > 0;
  if (!has_choice || !can_strike) return false;
  const is_hypnotised = getside(stack) !== stack.side;
  // Until the last turn has been played out, the zone is still that of the stack before
  return Boolean(strikeandreturn) || is_hypnotised || (battle.completed && check_possible_attack());
}

function show_order_buttons(): void {
  const { btype, btypeold, classic_chat } = battle;
  if (btype === _QUESTWAR || btypeold === _UNIGUILD || btypeold === _CAMPAIGN_WAR) show_button('btn_defeat');
  const layout = classic_chat ? '2' : '';
  show_button(`wait_button${layout}`);
  show_button(`defend_button${layout}`);
}

/** Offers to let the server play the battle, or to stop that. */
export function check_fast_but(): void {
  const { fastbut_ok, battle_ended, fast_battle_off, btype, inserted, activeobj, command } = battle;
  if (fastbut_ok && !battle_ended) {
    if (fast_battle_off) show_button('fastbattle_off');
    else if (btype !== _QUESTWAR && inserted) show_button('fastbattle_on');
  }
  if (activeobj && !command) checkrune(activeobj);
}

/** Hides the buttons of the turn. Wait and defend stay in their place, greyed out, unless `hide_all` is set. */
export function hide_war_buttons(hide_all = false): void {
  battle.shift_ok = battle.zoomed = false;
  hide_groups('shift', 'folding', 'confirmation', 'magic', 'runes', 'rune_scroll');
  hide_button('magic_book');
  if (hide_all) hide_groups('orders');
  else control_groups.orders.forEach(disable_button);
  if (battle.android) operations.show_coords?.(0, 0);
  hide_mini_info();
}
