// What an effect on an object is worth.
import { battle } from '../state.ts';

/** Undefined when the object does not carry the effect, or when it has ended. Spell sprites, number 0, never do. */
export const effect_value = ({ obj_index }: { obj_index: number }, code: string): number | undefined =>
  (battle.magic[obj_index]?.[code] || undefined)?.effect;
