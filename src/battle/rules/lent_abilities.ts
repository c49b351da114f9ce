// Abilities that an effect lends to a stack. They end with the effect, unless the stack has them itself.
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

/** Updates the lent abilities to match the stack's current effects. */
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

/** Takes the lent abilities back. Call it before a new record is applied, which gives the stack its own abilities. */
export function return_abilities(stack: BattleObject): void {
  Object.assign(stack.traits, stack.own_abilities);
  stack.own_abilities = {};
}
