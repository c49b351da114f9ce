// Random numbers for sounds. The same name always gives the same numbers, so a sound is the same on every machine.
import { type Random, seeded_random } from '../tools/random.ts';

export type { Random };

export function random_from(name: string): Random {
  let seed = 2166136261;
  for (let i = 0; i < name.length; i++) seed = Math.imul(seed ^ name.charCodeAt(i), 16777619);
  return seeded_random(seed);
}

export const between = (random: Random, low: number, high: number) => low + (high - low) * random();

/** Returns a random pitch: every octave between `low` and `high` is equally likely. */
export const between_octaves = (random: Random, low: number, high: number) => low * (high / low) ** random();

/** Returns a random number with a nearly normal distribution: mean 0, deviation 1, never beyond 3.5. */
export const scatter = (random: Random) => (random() + random() + random() + random() - 2) * 1.732;
