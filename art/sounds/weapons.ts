// Weapons that are swung, drawn or loosed. A swing is loudest when the weapon arrives.
import { whoosh } from '../sound_tools/air.ts';
import { band_pass, high_pass } from '../sound_tools/filters.ts';
import { crowd } from '../sound_tools/grains.ts';
import { crack, mail, rustle, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { pluck } from '../sound_tools/orchestra/plucked.ts';
import { between, type Random } from '../sound_tools/random.ts';
import { modes_of, strike_modes, struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, type Sound, shape, silence } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';

/** Makes a swing. `arrival` is the time at which the weapon is fastest, in seconds. */
function swing(random: Random, arrival: number, pitch: number, q: number): Sound {
  const seconds = arrival * 2.9;
  const speed = curve(0, 0.12, arrival * 0.55, 0.55, arrival, 1, arrival * 1.5, 0.6, seconds, 0);
  return whoosh(random, { seconds, speed, pitch, q });
}

const sleeve = (random: Random, seconds: number) =>
  shape(rustle(random, seconds, 500, 4200), curve(0, 0.2, seconds * 0.4, 1, seconds, 0));

const small_weapon: Recipe = (random) =>
  layers(0.3, [swing(random, 0.055, 2300, 2.4), 0, 1], [sleeve(random, 0.16), 0, 0.12]);

const medium_weapon: Recipe = (random) =>
  layers(
    0.45,
    [swing(random, 0.06, 1350, 1.9), 0, 1],
    [shape(struck(random, MATERIALS.small_blade, 0.4, 0.0006), curve(0, 0.2, 0.1, 1, 0.4, 0)), 0.02, 0.05],
    [sleeve(random, 0.22), 0, 0.14],
  );

const large_weapon: Recipe = (random) =>
  layers(
    0.6,
    [swing(random, 0.062, 780, 1.5), 0, 1],
    [swing(random, 0.066, 1900, 3), 0, 0.3],
    [sleeve(random, 0.3), 0, 0.16],
  );

const hand_weapon: Recipe = (random) =>
  layers(0.35, [swing(random, 0.085, 850, 1.1), 0, 1], [sleeve(random, 0.2), 0, 0.3]);

/** Wood and string under growing tension: they slip a little, hold and slip again, faster and faster. */
const draw_bow: Recipe = (random) => {
  const full = 0.135; // the arrow is loosed seven frames after the cue
  const creaking = silence(0.22);
  const limbs = modes_of({ ...MATERIALS.wood, pitch: 430, modes: 12, ring: 0.03, tilt: 0 }, random);
  let at = 0.002;
  while (at < full) {
    const tension = at / full;
    strike_modes(creaking, limbs, at, between(random, 0.25, 1) * (0.4 + 0.6 * tension), 0.0004);
    at += between(random, 0.6, 1.4) / (70 + 110 * tension);
  }
  const stretched = shape(
    band_pass(rustle(random, 0.2, 600, 3500), 1900, 0.8),
    curve(0, 0.2, 0.06, 0.6, full, 1, full + 0.02, 0),
  );
  return layers(0.22, [creaking, 0, 1], [stretched, 0, 0.6]);
};

/** The string snaps home, the bow shudders and the arrow hisses away. */
const loose_arrow: Recipe = (random) => {
  const string = { ring: 0.32, brightness: 0.6, place: 0.48, touch: 2400 };
  const flight = whoosh(random, {
    seconds: 0.42,
    speed: curve(0, 0.9, 0.04, 1, 0.16, 0.7, 0.42, 0.25),
    pitch: 2700,
    q: 3,
  });
  return layers(
    0.5,
    [crack(random, 2300, 0.0025), 0, 0.55],
    [pluck(random, string, 104, 0.3, 0.9), 0, 0.3],
    [struck(random, MATERIALS.shaft, 0.14, 0.0007), 0.002, 0.45],
    [thud(random, 170, 0.014), 0, 0.4],
    [shape(flight, curve(0, 0.4, 0.05, 1, 0.42, 0)), 0.008, 0.5],
  );
};

/** Trigger, steel bow and stock: a hard knock, then the bolt. */
const crossbow: Recipe = (random) => {
  const flight = whoosh(random, {
    seconds: 0.34,
    speed: curve(0, 1, 0.1, 0.7, 0.34, 0.2),
    pitch: 2200,
    q: 2.4,
  });
  return layers(
    0.5,
    [struck(random, MATERIALS.buckle, 0.08, 0.0002), 0, 0.35],
    [crack(random, 2000, 0.004), 0.012, 0.8],
    [struck(random, MATERIALS.wood, 0.2, 0.0006), 0.012, 0.9],
    [struck(random, sized(MATERIALS.small_blade, 1.6), 0.25, 0.0004), 0.012, 0.22],
    [pluck(random, { ring: 0.18, brightness: 0.5, place: 0.5, touch: 1800 }, 146, 0.2, 1), 0.013, 0.25],
    [thud(random, 135, 0.02), 0.012, 0.6],
    [flight, 0.02, 0.45],
  );
};

/** A mail shirt that moves with its wearer. */
const mail_shirt: Recipe = (random) =>
  layers(
    0.5,
    [mail(random, 0.45, curve(0, 0.1, 0.07, 1, 0.18, 0.35, 0.26, 0.75, 0.45, 0)), 0, 1],
    [high_pass(sleeve(random, 0.4), 400), 0, 0.15],
  );

const blade_dance: Recipe = (random) =>
  layers(
    0.55,
    [swing(random, 0.045, 2500, 3), 0, 0.75],
    [swing(random, 0.06, 2900, 3.2), 0.075, 1],
    [shape(struck(random, sized(MATERIALS.small_blade, 0.8), 0.4, 0.0003), decay(0.05, 0.07)), 0.06, 0.12],
  );

/** Jaws that rush forward and snap shut. */
const bite: Recipe = (random) =>
  layers(
    0.45,
    [swing(random, 0.055, 700, 1), 0, 0.7],
    [
      crowd(random, 0.12, {
        density: decay(0.01, 0.02),
        pitch: [900, 3600],
        ring: 0.006,
        rarity: 1,
        roughness: 0.5,
      }),
      0.05,
      0.2,
    ],
    [struck(random, sized(MATERIALS.bone, 0.8), 0.1, 0.0003), 0.058, 0.9],
    [struck(random, sized(MATERIALS.bone, 0.65), 0.1, 0.0003), 0.064, 0.6],
  );

const outside =
  (recipe: Recipe): Recipe =>
  (random) =>
    in_room(recipe(random), ROOMS.field, 0.1);

export const tasks = [
  sound_task('weapons', 'first', {
    'attack/small_weapon': outside(small_weapon),
    'attack/medium_weapon': outside(medium_weapon),
    'attack/large_weapon': outside(large_weapon),
    'attack/bowtetiva': outside(draw_bow),
    'attack/arrow': outside(loose_arrow),
    'attack/crossbow': outside(crossbow),
    'other/kolchuga': mail_shirt,
  }),
  sound_task('weapons of later creatures', 'later', {
    'attack/hand_weapon': outside(hand_weapon),
    'attack/bladedancer_attack': outside(blade_dance),
    'attack/wolf_attack': outside(bite),
  }),
];
