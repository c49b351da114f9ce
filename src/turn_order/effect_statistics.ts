// Sums up what the effects on a stack do to it.
import { type BattleObject, effect_sums } from '../battle/battle_object.ts';
import { getowner } from '../battle/rules/army_control.ts';
import { effect_value, has_effect } from '../battle/rules/effect_value.ts';
import { isperk } from '../battle/rules/isperk.ts';
import { lend_abilities } from '../battle/rules/lent_abilities.ts';
import { _PERK_ABSOLUTERAGE } from '../battle/rules/perks.ts';
import { battle } from '../battle/state.ts';
import { has_eclipse_partner } from './auras.ts';
import { additions, type Change, factors, holds, type Sums, slowing } from './effect_changes.ts';
import { show_fire_walls } from './fire_walls.ts';

/** Sums up the effects on object `i` anew. With `fw` 1 its fire walls also appear, or burn down. */
export function convertfromselfmagic(i: number, fw = 0): void {
  const stack = battle.obj[i];
  const effects = battle.magic[i];
  Object.assign(stack, effect_sums());
  if (has_eclipse_partner(stack)) stack.defenceaddon += 5;
  if (!effects) return;
  if (fw === 1) show_fire_walls(i);
  apply(stack, additions, (sum, change) => sum + change);
  apply(stack, factors, (factor, change) => factor * change);
  if (has_absolute_rage(stack)) stack.speedaddon += 2;
  for (const code in holds)
    stack[holds[code as keyof typeof holds]] = (effects[code] || undefined)?.nowinit ?? 0;
  lend_abilities(stack);
  take_second_form(stack);
  summon(stack);

  // Blessing and curse cancel each other out
  const { mindamaddon, maxdamaddon } = stack;
  stack.mindamaddon = Math.max(0, mindamaddon - maxdamaddon);
  stack.maxdamaddon = Math.max(0, maxdamaddon - mindamaddon);
}

function apply(
  stack: BattleObject,
  changes: Record<string, Change>,
  combine: (before: number, change: number) => number,
): void {
  for (const code in changes) {
    const value = effect_value(stack, code);
    if (value === undefined || (slowing.has(code) && stack.traits.waterflowsfreely === 1)) continue;
    const change = changes[code](value, stack);
    for (const name of Object.keys(change) as (keyof Sums)[])
      stack[name] = combine(stack[name], change[name]!);
  }
}

/** Returns true when the army's perk gives a stack absolute rage. A stack that has ever had "ab2" has lost it. */
const has_absolute_rage = (stack: BattleObject): boolean =>
  !stack.traits.hero &&
  !has_effect(stack, 'abs') &&
  !('ab2' in battle.magic[stack.obj_index]) &&
  isperk(stack.obj_index, _PERK_ABSOLUTERAGE) === 1;

/** Gives a stack its second form. `dispelmagic` gives the first one back. */
function take_second_form(stack: BattleObject): void {
  if (!has_effect(stack, 'dua')) return;
  const { traits } = stack;
  stack.range = 120;
  Object.assign(traits, { venomoustouch: 1, shooter: 1, norangepenalty: 1, balefulgaze: 0 });
  if (traits.upgrade === 1) Object.assign(traits, { danceofdecay: 0, freezingweb: 1 });
}

function summon(stack: BattleObject): void {
  if (effect_value(stack, 'dem') === 1 && getowner(stack) === stack.owner) stack.cansummon = true;
  if (!has_effect(stack, 'sum')) return;
  stack.summoned2 = true;
  if (stack.nownumber === -1) stack.summoned = 1;
}
