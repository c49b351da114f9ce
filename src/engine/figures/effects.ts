// Effects on a figure that change how it is animated.
import { battle } from '../../battle/state.ts';
import type { Figure } from './figure.ts';

/** Value of an effect; undefined when the figure does not carry it. Spell sprites never do. */
export const effect_value = (figure: Figure, code: string): number | undefined =>
  (battle.magic[figure.obj_index]?.[code] || undefined)?.effect;
