// The morale of a stack: its own, and what the stacks around it do to it.
import type { BattleObject } from '../battle/battle_object.ts';
import { has_effect } from '../battle/rules/effect_value.ts';
import { placed_at, touch } from '../battle/rules/footprint.ts';
import { battle } from '../battle/state.ts';

const brave_morale = 3;

/** With a cell: the morale that the stack would have there. */
export function getmorale(i: number, xx = battle.obj[i].x, yy = battle.obj[i].y): number {
  const stack = battle.obj[i];
  const place = placed_at(stack, xx, yy);
  const living = battle.obj_array.map((index) => battle.obj[index]).filter(({ nownumber }) => nownumber > 0);
  const friends = living.filter(({ side }) => side === stack.side);
  const enemies = living.filter(({ side }) => side !== stack.side);
  const has = (ability: string) => (other: BattleObject) => Boolean(other.traits[ability]);
  const has_beside = (ability: string) => (other: BattleObject) =>
    Boolean(other.traits[ability]) && touch(other, place);

  let change = 0;
  if (!has_effect(stack, 'wfr') && stack.traits.twistedmind !== 1) {
    if (enemies.some(has_beside('frightful_aura'))) change -= 3;
    if (!stack.traits.undead && enemies.some(has_beside('festeringaura'))) change -= 2;
    if (enemies.some(has('deathstare'))) change -= 1;
  }
  if (stack.traits.packpower) change += pack_strength(friends.filter((friend) => friend !== stack));

  const morale = stack.morale + change;
  const { bravery, auraofbravery } = stack.traits;
  const is_brave = bravery || auraofbravery || friends.some(has_beside('auraofbravery'));
  return is_brave ? Math.max(brave_morale, morale) : morale;
}

/** A pack mate counts while it is on the field, its leader twice. */
const pack_strength = (mates: BattleObject[]): number =>
  mates
    .filter(({ traits, x }) => traits.packpower && x <= battle.defxn)
    .reduce((strength, { traits }) => strength + (traits.packboss ? 2 : 1), 0);
