// The initiative clock. In each tick the counters fall and the effects age, until a stack's counter is down to 0.
import type { BattleObject } from '../battle/battle_object.ts';
import { has_effect } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { updateinit2 } from './auras.ts';
import { dispelmagic } from './dispelmagic.ts';
import { convertfromselfmagic } from './effect_statistics.ts';
import { is_held, is_less, may_act, to_hundredths } from './initiative.ts';
import { endless, goes_on, pass_time, tick_time } from './initiative_tick.ts';

const most_ticks = endless / tick_time; // by then every effect that can end has ended

interface Choice {
  number: number; // 0: no object yet
  counter: number;
}

const nobody: Choice = { number: 0, counter: 10_000 };

/**
 * Runs the clock and returns the object that acts next, or 0 if none can. This object's defence ends, and unless
 * `iplus` is 0 its frenzy ends too. Returns undefined when there is no battle left to go on with.
 */
export function run_clock(iplus: number): number | undefined {
  updateinit2();
  battle.init_was_changed = false;
  const objects = battle.obj_array.map((number) => battle.obj[number]);
  let choice = find_next(objects, nobody);
  if (!objects.some(({ maxinit, nownumber }) => maxinit > 0 && nownumber > 0)) return undefined;
  if (choice === nobody && battle.finished) return undefined;

  let has_seg = false;
  for (let ticks = 0; choice.number && choice.counter > 0; ticks++) {
    if (ticks === most_ticks || !objects.some(goes_on)) choice = nobody;
    else {
      has_seg = pass_time(objects);
      battle.init_was_changed = true;
      choice = find_next(objects, choice);
    }
  }
  for (const { obj_index } of objects) convertfromselfmagic(obj_index, 1);
  if (has_seg) limit_seg(objects);
  if (choice.number) end_stances(choice.number, iplus);
  return choice.number;
}

/** Finds the stack with the lowest counter. Among equals the first one acts. */
function find_next(objects: BattleObject[], before: Choice): Choice {
  let choice = before;
  for (const stack of objects) {
    convertfromselfmagic(stack.obj_index);
    stack.nowinit = to_hundredths(stack.nowinit);
    if (!may_act(stack) || is_held(stack)) continue;
    if (is_less(stack.nowinit, choice.counter)) choice = { number: stack.obj_index, counter: stack.nowinit };
  }
  return choice;
}

/** Makes an endless "seg" last for one more turn only, now that time has passed. */
function limit_seg(objects: BattleObject[]): void {
  for (const { obj_index } of objects) {
    const entry = battle.magic[obj_index]?.seg;
    if (entry && entry.nowinit === endless) entry.nowinit = 100;
  }
}

function end_stances(number: number, iplus: number): void {
  const stack = battle.obj[number];
  if (iplus !== 0 && has_effect(stack, 'bsr')) dispelmagic(number, 'bsr', 0);
  if (has_effect(stack, 'def')) dispelmagic(number, 'def', 0);
}
