// The burst of energy can only be used when enough stacks of the army have fallen.
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';

const fallen_stacks = 3;

/** Returns 1 when stack `i` can use it now. */
export function showburst(i: number): 0 | 1 {
  const stack = battle.obj[i];
  if (!stack.traits.burstofenergy || (effect_value(stack, 'bre') ?? 0) > 0) return 0;
  const fallen = battle.obj_array
    .map((number) => battle.obj[number])
    .filter((object) => {
      const { owner, nownumber, traits } = object;
      const is_thing = traits.statix || traits.warmachine || traits.building;
      return owner === stack.owner && nownumber <= 0 && !is_thing && !has_effect(object, 'sum');
    });
  return fallen.length >= fallen_stacks ? 1 : 0;
}
