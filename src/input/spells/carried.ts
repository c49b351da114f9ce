// Teleport and carry take two clicks: the first picks a stack of the caster's side, the second chooses where it goes.
import type { BattleObject } from '../../battle/battle_object.ts';
import {
  type Cell,
  covered_cells,
  covers,
  field_distance,
  further_columns,
  further_rows,
  is_playable,
  same_cell,
  squared_distance,
} from '../../battle/rules/cells.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { isperk } from '../../battle/rules/isperk.ts';
import { _PERK_TWILIGHT } from '../../battle/rules/perks.ts';
import { getspellpower } from '../../battle/rules/spell_power.ts';
import { get_unit_speed } from '../../battle/rules/unit_speed.ts';
import { battle } from '../../battle/state.ts';
import { total_health } from '../../forecast/losses.ts';
import { has_any_effect, is_free, is_friend, stack_at } from './rule.ts';

export const carries = (mode: string): boolean => mode === 'teleport' || mode === 'carry';

/** Returns the stack that a click on a cell would pick. */
export function find_carried(cell: Cell, caster: BattleObject): BattleObject | undefined {
  const stack = is_playable(cell) ? stack_at(cell) : undefined;
  if (!stack || !is_friend(stack, caster)) return undefined;
  if (has_any(stack, 'hero warmachine') || has_any_effect(stack, 'ent')) return undefined;
  const can_be_taken =
    battle.magicuse === 'teleport' ? teleport_reach(stack, caster) > 0 : can_be_lifted(stack, cell, caster);
  return can_be_taken ? stack : undefined;
}

/** Returns how far a stack can be teleported, in cells. The more health it has, the shorter the way. */
function teleport_reach(stack: BattleObject, { obj_index, spells }: BattleObject): number {
  const { effmain = 0, effmult = 0 } = spells.teleport ?? {};
  const power = getspellpower(obj_index, 'teleport') + 3 * isperk(obj_index, _PERK_TWILIGHT);
  return Math.floor((10 * (effmain + power * effmult)) / total_health(stack));
}

const can_be_lifted = (stack: BattleObject, cell: Cell, caster: BattleObject): boolean =>
  stack !== caster &&
  !further_columns(stack) &&
  !further_rows(stack) &&
  stack.nownumber <= 2 * caster.nownumber &&
  effect_value(stack, 'inv') !== 1 &&
  is_in_reach(cell, caster);

/** Columns to the right of the caster's own and rows below it count as one nearer. */
function is_in_reach({ x, y }: Cell, caster: BattleObject): boolean {
  const way = (from: number, to: number) => (to > from ? to - 1 : to) - from;
  return field_distance(way(caster.x, x), way(caster.y, y)) <= get_unit_speed(caster.obj_index);
}

/** Whether the picked stack can be put down with its anchor on a cell. */
export function can_land(stack: BattleObject, cell: Cell, caster: BattleObject): boolean {
  if (battle.magicuse === 'carry') return is_playable(cell) && is_free(cell) && is_in_reach(cell, caster);
  const fits = covered_cells(stack, cell).every(
    (part) => is_playable(part) && !same_cell(part, stack) && (is_free(part) || covers(stack, part)),
  );
  return fits && squared_distance(cell, stack) <= teleport_reach(stack, caster) ** 2;
}
