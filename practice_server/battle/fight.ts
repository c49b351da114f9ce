// One battle from turn to turn: the player's stacks wait for orders, all others act at once, until a side has fallen.
import { battle } from '../../src/battle/state.ts';
import { run_clock } from '../../src/turn_order/initiative_clock.ts';
import { show_current } from '../../src/turn_order/move_zone.ts';
import { type Action, is_alive, renew_retaliation } from './actions.ts';
import { choose_action } from './computer.ts';
import { result_records } from './result.ts';

export interface Fight {
  /** Records by turn number, from 1 on. */
  turns: string[];
  is_over: boolean;
}

const player_army = 1;

/** Has the acting stack do something, then all others up to the player's next stack. */
export function play(fight: Fight, action: Action): void {
  play_turn(fight, action);
  go_on(fight);
}

/** Up to the player's next turn. */
export function go_on(fight: Fight): void {
  while (!fight.is_over) {
    const actor = battle.obj[battle.activeobj];
    if (actor.owner === player_army) return;
    play_turn(fight, choose_action(actor));
  }
}

function play_turn(fight: Fight, action: Action): void {
  let records = action(battle.obj[battle.activeobj]);
  fight.is_over = !is_alive(1) || !is_alive(-1);
  if (fight.is_over) records += result_records(is_alive(1) ? 1 : -1);
  else call_next();
  fight.turns.push(records);
}

/** The clock finds who acts next. */
export function call_next(): void {
  battle.activeobj = run_clock(-1) ?? 0;
  renew_retaliation(battle.obj[battle.activeobj]);
  show_current();
}
