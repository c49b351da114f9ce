// Who takes part in the order of turns, and how fast.
import type { BattleObject } from '../battle/battle_object.ts';
import { holds } from './effect_changes.ts';

/** What a counter loses in one tick of the clock. */
export const effective_initiative = (stack: BattleObject): number =>
  (stack.maxinit + stack.initaddon + stack.initaddon2 + stack.rageinit) *
  stack.initmodifier *
  stack.initmodifier2 *
  stack.initmod2;

/** Summoned stacks take part before they have come through their gate. */
export const is_there = ({ nownumber, summoned }: BattleObject): boolean =>
  nownumber > 0 || (nownumber !== 0 && Boolean(summoned));

/** Off the field nobody's counter falls. */
export const may_act = (stack: BattleObject): boolean => is_there(stack) && stack.owner >= 0 && stack.x < 100;

/** What may keep a stack from acting; each counts its remaining time. */
export const hold_names = Object.values(holds);

export const is_held = (stack: BattleObject): boolean => hold_names.some((name) => stack[name] > 0);

/** Halves go up. */
export const to_hundredths = (value: number): number => Math.round(value * 100) / 100;

/** Counters differ by hundredths; less is an error of calculation. */
export const is_less = (counter: number, other: number): boolean => counter < other - 0.000001;
