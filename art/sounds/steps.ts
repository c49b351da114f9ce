// Footsteps: five kinds of feet on grass and on snow, eight takes of each, so that no two steps in a row are the same.
import { high_pass, low_pass } from '../sound_tools/filters.ts';
import { crowd } from '../sound_tools/grains.ts';
import { crack, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { white_noise } from '../sound_tools/noise.ts';
import { between, type Random } from '../sound_tools/random.ts';
import { type Body, struck } from '../sound_tools/ringing.ts';
import { curve, decay, type Layer, layers, type Sound, shape } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';

interface Foot {
  /** Pitch of its dull thump in Hz: the heavier the foot, the lower. */
  weight: number;
  thump: number;
  /**
   * The times at which its parts touch the ground, in seconds, and how hard: heel and toe, or the paws of one bound.
   */
  touches: readonly (readonly [at: number, strength: number])[];
  /** The hard part of the foot, such as a heel or a hoof, and how loud it knocks. */
  knock?: readonly [body: Body, level: number];
  /** How much ground gives way under it, 1 for a man. */
  size: number;
}

const FEET: Record<string, Foot> = {
  shoes: {
    weight: 150,
    thump: 0.55,
    touches: [
      [0, 1],
      [0.03, 0.45],
    ],
    knock: [{ ...MATERIALS.wood, pitch: 330, ring: 0.04 }, 0.3],
    size: 1,
  },
  bare: {
    weight: 185,
    thump: 0.65,
    touches: [
      [0, 0.75],
      [0.028, 0.5],
    ],
    size: 0.8,
  },
  hoof: {
    weight: 130,
    thump: 0.6,
    touches: [
      [0, 1],
      [0.026, 0.4],
    ],
    knock: [{ ...MATERIALS.wood, pitch: 560, ring: 0.06 }, 0.75],
    size: 0.9,
  },
  beast: {
    weight: 165,
    thump: 0.6,
    touches: [
      [0, 0.8],
      [0.025, 0.45],
    ],
    knock: [sized(MATERIALS.bone, 0.45), 0.12],
    size: 0.85,
  },
  big: {
    weight: 78,
    thump: 1,
    touches: [
      [0, 1],
      [0.05, 0.5],
    ],
    size: 1.9,
  },
};

type Ground = (random: Random, size: number) => Sound;

const GROUNDS: Record<string, Ground> = {
  /** Stalks bend, rub against each other and spring back. */
  grass(random, size) {
    const length = 0.13 * size ** 0.5;
    const stalks = crowd(random, length, {
      density: curve(0, 2600, length * 0.25, 1300, length, 60),
      pitch: [900 / size ** 0.4, 6200],
      ring: 0.005,
      rarity: 5,
      roughness: 0.8,
    });
    const brushed = high_pass(low_pass(white_noise(random, length), 5200), 1500);
    const swish = shape(brushed, curve(0, 0.2, length * 0.3, 1, length, 0));
    const soil = shape(low_pass(white_noise(random, length), 620 / size ** 0.5), decay(0.002, 0.014));
    return layers(length, [stalks, 0, 0.6], [swish, 0, 0.55], [soil, 0, 0.9]);
  },
  /** The crust breaks, then the flakes under it are pressed together and creak. */
  snow(random, size) {
    const length = 0.15 * size ** 0.4;
    const crust = crowd(random, length, {
      density: curve(0, 4200, length * 0.3, 2600, length * 0.65, 500, length, 0),
      pitch: [520 / size ** 0.4, 4600],
      ring: 0.0075,
      rarity: 3.5,
      roughness: 0.35,
    });
    const creak = crowd(random, length, {
      density: curve(0, 60, length * 0.35, 420, length * 0.8, 0),
      pitch: [1500, 2500],
      ring: 0.014,
      rarity: 2,
      roughness: 0,
    });
    const pressed = shape(low_pass(white_noise(random, length), 900 / size ** 0.5), decay(0.01, 0.03));
    return layers(length, [crust, 0, 1], [creak, 0, 0.28], [pressed, 0, 0.4]);
  },
};

function step(random: Random, foot: Foot, ground: Ground, softness: number): Sound {
  const parts: Layer[] = [];
  for (const [after, hardness] of foot.touches) {
    const at = after * between(random, 0.85, 1.15);
    const strength = hardness * between(random, 0.85, 1.1);
    parts.push([ground(random, foot.size), at, strength]);
    parts.push([thud(random, foot.weight * between(random, 0.92, 1.08), 0.016), at, foot.thump * strength]);
    if (foot.knock) {
      const [body, level] = foot.knock;
      parts.push([struck(random, body, 0.12, 0.0007), at, level * strength * softness]);
      parts.push([crack(random, 1800, 0.002), at, level * strength * softness * 0.6]);
    }
  }
  return layers(0.75, ...parts);
}

const TAKES = 8;

function takes(kind: string, ground: string): Record<string, Recipe> {
  // Snow swallows more of a hard heel than grass does.
  const softness = ground === 'snow' ? 0.5 : 1;
  return Object.fromEntries(
    Array.from({ length: TAKES }, (_, i): [string, Recipe] => [
      `step/${kind}_${ground}-0${i + 1}`,
      (random) => step(random, FEET[kind], GROUNDS[ground], softness),
    ]),
  );
}

/** Two hooves strike shortly after each other. The cue comes again after 160 ms, with the next two. */
const gallop: Recipe = (random) =>
  layers(
    0.3,
    ...[0, 0.065].map(
      (at, hoof): Layer => [
        step(random, { ...FEET.hoof, weight: 105, touches: [[0, 1]] }, GROUNDS.grass, 0.8),
        at,
        [0.75, 1][hoof],
      ],
    ),
  );

const steps_on = (ground: string): Record<string, Recipe> =>
  Object.assign({}, ...Object.keys(FEET).map((kind) => takes(kind, ground)));

export const tasks = [
  sound_task('steps on grass', 'first', { ...steps_on('grass'), 'run/horse_trava': gallop }),
  sound_task('steps on snow', 'first', steps_on('snow')),
];
