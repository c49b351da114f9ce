// How strongly an element affects a stack: by its own weaknesses, and by those that enemies beside it spread.
import type { BattleObject } from '../../battle/battle_object.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { objects_around } from '../../battle/rules/surroundings.ts';
import { battle } from '../../battle/state.ts';
import { checkmembrane } from '../neighbours.ts';

const auras: Record<string, string> = { fire: 'auraoffirevul', air: 'auraofairvul', water: 'auraofwatervul' };

/** Returns how strong a spell with the effect `eff` is against the defender. */
export function calceffmagic(_attacker: number, defender: number, eff: number, element: string): number {
  const target = battle.obj[defender];
  const { vulnerabilitytoair, spirit } = target.traits;
  let factor = checkmembrane(defender);
  if (element === 'air' && vulnerabilitytoair) factor *= 1.25;
  if (element === 'fire' && has_effect(target, 'frz')) factor *= 1.2;
  if (element === 'fire' && has_effect(target, 'mof')) factor *= 2;
  if (is_in_aura(target, auras[element])) factor *= 1.5;
  if (spirit && !has_effect(target, 'spi')) factor *= 0.5;
  if (has_effect(target, 'sta')) factor *= 0.5;
  return eff * factor;
}

const is_in_aura = (target: BattleObject, aura: string | undefined): boolean =>
  aura !== undefined &&
  objects_around(target).some(({ side, traits }) => side !== target.side && traits[aura]);
