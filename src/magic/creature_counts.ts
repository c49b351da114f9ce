// Changes a stack's creatures and their health when magic heals them, brings them back or takes them away.
import type { BattleObject } from '../battle/battle_object.ts';
import { setmap } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { playsound } from '../engine/sound/playsound.ts';
import { minus } from '../playback/floating_number/minus.ts';

/** Heals the top creature. The rest of the health brings back further ones, each of which takes `per_creature`. */
export function add_health(stack: BattleObject, health: number, per_creature: number): void {
  const each = Math.max(1, per_creature);
  stack.nowhealth += health;
  const back = Math.max(0, Math.ceil(stack.nowhealth / each) - 1);
  stack.nownumber += back;
  stack.nowhealth -= back * each;
}

/**
 * Limits the stack to its original number of creatures, and its top creature to the health that one can have. A stack
 * that has grown, and had more creatures `before` it was healed, keeps them but gets no more.
 */
export function keep_within_bounds(stack: BattleObject, per_creature: number, before: number): void {
  stack.maxhealth ||= 1;
  const { maxhealth } = stack;
  const most = Math.max(stack.maxnumber, before);
  if (stack.nownumber > most) Object.assign(stack, { nownumber: most, nowhealth: maxhealth });
  else stack.nowhealth = Math.min(stack.nowhealth % Math.max(1, per_creature) || maxhealth, maxhealth);
}

export const sound_of_return = (stack: BattleObject): void => playsound(stack.obj_index, 'res', 70);

/** Takes creatures from a stack. When the last one goes, the stack dies, and its corpse blocks no cells. */
export function lose_creatures(stack: BattleObject, count: number): void {
  stack.nownumber -= count;
  if (stack.nownumber === 0) {
    for (const { x, y } of covered_cells(stack)) setmap(x, y, 0);
    Object.assign(stack, { nowhealth: 0, doing: 'die', last_blow: '', dead: 1, active: true });
    battle.someactive = true;
  }
  minus(stack.obj_index, count);
}
