// Reads the values of the effects on an object.
import { battle } from '../state.ts';

type Bearer = { obj_index: number };

/**
 * Returns the value of an effect on an object; undefined when the object lacks the effect or it has ended. Spell
 * sprites, whose number is 0, never have effects.
 */
export const effect_value = ({ obj_index }: Bearer, code: string): number | undefined =>
  (battle.magic[obj_index]?.[code] || undefined)?.effect;

export const has_effect = (bearer: Bearer | undefined, code: string): boolean =>
  bearer !== undefined && effect_value(bearer, code) !== undefined;

const share = (bearer: Bearer | undefined, code: string): number =>
  ((bearer && effect_value(bearer, code)) ?? 0) / 100;

/** The factor by which an effect in percent raises or lowers something; 1 without the effect or without a bearer. */
export const raised_by = (bearer: Bearer | undefined, code: string): number => 1 + share(bearer, code);
export const lowered_by = (bearer: Bearer | undefined, code: string): number => 1 - share(bearer, code);
