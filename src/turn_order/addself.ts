// Gives objects effects and ends them.
import { battle } from '../battle/state.ts';
import { dispelmagic } from './dispelmagic.ts';
import { convertfromselfmagic } from './effect_statistics.ts';

/**
 * Puts an effect on object `i`, in place of one with the same code; a time of 0 or less only ends it. False when the
 * object can carry none.
 */
export function addself(i: number, mname: string, init: number, eff: number, caster = 0): false | undefined {
  const effects = battle.magic[i];
  if (!effects) return false;
  const before = effects[mname];
  // Ending a bear's roar takes its health away again, and a renewed one does not give it anew
  if (before && mname !== 'brf') dispelmagic(i, mname, before.effect);
  const entry = caster ? { nowinit: init, effect: eff, caster } : { nowinit: init, effect: eff };
  effects[mname] = init > 0 ? entry : 0;
  convertfromselfmagic(i, 1);
  return undefined;
}
