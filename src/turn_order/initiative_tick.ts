// One tick of the initiative clock: the counters of all stacks that may act fall, and the effects of all objects age.
import type { BattleObject } from '../battle/battle_object.ts';
import { roundmy } from '../battle/numbers.ts';
import { battle } from '../battle/state.ts';
import { dispelmagic } from './dispelmagic.ts';
import { convertfromselfmagic } from './effect_statistics.ts';
import { effective_initiative, is_held, may_act, to_hundredths } from './initiative.ts';

export const tick_time = 10; // what an effect loses in one tick
export const endless = 100_000; // an effect with this much time never ends

/** These effects last for a number of their stack's own turns, so they age as its counter falls. */
const own_turn_codes = new Set('pss psa psf sns bdu cdn seg fd1 wor bre brf btr'.split(' '));

/** Plays one tick. Returns true when it has met an effect "seg" that doesn't age. */
export function pass_time(objects: BattleObject[]): boolean {
  let has_seg = false;
  for (const stack of objects) {
    convertfromselfmagic(stack.obj_index, 1);
    const initiative = effective_initiative(stack);
    if (may_act(stack) && !is_held(stack)) stack.nowinit = fallen(stack.nowinit, initiative);
    if (age_effects(stack, initiative)) has_seg = true;
    if (!stack.dispel_hy3) continue;
    dispelmagic(stack.obj_index, 'hy3', 0);
    stack.dispel_hy3 = 0;
  }
  return has_seg;
}

/** Lowers a counter. Rounds it to thousandths first, then to hundredths, where halves go away from zero. */
const fallen = (counter: number, initiative: number): number =>
  roundmy(Math.round((counter - initiative) * 1000) / 10) / 100;

function age_effects(stack: BattleObject, initiative: number): boolean {
  const effects = battle.magic[stack.obj_index];
  let has_seg = false;
  // Ending one effect may end others
  for (const code of Object.keys(effects ?? {})) {
    const entry = effects[code];
    if (!entry || entry.nowinit >= endless) {
      if (code === 'seg' && (entry || undefined)?.effect !== 0) has_seg = true;
      continue;
    }
    entry.nowinit = own_turn_codes.has(code)
      ? to_hundredths(entry.nowinit - initiative)
      : entry.nowinit - tick_time;
    if (entry.nowinit <= 0) dispelmagic(stack.obj_index, code, entry.effect);
  }
  return has_seg;
}

/** Returns true while time still changes something for an object: its counter falls, or an effect on it ages. */
export function goes_on(stack: BattleObject): boolean {
  const initiative = effective_initiative(stack);
  if (initiative > 0 && may_act(stack) && !is_held(stack)) return true;
  const effects = battle.magic[stack.obj_index];
  return Object.keys(effects ?? {}).some((code) => {
    const entry = effects[code];
    return entry && entry.nowinit < endless && (initiative > 0 || !own_turn_codes.has(code));
  });
}
