// Gives objects effects and ends them.
import { battle } from '../battle/state.ts';
import { dispelmagic } from './dispelmagic.ts';
import { convertfromselfmagic } from './effect_statistics.ts';

/**
 * Puts an effect on object `i` and ends one with the same code. A time of 0 or less only ends the old one. Returns
 * false when the object can carry no effects.
 */
export function addself(i: number, mname: string, init: number, eff: number, caster = 0): false | undefined {
  const effects = battle.magic[i];
  if (!effects) return false;
  const before = effects[mname];
  // A bear's roar isn't ended when it is renewed: that would take its extra health away, and the new one gives none
  if (before && mname !== 'brf') dispelmagic(i, mname, before.effect);
  const entry = caster ? { nowinit: init, effect: eff, caster } : { nowinit: init, effect: eff };
  effects[mname] = init > 0 ? entry : 0;
  convertfromselfmagic(i, 1);
  return undefined;
}
