// Ends a turn that has been played out, and begins the next stack's turn.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { check_enemy_cannon } from '../tutorial/enemies_in_sight.ts';
import { showreghint } from '../tutorial/help_overlay.ts';
import { check_somebody_to_push, show_path_to_enemy } from '../tutorial/path_arrows.ts';

export function end_turn(): void {
  battle.completed = true;
  operations.showmap?.(true);
  calcinitiative(-1);
  showatb(); // also when no time has passed: poison or fire may have struck since the bar was drawn
  show_current();
  if (battle.reg_hint_visible) showreghint();
  if (!battle.android) battle.movemouse = true; // the mouse may already rest on a target of the new stack
  if (battle.activeobj > 0) help_beginners();
}

function help_beginners(): void {
  const { shootonly } = battle.obj[battle.activeobj].traits;
  const needs_way =
    battle.show_hint_arrow || check_enemy_cannon() || (shootonly && check_somebody_to_push(true));
  if (needs_way) show_path_to_enemy();
  check_somebody_to_push();
}
