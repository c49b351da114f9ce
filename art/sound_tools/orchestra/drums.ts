// Drums and metals of the battle music.
import { high_pass, low_pass } from '../filters.ts';
import { crack } from '../impacts.ts';
import { pink_noise, white_noise } from '../noise.ts';
import type { Random } from '../random.ts';
import { type Body, struck } from '../ringing.ts';
import { curve, decay, layers, type Sound, saturate, shape } from '../signal.ts';

const WAR_DRUM: Body = { form: 'skin', pitch: 82, modes: 18, ring: 1.5, damping: 0.95, tilt: -2.5 };
const FRAME_DRUM: Body = { form: 'skin', pitch: 138, modes: 14, ring: 0.6, damping: 0.7, tilt: -2 };
const SIDE_DRUM: Body = { form: 'skin', pitch: 205, modes: 12, ring: 0.22, damping: 0.5, tilt: -2 };
/** Thin bronze: so many modes that it is nearly noise. */
const CYMBAL: Body = { form: 'plate', pitch: 310, modes: 60, ring: 2.6, damping: 0.25, tilt: 0.5 };
const ANVIL: Body = { form: 'bar', pitch: 1240, modes: 7, ring: 1.1, damping: 0.5, tilt: -1.5 };

function cymbal(random: Random, seconds: number, level: (time: number) => number): Sound {
  const bronze = struck(random, CYMBAL, seconds, 0.0002, 0.08);
  const wash = low_pass(high_pass(white_noise(random, seconds), 2800), 9500);
  return shape(layers(seconds, [high_pass(bronze, 900), 0, 0.5], [wash, 0, 0.6]), level);
}

export const DRUMS = {
  war_drum: (random: Random) =>
    saturate(
      layers(
        1.2,
        [struck(random, WAR_DRUM, 1.2, 0.0035, 0.015), 0, 1],
        [shape(low_pass(pink_noise(random, 0.12), 1600), decay(0.001, 0.011)), 0, 0.5],
        [crack(random, 2600, 0.0025), 0, 0.12],
      ),
      1.3,
    ),
  frame_drum: (random: Random) =>
    layers(0.6, [struck(random, FRAME_DRUM, 0.6, 0.0016, 0.02), 0, 1], [crack(random, 2100, 0.004), 0, 0.3]),
  rim: (random: Random) =>
    layers(
      0.16,
      [struck(random, { ...SIDE_DRUM, pitch: 430, ring: 0.07 }, 0.12, 0.0006), 0, 1],
      [crack(random, 3400, 0.003), 0, 0.5],
    ),
  side_drum: (random: Random) =>
    layers(
      0.35,
      [struck(random, SIDE_DRUM, 0.3, 0.0009, 0.03), 0, 0.8],
      [shape(high_pass(white_noise(random, 0.3), 1700), decay(0.002, 0.035)), 0.001, 0.5],
    ),
  shaker: (random: Random) =>
    shape(high_pass(low_pass(white_noise(random, 0.11), 9500), 4200), curve(0, 0, 0.03, 1, 0.1, 0)),
  anvil: (random: Random) => struck(random, ANVIL, 1.1, 0.0002, 0.02),
  cymbal: (random: Random) => cymbal(random, 2.4, decay(0.001, 0.28)),
  /** Soft sticks on the same bronze, growing until they stop. */
  rise: (random: Random) => cymbal(random, 1.8, curve(0, 0, 1, 0.2, 1.7, 1, 1.8, 0)),
  /** A soft mallet on a large bronze plate. */
  gong: (random: Random) =>
    layers(
      4,
      [
        struck(random, { form: 'block', pitch: 92, modes: 70, ring: 5, damping: 0.55, tilt: -1 }, 4, 0.006),
        0,
        0.7,
      ],
      [
        shape(
          struck(
            random,
            { form: 'block', pitch: 320, modes: 90, ring: 3, damping: 0.4, tilt: -1 },
            4,
            0.0015,
          ),
          curve(0, 0.1, 0.25, 1, 4, 0.6),
        ),
        0,
        0.4,
      ],
    ),
} as const satisfies Record<string, (random: Random) => Sound>;

export type Drum = keyof typeof DRUMS;
