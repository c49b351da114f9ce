// Gives a stack the bonuses of its blood rage.
import { battle } from '../battle/state.ts';
import { ragebonus } from './ragebonus.ts';

const stats = ['ragehp', 'rageattack', 'ragedefence', 'rageinit', 'ragespeed', 'ragedamage'] as const;
type Stat = (typeof stats)[number];

const is_stat = (name: string): name is Stat => name.startsWith('rage');

/**
 * Sets the rage of stack `i` to level `lev`, 0 to 3. It may be called again and again: the health changes only by the
 * difference.
 */
export function setrage(i: number, lev: number): void {
  const stack = battle.obj[i];
  const ragehpwas = stack.ragehp;
  for (const stat of stats) stack[stat] = 0;
  for (const [index, bonuses] of (ragebonus.get(stack.id) ?? []).entries()) {
    const is_reached = lev > index;
    for (const [name, value] of Object.entries(bonuses)) {
      if (!is_stat(name)) switch_ability(stack.traits, name, value, is_reached);
      else if (is_reached) stack[name] += value;
    }
  }
  const gained = stack.ragehp - ragehpwas;
  if (!gained || stack.nownumber <= 0) return;
  for (const health of ['maxhealth', 'nowhealth', 'realhealth'] as const) {
    stack[health] = Math.max(1, stack[health] + gained);
  }
}

const lasting = 4; // a level with this value grants the ability; below that level the ability stays as it is

/**
 * Switches an ability by the level that brings it. A value of 0 takes the ability away, so below that level the stack
 * has it.
 */
function switch_ability(traits: Record<string, number>, name: string, value: number, is_reached: boolean) {
  if (is_reached) traits[name] = value === lasting ? 2 : value;
  else if (value !== lasting) traits[name] = value === 0 ? 1 : 0;
}
