// Which stacks take part in the order of turns, and how fast their turns come.
import type { BattleObject } from '../battle/battle_object.ts';
import { holds } from './effect_changes.ts';

/** Returns what the stack's counter loses in one tick of the clock. */
export const effective_initiative = (stack: BattleObject): number =>
  (stack.maxinit + stack.initaddon + stack.initaddon2 + stack.rageinit) *
  stack.initmodifier *
  stack.initmodifier2 *
  stack.initmod2;

/** Returns true when a stack takes part. Summoned stacks do so even before they have come through their gate. */
export const is_there = ({ nownumber, summoned }: BattleObject): boolean =>
  nownumber > 0 || (nownumber !== 0 && Boolean(summoned));

/** Returns true when a stack's counter falls. Off the field it doesn't. */
export const may_act = (stack: BattleObject): boolean => is_there(stack) && stack.owner >= 0 && stack.x < 100;

/** The names of the fields that keep a stack from acting. Each field holds the remaining time. */
export const hold_names = Object.values(holds);

export const is_held = (stack: BattleObject): boolean => hold_names.some((name) => stack[name] > 0);

/** Rounds to hundredths, halves upwards. */
export const to_hundredths = (value: number): number => Math.round(value * 100) / 100;

/** Counters differ by at least a hundredth. A smaller difference is a rounding error. */
export const is_less = (counter: number, other: number): boolean => counter < other - 0.000001;
