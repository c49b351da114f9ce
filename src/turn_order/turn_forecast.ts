// Forecasts the order of turns: runs the initiative clock ahead on copies of the counters. Effects stay as they are
// now, so the clock may decide otherwise later.
import type { BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import { updateinit2 } from './auras.ts';
import { effective_initiative, hold_names, is_less, is_there, to_hundredths } from './initiative.ts';
import { endless, tick_time } from './initiative_tick.ts';

interface Runner {
  number: number;
  counter: number;
  held: number; // remaining time
  initiative: number;
}

const turn_length = 100;
const highest_counter = 2000;
const most_ticks = endless / tick_time;

const runner_of = (stack: BattleObject): Runner => ({
  number: stack.obj_index,
  counter: stack.nowinit + (stack.reset_init && stack.reset_init !== -1000 ? stack.reset_init : 0),
  held: Math.max(0, ...hold_names.map((name) => stack[name])),
  initiative: effective_initiative(stack),
});

/**
 * Returns the objects that act in the next turns, in order, with 0 for a turn in which none can act. The first of them
 * acts again `first_turn` after its turn.
 */
export function forecast_turns(count: number, first_turn = turn_length): number[] {
  updateinit2();
  const runners = battle.obj_array
    .map((number) => battle.obj[number])
    .filter((stack) => is_there(stack) && stack.x < 100)
    .map(runner_of);
  const order: number[] = [];
  let next: Runner | undefined;
  while (order.length < count) {
    next = run_ahead(runners, next);
    if (next) next.counter += order.length ? turn_length : first_turn;
    order.push(next?.number ?? 0);
  }
  return order;
}

/**
 * Runs the clock ahead until a counter is down to 0, and returns its runner. Returns undefined when time can't bring
 * that about, or when all are held before the first turn.
 */
function run_ahead(runners: Runner[], last: Runner | undefined): Runner | undefined {
  let next = last;
  let least = highest_counter;
  for (let ticks = 0; ticks < most_ticks; ticks++) {
    for (const runner of runners) {
      if (runner.held > 0 || !is_less(runner.counter, least)) continue;
      least = runner.counter;
      next = runner;
    }
    if (least <= 0 || !next) return next;
    if (!runners.some(({ held, initiative }) => held < endless && initiative > 0)) return undefined;
    for (const runner of runners) {
      if (runner.held > 0) runner.held -= tick_time;
      else runner.counter = to_hundredths(runner.counter - runner.initiative);
    }
  }
  return undefined;
}
