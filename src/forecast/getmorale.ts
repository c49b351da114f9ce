// The morale of a stack: its own, changed by the stacks around it.
import type { BattleObject } from '../battle/battle_object.ts';
import type { Footprint } from '../battle/rules/cells.ts';
import { has_effect } from '../battle/rules/effect_value.ts';
import { placed_at, touch } from '../battle/rules/surroundings.ts';
import { battle } from '../battle/state.ts';

export const brave_morale = 3;

/** Returns a stack's morale, or with a cell the morale that it would have there. */
export function getmorale(i: number, xx = battle.obj[i].x, yy = battle.obj[i].y): number {
  const stack = battle.obj[i];
  const place = placed_at(stack, xx, yy);
  const morale = stack.morale + fear(stack, place) + pack_strength(stack);
  const { bravery, auraofbravery } = stack.traits;
  const is_brave = bravery || auraofbravery || is_encouraged(stack, place);
  return is_brave ? Math.max(brave_morale, morale) : morale;
}

const living = (): BattleObject[] =>
  battle.obj_array.map((index) => battle.obj[index]).filter(({ nownumber }) => nownumber > 0);

const has_beside = (ability: string, place: Footprint) => (other: BattleObject) =>
  Boolean(other.traits[ability]) && touch(other, place);

/** Returns how enemies change a stack's morale: 0 or less. */
export function fear(stack: BattleObject, place: Footprint = stack): number {
  if (has_effect(stack, 'wfr') || stack.traits.twistedmind === 1) return 0;
  const enemies = living().filter(({ side }) => side !== stack.side);
  let change = 0;
  if (enemies.some(has_beside('frightful_aura', place))) change -= 3;
  if (!stack.traits.undead && enemies.some(has_beside('festeringaura', place))) change -= 2;
  if (enemies.some(({ traits }) => traits.deathstare)) change -= 1;
  return change;
}

/** Returns the morale that a stack's pack adds: 1 for each other member on the field, 2 for the leader. */
export function pack_strength(stack: BattleObject): number {
  if (!stack.traits.packpower) return 0;
  return living()
    .filter((mate) => mate !== stack && mate.side === stack.side)
    .filter(({ traits, x }) => traits.packpower && x <= battle.defxn)
    .reduce((strength, { traits }) => strength + (traits.packboss ? 2 : 1), 0);
}

/** Returns true when a friend beside the stack, or the stack itself, gives courage. */
export const is_encouraged = (stack: BattleObject, place: Footprint = stack): boolean =>
  living()
    .filter(({ side }) => side === stack.side)
    .some(has_beside('auraofbravery', place));
