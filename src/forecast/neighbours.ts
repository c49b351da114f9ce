// How the stacks beside a defender, and one linked to it, protect it.
import { getside } from '../battle/rules/army_control.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { objects_around } from '../battle/rules/surroundings.ts';
import { battle } from '../battle/state.ts';

/** Returns 1 when a friend beside the defender has the ability; with `notit` false the defender itself counts, too. */
export function issomething(defender: number, what: string, notit = true): 0 | 1 {
  const stack = battle.obj[defender];
  const helps = objects_around(stack).some(
    (other) => !(notit && other === stack) && getside(other) === stack.side && other.traits[what],
  );
  return helps ? 1 : 0;
}

/** Returns 1 when a shield covers the defender from shots, be it its own or a friend's. */
export const shieldother = (defender: number): 0 | 1 => issomething(defender, 'shieldother', false);

const membrane = 0.85;

/**
 * Returns the share of damage that gets through a protecting membrane: the defender's own, or that of a living stack
 * linked to it.
 */
export function checkmembrane(defender: number): number {
  const stack = battle.obj[defender];
  const linked = battle.obj[effect_value(stack, 'spl') ?? 0];
  const is_protected =
    stack.traits.lifeguardmembrane || (linked?.nownumber > 0 && linked.traits.lifeguardmembrane);
  return is_protected ? membrane : 1;
}
