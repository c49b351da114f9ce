// Creatures that magic heals, brings back or takes away.
import type { BattleObject } from '../battle/battle_object.ts';
import { setmap } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { playsound } from '../engine/sound/playsound.ts';
import { minus } from '../playback/floating_number/minus.ts';

/** Heals the top creature, and then brings back one after another, who take `per_creature` each. */
export function add_health(stack: BattleObject, health: number, per_creature: number): void {
  const each = Math.max(1, per_creature);
  stack.nowhealth += health;
  const back = Math.max(0, Math.ceil(stack.nowhealth / each) - 1);
  stack.nownumber += back;
  stack.nowhealth -= back * each;
}

/** Nobody comes back who was never there, and the top creature has no more health than one can have. */
export function keep_within_bounds(stack: BattleObject, per_creature: number): void {
  stack.maxhealth ||= 1;
  const { maxnumber, maxhealth } = stack;
  if (stack.nownumber > maxnumber) Object.assign(stack, { nownumber: maxnumber, nowhealth: maxhealth });
  else stack.nowhealth = Math.min(stack.nowhealth % Math.max(1, per_creature) || maxhealth, maxhealth);
}

export const sound_of_return = (stack: BattleObject): void => playsound(stack.obj_index, 'res', 70);

/** The last one leaves a corpse that is in nobody's way. */
export function lose_creatures(stack: BattleObject, count: number): void {
  stack.nownumber -= count;
  if (stack.nownumber === 0) {
    for (const { x, y } of covered_cells(stack)) setmap(x, y, 0);
    Object.assign(stack, { doing: 'die', dead: 1, active: true });
    battle.someactive = true;
  }
  minus(stack.obj_index, count);
}
