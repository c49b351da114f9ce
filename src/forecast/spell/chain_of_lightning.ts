// The path of chain lightning: from its target it jumps to the nearest stack, three times, and gets weaker each time.
import type { BattleObject } from '../../battle/battle_object.ts';
import { squared_distance } from '../../battle/rules/cells.ts';
import { spell_effect } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import type { SpellHit } from './hits_of_spell.ts';
import { can_be_hit } from './spell_damage.ts';

const jumps = [0.5, 0.25, 0.125];

/**
 * Returns the hits of chain lightning. It also passes through friends of the caster, but does not hurt them. `koef`
 * is the factor of an empowered spell.
 */
export function chain_of_lightning(
  caster: BattleObject,
  first: BattleObject | undefined,
  koef: number,
): SpellHit[] {
  const effect = Math.round(main_effect(caster) * koef);
  const chain: BattleObject[] = [];
  for (let next = first; next && chain.length <= jumps.length; next = nearest_to(next, chain))
    chain.push(next);
  return chain.flatMap((defender, i) => {
    if (!can_be_hit(caster, defender)) return [];
    const eff = i ? Math.floor(effect * jumps[i - 1]) : effect;
    return [{ defender, eff, element: 'air', iname: 'lighting' }];
  });
}

/** Returns the effect on the first target. Rage multiplies the lightning of some creatures. */
function main_effect({ obj_index, traits, spells, nownumber }: BattleObject): number {
  if (!(traits.spmult > 1)) return spell_effect(obj_index, 'chainlighting');
  const { effmain = 0, effmult = 0 } = spells.chainlighting ?? {};
  return Math.round(traits.spmult * (effmain + effmult * nownumber ** 0.7));
}

const beyond_field = 20; // column

/** Finds the nearest stack that was not struck yet. Of equally near ones the first in `obj_array` is taken. */
function nearest_to(from: BattleObject, struck: BattleObject[]): BattleObject | undefined {
  return battle.obj_array
    .map((index) => battle.obj[index])
    .filter(({ nownumber, x, y, traits }) => {
      const is_there = nownumber > 0 && x < beyond_field && y >= 0;
      return is_there && !traits.hero && !traits.stone && !traits.rock;
    })
    .filter((stack) => !struck.includes(stack))
    .reduce<BattleObject | undefined>(
      (best, stack) => (best && squared_distance(best, from) <= squared_distance(stack, from) ? best : stack),
      undefined,
    );
}
