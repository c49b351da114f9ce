// Abilities that an effect lends a stack: they end with it, unless they are the stack's own.
import type { BattleObject } from '../battle_object.ts';
import { effect_value } from './effect_value.ts';

const wings = 2; // the value with which "sns" lends flight

const loans: [code: string, ability: string, strength: number, value?: number][] = [
  ['sns', 'flyer', 1, wings],
  ['rmf', 'ifire', 2],
  ['rma', 'iair', 2],
  ['rme', 'iearth', 2],
  ['rmw', 'icold', 2],
];

/** Brings the loans in line with the effects that the stack carries now. */
export function lend_abilities(stack: BattleObject): void {
  return_abilities(stack);
  const own: Record<string, number> = {};
  for (const [code, ability, strength, value] of loans) {
    const given = effect_value(stack, code);
    if (given === undefined || (value !== undefined && given !== value)) continue;
    own[ability] = stack.traits[ability] ?? 0;
    stack.traits[ability] = strength;
  }
  stack.own_abilities = own;
}

/** A record of the stack tells its own abilities: before it is taken, the loans go. */
export function return_abilities(stack: BattleObject): void {
  Object.assign(stack.traits, stack.own_abilities);
  stack.own_abilities = {};
}
