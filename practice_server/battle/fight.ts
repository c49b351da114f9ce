// Runs a battle turn by turn until a side has fallen. The player's stacks wait for orders, all others act at once.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { battle } from '../../src/battle/state.ts';
import { run_clock } from '../../src/turn_order/initiative_clock.ts';
import { show_current } from '../../src/turn_order/move_zone.ts';
import { type Action, freeze, is_alive, renew_retaliation } from './actions.ts';
import { choose_action, is_berserk } from './computer.ts';
import { roll_morale } from './fortune.ts';
import { type EndReport, result_records } from './result.ts';

export interface Fight {
  /** Records by turn number, from 1 on. */
  turns: string[];
  is_over: boolean;
  /** The player has left the battle to the computer. */
  is_automatic?: boolean;
  /** Returns what the result says besides the winner. */
  report?: (winner: number) => EndReport;
}

export const player_army = 1;

const nothing_more: EndReport = { records: '', russian: '', english: '' };

/** Makes the acting stack carry out an action, then all others act until the player's next turn. */
export function play(fight: Fight, action: Action): void {
  play_turn(fight, action);
  go_on(fight);
}

/** Lets the computer choose for all stacks until the player's next turn. */
export function go_on(fight: Fight): void {
  while (!fight.is_over && !obeys_player(battle.obj[battle.activeobj])) {
    play_turn(fight, choose_action(battle.obj[battle.activeobj]));
  }
}

const obeys_player = (stack: BattleObject): boolean => stack.owner === player_army && !is_berserk(stack);

/** Makes the acting stack carry out an action, and finds the next stack. */
export function play_turn(fight: Fight, action: Action): void {
  let records = action(battle.obj[battle.activeobj]);
  fight.is_over = !is_alive(1) || !is_alive(-1);
  if (fight.is_over) {
    const winner = is_alive(1) ? 1 : -1;
    records += result_records(winner, fight.report?.(winner) ?? nothing_more);
  } else records += call_next();
  fight.turns.push(records);
}

/** Finds the next stack with the initiative clock. Returns the records of stacks that are too afraid to act. */
export function call_next(): string {
  battle.activeobj = run_clock(-1) ?? 0;
  const next = battle.obj[battle.activeobj];
  renew_retaliation(next);
  show_current();
  return roll_morale(next) < 0 ? freeze(next) + call_next() : '';
}

/** Returns the turns after `known_turn`, as they are sent to a client; '' when there are none. */
export function turns_since({ turns }: Fight, known_turn: number): string {
  const first = Math.max(known_turn + 1, 1);
  const news = turns.slice(first).map((records, i) => `>${first + i}:${records};`);
  return news.length ? `turns=${news.join('')}` : '';
}
