// Spells and abilities whose target must be near enough to the caster, or must have room beside it.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import {
  type Cell,
  cells_between,
  covered_cells,
  field_distance,
  further_columns,
  further_rows,
  is_playable,
} from '../../battle/rules/cells.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { touch } from '../../battle/rules/surroundings.ts';
import { full_speed, get_unit_speed } from '../../battle/rules/unit_speed.ts';
import { code_of, has_any_effect, is_free, type Rule, stack_at } from './rule.ts';

/** Returns the distance between the nearest cells of two stacks: 1 when they stand side by side. */
function distance(caster: BattleObject, target: BattleObject): number {
  const gap = (from: number, from_end: number, to: number, to_end: number) =>
    Math.max(0, to - from_end, from - to_end);
  const columns = (stack: BattleObject) => [stack.x, stack.x + further_columns(stack)] as const;
  const rows = (stack: BattleObject) => [stack.y, stack.y + further_rows(stack)] as const;
  return field_distance(gap(...columns(caster), ...columns(target)), gap(...rows(caster), ...rows(target)));
}

/** Returns true when there is room around the stack for a copy of it. */
function has_room_beside(stack: BattleObject): boolean {
  const wide = 1 + further_columns(stack);
  const high = 1 + further_rows(stack);
  const anchors = cells_between(stack.x - wide, stack.y - high, stack.x + wide, stack.y + high);
  return anchors.some((anchor) =>
    covered_cells(stack, anchor).every((cell) => is_playable(cell) && is_free(cell)),
  );
}

const goblin: Rule = {
  accepts(cell, caster) {
    const target = stack_at(cell);
    if (!target || code_of(cell) !== cell_code.other || target.owner !== caster.owner) return false;
    const part = { ...cell, big: 0, bigx: 0, bigy: 0 };
    return Boolean(target.traits.cowardice) && !target.traits.hero && touch(part, caster);
  },
};

export const neighbour_rules: Record<string, Rule> = {
  phantom_forces: {
    accepts(cell: Cell, caster) {
      const target = stack_at(cell);
      if (!target || target.owner !== caster.owner || has_any(target, 'hero warmachine')) return false;
      const highest_level = caster.spells.phantom_forces?.effmain ?? 0;
      return (
        !has_any_effect(target, 'sum phm whp') && target.level <= highest_level && has_room_beside(target)
      );
    },
  },
  teleportother: {
    accepts(cell, caster) {
      const target = stack_at(cell);
      const speed = full_speed(caster);
      if (!target || !speed || has_any(target, 'warmachine hero rock stone')) return false;
      return !has_any_effect(target, 'ent ce2 cel') && distance(caster, target) <= speed;
    },
  },
  stealammunition: {
    accepts(cell, caster) {
      const target = stack_at(cell);
      if (!target || !(target.shots > 0) || has_any(target, 'hero rock stone')) return false;
      return distance(caster, target) <= get_unit_speed(caster.obj_index);
    },
  },
  sacrificegoblin: goblin,
  swallowgoblin: goblin,
};
