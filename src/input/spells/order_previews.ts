// Spells that change the order of turns. The initiative bar shows the new order while they are being aimed.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { registered_hero } from '../../battle/rules/army_heroes.ts';
import type { Cell } from '../../battle/rules/cells.ts';
import { has_effect, raised_by } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { isperk } from '../../battle/rules/isperk.ts';
import { battle } from '../../battle/state.ts';
import { reset_temp_magic, setn_temp_magic } from '../../forecast/temp_magic.ts';
import { stack_at } from './rule.ts';

const whole_turn = 100;

/** `cells` are the cells that the spell would cover; there are none when it has no target. */
type Preview = (caster: BattleObject, cells: Cell[]) => void;

/** Returns how far a push moves a stack back: never beyond the next turn of the object that pushes it. */
export function pushed_back(by: BattleObject, stack: BattleObject, units: number): number {
  const lead = stack.nowinit - by.nowinit;
  return lead + units > whole_turn ? Math.max(0, Math.floor(whole_turn - lead)) : units;
}

const creature_at = (cell: Cell): BattleObject | undefined => {
  const stack = stack_at(cell);
  return stack && stack.obj_index < 1000 && !stack.traits.hero ? stack : undefined;
};

/** Previews the spell's effect on all stacks that it changes. */
const with_effect =
  (code: string, is_changed: (stack: BattleObject, caster: BattleObject) => boolean): Preview =>
  (caster, cells) => {
    for (const cell of cells) {
      const stack = creature_at(cell);
      if (stack && is_changed(stack, caster)) setn_temp_magic(stack.obj_index, code);
    }
  };

/** Previews the new place of a single target in the order of turns. */
const moved =
  (units: (target: BattleObject, caster: BattleObject) => number | undefined): Preview =>
  (caster, [cell]) => {
    const target = cell && stack_at(cell);
    const change = target && units(target, caster);
    if (change !== undefined) target!.reset_init = change;
  };

/** Moves the target forward, but never ahead of the caster. */
const earlier = (units: (caster: BattleObject) => number): Preview =>
  moved((target, caster) => -Math.min(units(caster), Math.floor(target.nowinit - caster.nowinit)));

const haste = with_effect(
  'fst',
  (stack, caster) => stack.side === getside(caster) && !has_any(stack, 'warmachine immunity enchantedarmor'),
);
const delay = with_effect(
  'slw',
  (stack, caster) =>
    stack.side !== getside(caster) &&
    !has_any(stack, 'warmachine islow immunity absolutepurity enchantedarmor'),
);

/** How far a swarm pushes its target back, by the summoner's perk. The first perk that he has counts. */
const swarm_perks: [perk: number, units: number][] = [
  [92, 60],
  [91, 40],
  [90, 20],
];

function stung(target: BattleObject, caster: BattleObject): number | undefined {
  const is_summoner = Boolean(caster.traits.hero) || has_effect(caster, 'bhr');
  if (!is_summoner || has_any(target, 'hero immunity enchantedarmor')) return undefined;
  let units = swarm_perks.find(([perk]) => isperk(caster.obj_index, perk))?.[1] ?? 10;
  if (has_effect(caster, 'bhr')) units = Math.max(units, Math.min(60, caster.maxmanna));
  return pushed_back(caster, target, Math.round(units * raised_by(registered_hero(caster.owner), '_en')));
}

const previews: Record<string, Preview> = {
  fast: with_effect('fst', () => true),
  slow: with_effect('slw', () => true),
  blind: with_effect('bld', () => true),
  mfast: haste,
  mslow: delay,
  swarm: moved(stung),
  fearmyroar: moved((target, caster) =>
    target.nowinit < whole_turn ? pushed_back(caster, target, whole_turn) : undefined,
  ),
  divine_guidance: earlier(() => 33),
  wordofchief: earlier(({ spells }) => (spells.wordofchief?.effmain ?? 0) * 100),
};

/** Returns true when the initiative bar has to be drawn anew. */
export function preview_order(caster: BattleObject, cells: Cell[]): boolean {
  if (!Object.hasOwn(previews, battle.magicuse)) return false;
  reset_temp_magic();
  previews[battle.magicuse](caster, cells);
  return true;
}

/** How long a hero's turn lasts after a spell. With these perks he acts again sooner; the last row that fits counts. */
const turn_after_spell: [perk: number, units: number, spells?: string[]][] = [
  [105, 90],
  [106, 80],
  [107, 70],
  [85, 50, ['mbless', 'mdispel']],
  [84, 50, ['mstoneskin', 'mdeflect_missile']],
  [86, 50, ['mfast', 'mrighteous_might']],
  [75, 50, ['mcurse', 'msuffering']],
  [76, 50, ['mslow', 'mconfusion']],
  [77, 50, ['mdray']],
];

export const casting_time = (caster: BattleObject, spell: string): number =>
  turn_after_spell.findLast(
    ([perk, , spells]) => isperk(caster.obj_index, perk) && (!spells || spells.includes(spell)),
  )?.[1] ?? whole_turn;

/** Like `preview_order`, for the hero's own next turn. Spells that raise the dead have a preview of their own. */
export function preview_casting_time(caster: BattleObject): boolean {
  const { magicuse } = battle;
  if (!magicuse || !caster.traits.hero || ['raisedead', 'resurrection'].includes(magicuse)) return false;
  const units = casting_time(caster, magicuse);
  if (units === whole_turn) return false;
  Object.assign(caster, { reset_init: 0, plus_init: units, was_atb: 1 });
  return true;
}
